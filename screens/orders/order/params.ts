import type { PageTitle } from '../../../core/navigation';
import type { Count, Id } from '../../../services/records';

/** An order that has just been placed. */
export interface PlacedOrderParams {
  pageSource: 'orderStatus';
  orderId: Id;
  /** Who has placed it. */
  userId?: Id;
  /** What was paid. */
  price: number;
  /** 1 WeChat, 2 Alipay. */
  pay_channel: Count;
  sales_source: Count;
  goods_id?: Id;
  /** 1: bought in a group. */
  acType: 0 | 1;
  sensorsdataparams?: PageTitle;
}

/** An order of the order list. */
export interface ListedOrderParams {
  pageSource: 'orderList';
  /** Its number. */
  msg: Id;
  /** 1: the order server has it; any other: the gateway. */
  source: Count;
  /** The student has suspended his studies. */
  isSuspended?: boolean;
  sensorsdataparams?: PageTitle;
}

export type OrderDetailsParams = PlacedOrderParams | ListedOrderParams;
