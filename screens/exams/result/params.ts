import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';

/** A chapter or several, a day, a lesson's homework; a mock test, a league, a paper, a task's paper, a stage test. */
export type TestKind = 'zj' | 'dailyPractice' | 'homework' | 'mn' | 'ls' | 'jx' | 'task' | 'stageTestScore';

/** The finished test whose report is shown, and what its retake and the way back need. */
export interface TestResultParams {
  istest: TestKind;
  testid?: Id;
  chapterid?: Id;
  examName?: string;
  examType?: string;
  /** 抽测 for a drawn set, 套卷 for a whole paper. */
  isTestType?: string;
  /** Where the test was started. */
  originalPage?: string;
  sensorsdataparams?: PageTitle;
}
