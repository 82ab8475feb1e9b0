import { answerRequest, tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type Chapter, chapter, type QuestionSet, questionSet } from './questions';
import type { Count, Id } from './records';
import type { StudySummary } from './studyReport';
import { studySummary } from './tasks';

/** An empty text where the subject has no chapters. */
export const getChapterList = post<'subject_id' | 'user_id'>(tikuRequest, '/app/ChapterTest/getAllChapterInfo').gives<
  Chapter[]
>([chapter]);

/** `current_mode` 1 orders the questions by type, any other by knowledge point. */
interface LastPractice {
  chapter_id: Id;
  chapter_name: string;
  done_count: Count;
  error_count: Count;
  not_done_count: Count;
  total_count: Count;
  current_mode: Count;
}

export const getChapterTestRecord = post<'user_id' | 'subject_id'>(
  tikuRequest,
  '/app/ChapterTest/getChapterTestRecord',
).gives<LastPractice>({});
export const chapterAlltest = post<'chapter_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/chapterAllTest',
).gives<QuestionSet>(questionSet);
export const viewSectionTest = post<'chapter_id' | 'section_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/viewSectionTest',
).gives<QuestionSet>(questionSet);
/** `section` is empty for a whole chapter. An empty `testset`: the chapter has no order by knowledge point. */
export const getViewKnowledgeTest = post<'chapter_id' | 'user_id' | 'section'>(
  tikuRequest,
  '/app/Intelligent/viewKnowledgeTestNew',
).gives<QuestionSet>(questionSet);

export type PracticeAnswer =
  'id' | 'alias_id' | 'save_type' | 'testanswer' | 'qid' | 'result' | 'user_id' | 'chapter_id';

/** `strbak` is true where the answer is saved on leaving the question rather than on a tap. */
export const chapterSave = post<PracticeAnswer | 'strbak' | 'answer_image_url'>(
  tikuRequest,
  '/app/ChapterTest/testSave',
);
/** Keeps where reciting stopped: the question `id` and, as `test_type`, its group's alias. */
export const readTestSave = post<'id' | 'test_type' | 'user_id' | 'chapter_id'>(
  tikuRequest,
  '/app/ChapterTest/readTestSave',
);
/** A true `result`: cleared. */
export const clearChapterTestInfo = post<'chaptertest_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/clearChapterTestInfo',
).gives<{ result?: Count | boolean }>({});
export const getChapterReportSaveStartTime = post<'subject_id' | 'user_id' | 'start_time'>(
  tikuRequest,
  '/app/Intelligent/ChapterReport/saveStartTime',
);

/** What a period of chapter practice came to. */
export interface PeriodSummary extends StudySummary {
  user_info?: { avater?: string; nick_name?: string; time?: string };
}

export const periodSummary: Shape<PeriodSummary> = { ...studySummary, user_info: {} };

export const chapterReportPeriodReport = get(
  tikuRequest,
  '/app/Intelligent/ChapterReport/getPeriodReport?subject_id={subjectId}&user_id={userId}&end_time={endTime}',
).gives<PeriodSummary>(periodSummary);

/** How a subject's knowledge points go, in numbers and in per cent. */
export interface KnowledgeShares {
  does_count?: Count;
  not_master_count?: Count;
  not_does_count?: Count;
  not_master_rate?: Count;
  master_rate?: Count;
  not_does_rate?: Count;
  toatal_knowledge_count?: Count;
}

/** What all chapter practice in a subject came to. */
export interface PracticeReport extends Pick<PeriodSummary, 'user_info'> {
  total_time_second?: Count;
  knowledge_data?: KnowledgeShares;
  /** Chapter tests: all, those with an accuracy above 60 %, and bars by their accuracy. */
  test_data?: { total?: Count; above_60?: Count; detail: { key: string; count: Count }[] };
}

export const practiceReport: Shape<PracticeReport> = {
  user_info: {},
  knowledge_data: {},
  test_data: { detail: [{ key: '' }] },
};

export const chapterReportGetReport = get(
  tikuRequest,
  '/app/Intelligent/ChapterReport/getReport?subject_id={subjectId}&user_id={userId}',
).gives<PracticeReport>(practiceReport);
export const subjectOftenErrorAllTestNew = post<'subject_id' | 'user_id'>(
  tikuRequest,
  '/app/OftenError/subjectAllTestNew',
).gives<QuestionSet>(questionSet);
export const getOftenErrorViewKnowledgeTestNew = post<'subject_id' | 'user_id'>(
  tikuRequest,
  '/app/OftenError/viewKnowledgeTestNew',
).gives<QuestionSet>(questionSet);
export const getOftenErrorCurrentMode = post<'user_id' | 'subject_id'>(
  tikuRequest,
  '/app/OftenError/getOftenErrorCurrentMode',
).gives<Pick<LastPractice, 'current_mode'>>({});
export const submitOftenErrorTestSave = post<PracticeAnswer | 'strbak' | 'answerImageUrl'>(
  tikuRequest,
  '/app/OftenError/testSave',
);

/** A special practice of a subject. */
export interface SpecialSection {
  id: Id;
  chapter_id: Id;
  section_name: string;
  section_desc?: string | null;
  does_count: Count;
  total_count?: Count | null;
  /** 0: practised as a whole; 1: by points that are easily confused, each with its explanation; 2: by points alone. */
  is_special: Count;
}

/** A point that is easily confused. */
export interface ConfusionPoint {
  id: Id;
  knowledge_name: string;
  /** The explanation, rich text. */
  knowledge_desc?: string | null;
  does_count: Count;
  total_count: Count;
}

/** Code 400: the subject has no special practice. */
export const getSpecialChapterInfo = post<'user_id' | 'subject_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getSpecialChapterInfo',
).gives<{ sections: SpecialSection[] }>({ sections: [{}] });
export const getConfusionPointList = post<'user_id' | 'section_id' | 'chapter_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getConfusionPointList',
).gives<ConfusionPoint[]>([{}]);
export const viewConfusionPointTest = post<'chapter_id' | 'section_id' | 'point_id' | 'user_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/viewConfusionPointTest',
).gives<QuestionSet>(questionSet);
/** `section_id` joins the sections by ",". */
export const specialTestClearRecord = post<'user_id' | 'chapter_id' | 'section_id'>(
  tikuRequest,
  '/app/SpecialTest/clearRecord',
);
/** `user_feedback` is the kind of error, `feed_info` the user's text. */
export const updateFeedBack = post<'qid' | 'feedback' | 'user_feedback' | 'feed_info'>(
  tikuRequest,
  '/app/FeedBack/updateFeedBack',
);
