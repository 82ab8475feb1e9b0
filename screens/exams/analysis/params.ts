import type { FinishedKind } from '../../../services/questions';
import type { Id } from '../../../services/records';
import type { TestResultParams } from '../result/params';

/** The test to look through, as its report knows it. */
export interface AnalysisParams extends Omit<TestResultParams, 'istest'> {
  istest: FinishedKind;
  /** The knowledge point of a daily practice that was practised. */
  knowledgeId?: Id;
}
