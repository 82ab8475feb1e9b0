import type { PageTitle } from '../../core/navigation';
import type { Id } from '../../services/records';
import type { LessonListParams } from '../courses/lessons/params';

export interface Exercises {
  examName?: string;
  examType?: string;
  /** 抽测 for a drawn set. */
  isTestType?: string;
  /** Where it was opened. */
  originalPage?: string;
  /** The lesson list to which its report leads back, and the course's name. */
  listparams?: LessonListParams | null;
  softName?: string;
  sensorsdataparams?: PageTitle;
}

/** The questions of a lesson's homework. */
export interface CourseHomeworkParams extends Exercises {
  typeName: 'homework';
  /** "cs" for the first time, "cz" the homework `testid` once more. */
  testType: 'cs' | 'cz';
  testid?: Id | null;
  lessonId?: Id;
}

/** A test of as many questions as the student likes about one of his weak points, or its report. */
export interface WeakPointTestParams {
  /** The point is one of a lesson, or of a day's test. */
  typeName: 'fillWeakness' | 'FillWeaknessDailyPractice';
  /** The point's own `id`, by which a lesson's point is known here. */
  lessonId: Id;
  /** By this a day's point is known. */
  knowledgeId: Id;
  testCount: number;
  /** The point's name. */
  examName?: string;
  testid?: Id | null;
  sensorsdataparams?: PageTitle;
}

/** A knowledge point of a lesson, all of whose questions are practised. */
export interface CourseExercisesParams {
  /** The point's name. */
  chapterName: string;
  /** The point's chapter. */
  chapterid: Id;
  /** The point. */
  sectionid: Id;
  sensorsdataparams?: PageTitle;
}

/** A stage test that is scored by the share of right answers, or its report. */
export interface CourseStageTestParams extends Exercises {
  /** The test that was taken last, if any. */
  testid?: Id;
  paperid: Id;
  chapterid: Id;
}

/** The weak points of a lesson, or of a day's test. */
export type FillWeaknessListParams = { sensorsdataparams?: PageTitle } & (
  | { sourcePage: 'live'; lessonId: Id; lessonName: string }
  | { sourcePage: 'FillWeaknessDailyPractice'; testId?: Id | null }
);

/** One of them. */
export type FillWeaknessDetailsParams = FillWeaknessListParams & { knowledgeId: Id };
