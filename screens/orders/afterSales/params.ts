import type { PageTitle } from '../../../core/navigation';
import type { Address, Count } from '../../../services/records';

/** An order of the student's, as the pages that open these have it. */
interface OrderParams {
  orderNo: string;
  pageType?: string;
  sensorsdataparams?: PageTitle;
}

export interface LogisticsParams {
  orderno: string;
  /** Which server has the order. */
  source?: Count;
  /** 1: its materials aren't in print yet. */
  isPresale?: Count;
}

export interface InvoiceParams extends OrderParams {
  /** The order list knows of an invoice. */
  isListInvoice?: boolean;
}

export interface MailingParams extends OrderParams {
  source?: Count;
  isPresale?: Count;
}

export interface MailingConfirmParams extends OrderParams {
  source?: Count;
  /** The ids of the chosen groups, joined by ",". */
  selectType: string;
  /** What the address book gives: null asks for the default address. */
  addressDic?: Address | null;
}

export type RebuildParams = OrderParams;
export type SuspensionParams = OrderParams;
