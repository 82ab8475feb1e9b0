import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type QuestionSet, questionSet, type TestSummary, testSummary } from './questions';
import type { Count, Id } from './records';

// `save` lists the scored answers; where that is nothing it is left out.

export interface PaperPart {
  /** The question type stands behind the "_". */
  name: string;
  /** The questions, the points of each, and how many sub-questions it has. */
  value?: { TEST_COUNT?: Count; TEST_VALUE?: Count; TEST_COUNT_CHILD?: Count };
}

export const paperPart: Shape<PaperPart> = { name: '', value: {} };

export interface PaperPlan {
  /** Minutes. */
  settime?: Count | null;
  score?: Count | null;
  type_config: PaperPart[];
}

export const paperPlan: Shape<PaperPlan> = { type_config: [paperPart] };

export interface Paper {
  id: Id;
  chapter_id: Id;
  paper_name: string;
  /** 0: it can be taken; any other: it is still to come. */
  isview: Count;
  has_done: Count;
  /** Of the last attempt: its points and its id. */
  exam_value?: Count | null;
  exam_test_id?: Id | null;
  /** The full score. */
  score?: Count | null;
}

export interface PaperGroup {
  id: Id;
  chapter_name: string;
  papers: Paper[];
}

export const paperGroup: Shape<PaperGroup> = { papers: [{}] };

export const ExamTest = post<'subject_id' | 'user_id' | 'exam_id?'>(
  tikuRequest,
  '/app/ExamTest/examTest',
).gives<QuestionSet>(questionSet);
export const ViewExam = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/ExamTest/viewExam',
).gives<QuestionSet>(questionSet);
/** Only the questions answered wrong. */
export const getViewErrorExam = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/ExamTest/viewErrorExam',
).gives<QuestionSet>(questionSet);
/** With an `examtest_id` that test is taken again. */
export const examPaper = post<'user_id' | 'chapter_id' | 'paper_id' | 'examtest_id?'>(
  tikuRequest,
  '/app/PaperTest/examPaper',
).gives<QuestionSet>(questionSet);
/** The latest comes first. */
export const getPaperTestCount = post<'paper_id' | 'papercount' | 'user_id'>(
  tikuRequest,
  '/app/PaperTest/getPaperTestCount',
).gives<{ papercount: TestSummary[] }>({ papercount: [testSummary] });
export const getPaperTestPaperConfig = get(
  tikuRequest,
  '/app/PaperTest/getPaperConfig?subject_id={subject_id}&user_id={user_id}',
).gives<PaperPlan>(paperPlan);
/** `type` 1 forecast papers, 2 past papers, 3 selected papers. */
export const getForecastOrPass = post<'subject_id' | 'user_id' | 'type'>(
  tikuRequest,
  '/app/ExamTest/getForecastOrPass',
).gives<PaperGroup[]>([paperGroup]);
/** `result` 1: handed in. */
export const ExamSave = post<'save?' | 'exam_id' | 'user_id' | 'examvalue'>(
  tikuRequest,
  '/app/ExamTest/examSave',
).gives<{
  result?: Count;
}>({});
export const DelExamTest = post<'examtest_id' | 'user_id'>(tikuRequest, '/app/ExamTest/delExamTest').gives<{
  result?: Count;
}>({});
