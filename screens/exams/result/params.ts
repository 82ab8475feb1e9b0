import type { PageTitle } from '../../../core/navigation';
import type { TestKind } from '../../../services/questions';
import type { Id } from '../../../services/records';
import type { LessonListParams } from '../../courses/lessons/params';

/** The finished test whose report is shown, and what its retake and the way back need. */
export interface TestResultParams {
  istest: TestKind;
  /** A league's test is known by its paper. */
  testid?: Id | null;
  chapterid?: Id;
  paperid?: Id;
  lessonId?: Id;
  taskId?: Id;
  examName?: string;
  examType?: string;
  /** 抽测 for a drawn set, 套卷 for a whole paper. */
  isTestType?: string;
  /** Where the test was started. */
  originalPage?: string;
  /** The page of daily practice or synchronised tests to which the report leads back. */
  pageType?: string;
  /** The paper list's name, or the paper's. */
  chaptername?: string;
  /** The paper list's type. */
  type?: Id;
  /** The day of a daily practice, YYYY-MM-DD. */
  date?: string;
  /** The lesson list to which the test belongs, and the course's name. */
  listparams?: LessonListParams | null;
  softName?: string;
  sensorsdataparams?: PageTitle;
}
