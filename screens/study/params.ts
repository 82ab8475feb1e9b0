import type { PageTitle } from '../../core/navigation';
import type { Id } from '../../services/records';
import type { LessonListParams } from '../courses/lessons/params';

interface Exercises {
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

/** A stage test that is scored by the share of right answers, or its report. */
export interface CourseStageTestParams extends Exercises {
  /** The test that was taken last, if any. */
  testid?: Id;
  paperid: Id;
  chapterid: Id;
}

/** The weak points of a lesson, or of a day's test. */
export type FillWeaknessListParams = { sensorsdataparams?: PageTitle } & (
  | { sourcePage: 'live'; lessonId: Id; lessonName: string; listparams: LessonListParams }
  | { sourcePage: 'FillWeaknessDailyPractice'; pageType: string; testId?: Id | null; listparams: object }
);

/** The questions of one knowledge point of a lesson, over the page where it was chosen. */
export interface CourseExercisesParams {
  typeid: '6';
  typeName: 'zj';
  originalPage: '课程页面';
  examName: '';
  /** The point's name. */
  chapterName: string;
  chapterid: Id;
  /** The point. */
  sectionid: Id;
  userid?: Id;
  lessonId: Id;
  subid: Id | null;
}
