import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';

/** What is appraised: a course, or goods. */
export type AppraisalParams = (
  | { pageType: 'liveList'; courseIndexId: Id }
  | { pageType: 'orderList'; goodsId?: Id | null }
) & {
  sensorsdataparams?: PageTitle;
};
