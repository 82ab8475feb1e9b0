import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';
import type { LessonListParams } from '../../courses/lessons/params';

interface Opened {
  /** The signed-in user, whom the store has too. */
  userid?: Id;
  sensorsdataparams?: PageTitle;
}

/** 冲刺押题 1, 历年真题 2, 精选试卷 3. */
export interface PaperListParams extends Opened {
  type: Id;
  /** The list's title. */
  name: string;
  istest?: 'jx';
  subjectid?: Id | null;
  majorId?: Id | null;
  /** False: the papers are locked. */
  isStatus?: boolean;
  /** The membership that opens them. */
  pop_type?: Id;
}

/** A mock test, a league's paper; a paper of a list, of a study task, of a course stage. */
export type PaperKind = 'mn' | 'ls' | 'jx' | 'task' | 'stageTestScore';

/** A paper to be taken against the clock. What only the report needs travels through. */
export interface PaperTestParams extends Opened {
  istest: PaperKind;
  /** "cs" a new test, "cz" the test `testid` once more. */
  testType: 'cs' | 'cz';
  testid?: Id | null;
  /** The subject; without either, the chosen one. */
  subid?: Id | null;
  subjectid?: Id | null;
  chapterid?: Id;
  /** The paper; of a league, its kind of paper. */
  paperid?: Id;
  taskId?: Id;
  examName?: string;
  examType?: string;
  /** The paper list's name or the paper's own. */
  chaptername?: string;
  /** Where the test was started. */
  originalPage?: string;
  /** Where the report goes back to; "syncTest" draws a new mock test. */
  pageType?: string;
  isTestType?: string;
  /** The paper list's type; 4 a task's paper, "5" a stage test. */
  type?: Id;
  /** The lesson list to which a stage test belongs. */
  listparams?: LessonListParams | null;
}

/** What a mock test of the chosen subject is announced with. */
export interface MockTestParams extends Opened {
  originalPage: 'syncTest';
  subjectid?: Id | null;
  examName: string;
  chaptername?: string;
}
