import type { PageTitle } from '../../../core/navigation';

export interface SyncTestParams {
  /** "StudyReportView" where the study report opened it: there the back arrow leads. */
  pageName?: string;
  sensorsdataparams?: PageTitle;
}
