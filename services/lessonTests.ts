import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { PracticeAnswer } from './practice';
import { type PointResult, type QuestionSet, questionSet, type TestSummary, testSummary } from './questions';
import type { Count, Id } from './records';

// `save` lists what was answered, see `HandedAnswer`; where that is nothing it is left out.

export const homeWorkerTest = post<'user_id' | 'lesson_id' | 'testid'>(
  tikuRequest,
  '/app/HomeWorker/test',
).gives<QuestionSet>(questionSet);
export const homeWorkerViewTest = post<'lesson_id' | 'user_id' | 'testid'>(
  tikuRequest,
  '/app/HomeWorker/viewTest',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const homeWorkerTestList = post<'lesson_id' | 'user_id' | 'test_number'>(
  tikuRequest,
  '/app/HomeWorker/testList',
).gives<{ testlist: TestSummary[] }>({ testlist: [testSummary] });
export const homeWorkerTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'lesson_id' | 'testvalue'>(
  tikuRequest,
  '/app/HomeWorker/testSave',
);
/** `type`: "record_time", "playback_time", "live_time" when such a lesson starts, "test_time" when its homework opens. */
export const homeWorkerAddRecord = post<'lesson_id' | 'user_id' | 'type'>(tikuRequest, '/app/HomeWorker/addRecord');
export const viewExamStagePaper = post<'user_id' | 'chapter_id' | 'paper_id' | 'examtest_id'>(
  tikuRequest,
  '/app/StageTest/examPaper',
).gives<QuestionSet>(questionSet);

/** A knowledge point of a lesson, which is known by `knowledge_id`, or of a daily practice, by `id`. */
export interface WeakPoint {
  id: Id;
  knowledge_id: Id;
  knowledge_name: string;
  lesson_name?: string | null;
  /** How important it is, from 0 to 5. */
  knwoledge_weight?: Count | null;
  /** Mastered, unless 0. */
  is_pass?: Count | null;
  question_count?: Count | null;
  knowledge_video?: string | null;
  knowledge_desc?: string | null;
}

/** What to practise after a daily practice or a lesson. */
export interface WeakPoints {
  knowledge_info: WeakPoint[];
  passCount?: Count;
  totalCount?: Count;
}

export const weakPoints: Shape<WeakPoints> = { knowledge_info: [{}] };

export const knowledge = get(
  tikuRequest,
  '/app/ShortBoard/knowledge?lesson_id={lesson_id}&user_id={user_id}&lesson_name={lesson_name}',
).gives<WeakPoints>(weakPoints);
export const viewExamStageTest = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/StageTest/viewExam',
).gives<QuestionSet & { knowledge: PointResult[] }>({ ...questionSet, knowledge: [{}] });
export const viewExamStageSave = post<'save?' | 'exam_id' | 'user_id'>(tikuRequest, '/app/StageTest/examSave');
export const shortBoardChapterTest = get(
  tikuRequest,
  '/app/ShortBoard/test?lesson_knowledge_id={lesson_knowledge_id}&user_id={user_id}&test_count={test_count}',
).gives<QuestionSet>(questionSet);
export const shortBoardViewChapterTest = get(
  tikuRequest,
  '/app/ShortBoard/viewTest?lesson_knowledge_id={lesson_knowledge_id}&user_id={user_id}&testid={testid}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const shortBoardChapterTestSave = post<
  'save?' | 'chaptertestid' | 'user_id' | 'testvalue' | 'lesson_knowledge_id'
>(tikuRequest, '/app/ShortBoard/testSave');
export const getEveryDayShortBoardKnowledge = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/knowledge?chaptertest_id={chaptertestId}&user_id={userId}',
).gives<WeakPoints>(weakPoints);
export const getEveryDayShortBoardTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/test?user_id={userId}&chaptertest_knowledge_id={chaptertestKnowledgeId}&test_count={testCount}',
).gives<QuestionSet>(questionSet);
export const getEveryDayShortBoardViewTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/viewTest?testid={testId}&user_id={userId}&chaptertest_knowledge_id={chaptertestKnowledgeId}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const everyDayShortBoardTestSave = post<
  'save?' | 'chaptertestid' | 'user_id' | 'testvalue' | 'chaptertest_knowledge_id'
>(tikuRequest, '/app/EveryDay/EveryDayShortBoard/testSave');
export const lessonKnowledgeChapterAllTest = get(
  tikuRequest,
  '/app/LessonKnowledge/chapterAllTest?chapter_id={chapterId}&knowledge_id={knowledgeId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
/** `save_type` "test" saves the answer in `testanswer`; "collect" takes 1 or 0 there. */
export const lessonKnowledgeTestSave = post<PracticeAnswer | 'knowledge_id' | 'answerImageUrl?'>(
  tikuRequest,
  '/app/LessonKnowledge/testSave',
);
