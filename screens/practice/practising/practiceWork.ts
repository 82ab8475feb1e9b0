import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import {
  type AnsweredBy,
  type Answering,
  type AnsweringActions,
  switchesOf,
} from '../../../components/question/frame/createAnswering';
import { sendStar } from '../../../components/question/frame/sendStar';
import { tellSaved } from '../../../components/question/frame/tellSaved';
import {
  answerKind,
  filled,
  isSubjective,
  judge,
  type Question,
  type QuestionSet,
} from '../../../components/question/rules';
import { studentOf } from '../../../components/question/studentOf';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { back } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { practiceModes } from './modes';
import type { PracticeParams } from './params';

export const practiceWay = ({ typeid }: PracticeParams): AnsweringWay => ({
  setupType: 1,
  nextDelay: 100,
  kindFrom: 'question',
  analysis: 'question',
  looksForAnalysis: true,
  card: { hasToggle: true },
  header: ['#F9F9FB', '#121212'],
  ...practiceModes[typeid].way,
});

/** Tells analytics how an answer came out. */
function reportAnswer({ typeid, examName }: PracticeParams, question: Question) {
  if (!practiceModes[typeid].isReported) return;
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics('ChapterDoExercises', {
    question_id: question.qid,
    question_answer_result: question.test_ans === question.test_answer ? '正确' : '错误',
    knowledge_name: question.knoeledge_name ?? '',
    test_type_name: examName,
    major_name: majorName,
    subject_name: subjectName,
  });
}

/** Whether the school is to take an answer as one that the student leaves the question with. */
const isLeft = (params: PracticeParams, by: AnsweredBy) =>
  by === 'choice' ? switchesOf(practiceWay(params)).next : by !== 'judgement';

/** Sends an answer to the school. */
function saveAnswer(params: PracticeParams, question: Question, by: AnsweredBy) {
  const { save } = practiceModes[params.typeid];
  if (!save) return;
  const result = isSubjective(question) ? question.test_result : judge(question, question.test_ans ?? '');
  void save({ question, result, isLeft: isLeft(params, by) }, params);
}

const isMultiple = (question: Question) => answerKind(question.test_type) === 'multiple';

const chapterOf = ({ typeid, chapterid }: PracticeParams, question: Question, set: QuestionSet) => {
  const { chapterOf: find } = practiceModes[typeid];
  return find ? find(question, set) : chapterid;
};

export const practiceActions = (params: PracticeParams): AnsweringActions => ({
  save(question, by) {
    saveAnswer(params, question, by);
    if (by === 'choice' && !isMultiple(question)) reportAnswer(params, question);
  },
  // The letters of a multiple choice may still change until the student moves on.
  onSwipe(question) {
    if (isMultiple(question) && filled(question.test_ans)) reportAnswer(params, question);
  },
  collect: (question, isCollected, set) =>
    sendStar(question, isCollected, {
      source_type: 'chapter',
      source_id: set.testid,
      chapter_id: chapterOf(params, question, set),
    }),
});

/** Keeps the place at which the student stops, so that he can go on from there. */
function keepPlace({ typeid, chapterid }: PracticeParams, { list, saveWritten, saveLast }: Answering) {
  const { savesLast, recites } = practiceModes[typeid];
  if (savesLast) saveLast();
  else saveWritten();
  const question = list.current();
  if (recites && question) {
    const place = { user_id: studentOf(question), id: question.id, type: question.alias_id ?? '', chapterid };
    void dispatch({ type: 'tiku/readTestsave', payload: place });
  }
}

export function leavePractice(params: PracticeParams, answering: Answering) {
  keepPlace(params, answering);
  dispatch(back());
  void tellSaved(answering, practiceModes[params.typeid].saysSaved && '已为您自动保存当前答案进度！');
}
