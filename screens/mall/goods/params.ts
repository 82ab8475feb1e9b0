import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';

export interface GoodsDetailParams {
  goodsId: Id;
  /** Where it was opened, for analytics. "学员评价" shows the appraisals, and sells nothing. */
  originalPage?: string;
  softId?: unknown;
  sensorsdataparams?: PageTitle;
}
