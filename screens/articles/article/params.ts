import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';

/** The article to show. The page itself needs no more than its id. */
export interface ArticleDetailParams {
  infoId: Id;
  accountId?: Id;
  accountName?: string;
  publishTime?: string;
  majorId?: Id;
  /** The page of the list in which it was opened. */
  fromPage?: number;
  sensorsdataparams?: PageTitle;
}

export interface AccountParams {
  accountId: Id;
  /** "articleDetail_Header": an article that can't be had is told here, before its page opens. */
  fromPage?: string;
}
