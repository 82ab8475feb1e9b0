import { answerRequest, tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type QuestionSet, questionSet, type TestSummary, testSummary } from './questions';
import type { Count, Id } from './records';

// `save` lists what was answered, see `HandedAnswer`; where that is nothing it is left out.

/** With a `testid` that test is taken again. */
export const chapterTest = post<'chapter_id' | 'user_id' | 'testid?'>(
  tikuRequest,
  '/app/ChapterTest/chapterTest',
).gives<QuestionSet>(questionSet);
export const chapterTestList = post<'chapter_id' | 'user_id' | 'test_number'>(
  tikuRequest,
  '/app/ChapterTest/chapterTestList',
).gives<{ testlist: TestSummary[] }>({ testlist: [testSummary] });
export const viewChapterTest = post<'chapter_id' | 'user_id' | 'testid'>(
  tikuRequest,
  '/app/ChapterTest/viewChapterTest',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const ChapterTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'chapter_id' | 'testvalue'>(
  tikuRequest,
  '/app/ChapterTest/chapterTestSave',
);
/** A `result` of 0 or more: deleted. */
export const delChapterTest = post<'chaptertest_id' | 'user_id'>(tikuRequest, '/app/ChapterTest/delChapterTest').gives<{
  result?: Count;
}>({});
export const getChapters = get(tikuRequest, '/app/SyncTest/getChapters?subject_id={subject_id}').gives<
  { id: Id; chapter_name: string }[]
>([{ chapter_name: '' }]);
export const getTestAlias = get(tikuRequest, '/app/SyncTest/getTestAlias?subject_id={subject_id}').gives<
  { alias_id: Id; alias_name: string }[]
>([{}]);
/** First asks whether enough questions match (`status`, else `test_count` of them), then fetches the questions. */
export const syncTest = post<string>(tikuRequest, '/app/SyncTest/syncTest').gives<
  QuestionSet & { status?: boolean; test_count?: Count }
>({ ...questionSet });
export const syncTestDeleteSyncTestRecord = post<'test_id'>(tikuRequest, '/app/SyncTest/deleteSyncTestRecord').gives<{
  result?: Count;
}>({});

/** A synchronised test, with its accuracy in per cent, or a mock test with its score. */
export interface TestReportRecord {
  id: Id;
  starttime?: string;
  right_rate?: Count | null;
  exam_value?: Count | null;
  done_question_count?: Count | null;
}

export interface ReportCard {
  /** `total_time` in minutes. */
  whole_stat?: { total_count?: Count; done_question_count?: Count; total_time?: Count };
  right_rate: Count[];
  exam_score: Count[];
  detail_stat_with_exam: TestReportRecord[];
}

export const reportCard: Shape<ReportCard> = {
  whole_stat: {},
  right_rate: [],
  exam_score: [],
  detail_stat_with_exam: [{}],
};

export const getReportCardWithExam = get(
  answerRequest,
  '/testlibv4/app/SyncTest/getReportCardWithExam?subject_id={subject_id}&user_id={user_id}',
).gives<ReportCard>(reportCard);
