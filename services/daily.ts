import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type Question, type QuestionSet, questionSet, type TestSummary, testSummary } from './questions';
import type { Count, Id, Outcome } from './records';
import { type SignInRanking, signInRanking } from './tasks';

// The dates are days, YYYY-MM-DD.

/**
 * Other than elsewhere, the material is in `question_desc`, the student's answer in `user_test_answer`, and `test_type`
 * is the question type's name. `test_tab` is above 0 once the answer was handed in.
 */
export interface DayQuestion extends Question {
  test_info_id: Id;
  every_date: string;
  question_desc?: string | null;
  test_tab: Count;
}

export const getChapterIdBySubject = post<'subject_id'>(
  tikuRequest,
  '/app/QuestionEveryDay/getChapterIdBySubject',
).gives<{
  id: Id;
}>({});
/** The questions of a month by day, YYYY-MM-DD. */
export const getQuestionList = post<'subject_id' | 'chapter_id' | 'user_id' | 'start_date' | 'end_date'>(
  tikuRequest,
  '/app/QuestionEveryDay/getQuestionList',
).gives<Record<string, DayQuestion>>({ '*': {} });
/** Code 0: submitted. */
export const testSave = post<'test_info_id' | 'user_id' | 'test_answer' | 'test_result' | 'test_tab'>(
  tikuRequest,
  '/app/QuestionEveryDay/testSave',
).gives<Outcome>({});

/** The days on which the student has signed in, in all and in a row. */
export interface SignedInDays {
  image_icon?: string;
  user_nicename?: string;
  clock_in_count?: Count;
  max_continuity_count?: Count;
}

/** `test_id` is the finished test of the day's set, which `chapter_id` holds. */
export interface PracticeToday {
  has_question: Count;
  has_done_test: Count;
  test_id?: Id;
  chapter_id?: Id;
  question_count?: Count;
  clock_in_user_count?: Count;
  clock_in_data?: SignedInDays;
}

export const practiceToday: Shape<PracticeToday> = { clock_in_data: {} };

/** `status` 1 not done, 2 done; `question_status` 1 a day without a set, 2 with one. */
export interface PracticeDay {
  date: string;
  status: Count;
  question_status: Count;
  done_count?: Count;
  total_count?: Count;
  test_id?: Id;
  chapter_id?: Id;
}

/** What the student may show to friends. */
export interface PracticeResult {
  date: string;
  clock_in_data?: SignedInDays;
  test_data?: { done_count?: Count; use_time?: string; right_rate?: Count };
}

export const practiceResult: Shape<PracticeResult> = { clock_in_data: {}, test_data: {} };

export const getEveryDayTodayIndex = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getTodayIndex?subject_id={subId}&user_id={userId}&date={date}',
).gives<PracticeToday>(practiceToday);
export const getEveryDayQuestionList = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getQuestionList?chapter_id={chapterId}&user_id={userId}&date={date}',
).gives<QuestionSet>(questionSet);
export const getEveryDayReTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/reTest?test_id={testId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getEveryDayViewTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/viewTest?test_id={testId}&user_id={userId}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const getEveryDayCalendar = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getCalendar?subject_id={subId}&user_id={userId}&start_date={startDate}&end_date={endDate}',
).gives<{ list: PracticeDay[]; clock_in_data?: SignedInDays }>({ list: [{}], clock_in_data: {} });

export const getEveryDayRank = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getRank?subject_id={subId}&user_id={userId}',
).gives<SignInRanking>(signInRanking);
export const getEveryDayShareData = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getShareData?subject_id={subId}&user_id={userId}&date={date}',
).gives<PracticeResult>(practiceResult);
export const everyDayTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'chapter_id' | 'testvalue'>(
  tikuRequest,
  '/app/EveryDay/EveryDay/testSave',
);
export const everyDayUserClockIn = post<'user_id' | 'subject_id' | 'date'>(
  tikuRequest,
  '/app/EveryDay/EveryDay/userClockIn',
);
