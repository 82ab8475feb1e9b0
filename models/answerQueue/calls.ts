import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { saveKnowledgeQuestion } from '../../services/atlas';
import { SubmitCourseModal } from '../../services/besideLessons';
import { ChapterTestSave } from '../../services/chapterTests';
import {
  chapterTestCancleCollect,
  chapterTestSaveCollect,
  myCollectSaveCollectQuestion,
} from '../../services/collected';
import { everyDayTestSave } from '../../services/daily';
import { wanExamSave } from '../../services/leagues';
import { type PlayRecord, saveRecord } from '../../services/lessons';
import {
  everyDayShortBoardTestSave,
  homeWorkerTestSave,
  lessonKnowledgeTestSave,
  shortBoardChapterTestSave,
  viewExamStageSave,
} from '../../services/lessonTests';
import { myErrorSaveResult, saveErrorTag } from '../../services/mistakes';
import { ExamSave } from '../../services/papers';
import { chapterSave, readTestSave, submitOftenErrorTestSave } from '../../services/practice';
import type { Id } from '../../services/records';
import {
  saveOffenErrorAndConsolidateTask,
  UserTaskSaveErrorQuestionTask,
  UserTaskSaveSimilarQuestionTask,
  userTaskSaveBaseChapterTask,
} from '../../services/tasks';
import { sameId } from '../ids';

type Send = (fields: never) => Promise<Reply>;
type FieldOf<S extends Send> = keyof Parameters<S>[0] & string;

/** Saves what the field `about` names: what is about the same keeps its order. */
const answer = <S extends Send>(send: S, about: FieldOf<S>) => ({ send, about, kind: 'answer' as const });
const mark = <S extends Send>(send: S, about: FieldOf<S>) => ({ send, about, kind: 'mark' as const });

/** Whichever call takes answers, stars and tags, those of the same question keep their order. */
const ofQuestion = <S extends Send>(send: S, about: FieldOf<S>) => ({
  ...answer(send, about),
  subject: 'question' as const,
});
const markOfQuestion = <S extends Send>(send: S, about: FieldOf<S>) => ({
  ...mark(send, about),
  subject: 'question' as const,
});

/** Leaves out what only the phone knows, so that the school isn't sent a field that the call doesn't have. */
const untold =
  <Name extends string, Fields, Data>(names: readonly Name[], send: (fields: Fields) => Promise<Reply<Data>>) =>
  (known: Fields & { [N in Name]?: Id }) => {
    const told = Object.entries(known).filter(([name]) => !names.includes(name as Name));
    return send(Object.fromEntries(told) as Fields);
  };

/** To which paper, subject and task a test belongs, what the student calls it, and on which page its report is found. */
const aboutTests = ['paper_id', 'subject_id', 'task_id', 'test_name', 'report_page'] as const;

/**
 * Hands in a whole test, which the field `about` names. Handed in once more, it takes the place of what still waits, and
 * tests handed in by the same call keep their order. After a new start of the client, the student hears what has become
 * of it.
 */
const test = <Fields, Data>(send: (fields: Fields) => Promise<Reply<Data>>, about: keyof Fields & string) => ({
  send: untold(aboutTests, send),
  about,
  kind: 'test' as const,
});

type Result = number | string | undefined;

/** For what is taken only where the reply's data say so too; any other is a refusal. */
const confirmed =
  <Fields, Data>(send: (fields: Fields) => Promise<Reply<Data>>, isTaken: (data: Data | undefined) => boolean) =>
  async (fields: Fields): Promise<Reply> => {
    const reply = await send(fields);
    return succeeded(reply) && !isTaken(reply.data) ? { ...reply, ret: 0 } : reply;
  };

const paper = <Fields>(
  send: (fields: Fields) => Promise<Reply<{ result?: Result }>>,
  isTaken: (result: Result) => boolean,
) => confirmed(send, (data) => isTaken(data?.result));

type Star = Parameters<typeof chapterTestCancleCollect>[0] &
  Partial<Omit<Parameters<typeof chapterTestSaveCollect>[0], 'user_id' | 'subject_id' | 'question_id'>> & {
    isCollected: boolean;
  };

/** Collects a question where it was met, or takes its star back. */
function sendStar({ isCollected, user_id, subject_id, question_id, source_type, source_id, ...place }: Star) {
  const star = { user_id, subject_id, question_id };
  return isCollected
    ? chapterTestSaveCollect({ ...star, source_type, source_id, ...place })
    : chapterTestCancleCollect(star);
}

/**
 * All that must reach the school, however long that takes. An answer waits on the phone under the name of its row, so a
 * row keeps its name.
 */
export const calls = {
  chapterSave: ofQuestion(chapterSave, 'qid'),
  submitOftenErrorTestSave: ofQuestion(submitOftenErrorTestSave, 'qid'),
  userTaskSaveBaseChapterTask: ofQuestion(userTaskSaveBaseChapterTask, 'question_id'),
  UserTaskSaveErrorQuestionTask: ofQuestion(UserTaskSaveErrorQuestionTask, 'question_id'),
  UserTaskSaveSimilarQuestionTask: ofQuestion(UserTaskSaveSimilarQuestionTask, 'question_id'),
  saveOffenErrorAndConsolidateTask: ofQuestion(saveOffenErrorAndConsolidateTask, 'question_id'),
  saveKnowledgeQuestion: ofQuestion(saveKnowledgeQuestion, 'question_id'),
  myErrorSaveResult: ofQuestion(myErrorSaveResult, 'question_id'),
  myCollectSaveCollectQuestion: ofQuestion(myCollectSaveCollectQuestion, 'question_id'),
  lessonKnowledgeTestSave: ofQuestion(lessonKnowledgeTestSave, 'qid'),
  /** The school takes the stars of a lesson's questions by the call for their answers. */
  lessonStar: markOfQuestion(lessonKnowledgeTestSave, 'qid'),
  star: markOfQuestion(sendStar, 'question_id'),
  /** Why the student missed a question. */
  saveErrorTag: markOfQuestion(
    confirmed(saveErrorTag, (data) => !sameId(data, 0)),
    'question_id',
  ),
  /** Where reciting a chapter has stopped. */
  readTestSave: answer(readTestSave, 'chapter_id'),
  /** Where watching a lesson has stopped: the latest place counts, and that it has been watched to its end. */
  saveRecord: {
    ...mark((record: PlayRecord) => saveRecord({ save: [record] }), 'lesson_id'),
    isOutdated: (waiting: PlayRecord, newer: PlayRecord) =>
      sameId(waiting.course_id, newer.course_id) && waiting.shift_id === newer.shift_id,
  },
  /** What a student was asked on leaving a lesson. */
  SubmitCourseModal: mark(untold(['user_id'], SubmitCourseModal), 'papertest_id'),

  ChapterTestSave: test(ChapterTestSave, 'chaptertestid'),
  everyDayTestSave: test(everyDayTestSave, 'chaptertestid'),
  homeWorkerTestSave: test(homeWorkerTestSave, 'chaptertestid'),
  shortBoardChapterTestSave: test(shortBoardChapterTestSave, 'chaptertestid'),
  everyDayShortBoardTestSave: test(everyDayShortBoardTestSave, 'chaptertestid'),
  viewExamStageSave: test(viewExamStageSave, 'exam_id'),
  ExamSave: test(
    paper(ExamSave, (result) => result === 1),
    'exam_id',
  ),
  wanExamSave: test(
    paper(wanExamSave, (result) => sameId(result, 1)),
    'exam_id',
  ),
};
