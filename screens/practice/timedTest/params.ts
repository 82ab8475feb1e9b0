import type { Id } from '../../../services/records';

/** A test over several chapters has this id in the place of one. */
export const severalChapters = 999998;

/**
 * What a test over drawn questions is about: a chapter, several chapters (`severalChapters`) or the practice of a day.
 * What only the report needs travels through.
 */
export interface ChapterTestParams {
  chapterid: Id;
  /** "cs" a new test, "cz" the test `testid` once more. */
  testType: 'cs' | 'cz';
  testid?: Id | null;
  examType?: string;
  examName?: string;
  /** The kind of test, as the report knows it. */
  typeName: 'zj' | 'dailyPractice';
  isTestType?: string;
  originalPage?: string;
  /** Where the report goes back to. */
  pageType?: string;
  /** The day of a daily practice, YYYY-MM-DD. */
  date?: string;

  // Which questions a test over several chapters draws; without a filter, all of them.
  test_count?: number;
  /** The chapters, joined by ",". */
  chapterSet?: string;
  test_does?: number;
  test_level?: number;
  alias_id?: Id;
  /** The student agreed to fewer questions than he asked for. */
  userTrue?: boolean;
}
