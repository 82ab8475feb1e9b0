import type { Address } from './addresses.ts';

export interface Refund {
  /** 0 applied, 1 under review, 5 being paid out, 3 refunded, 4 refused. */
  status: number;
  /** 1 money back, 2 for a parcel sent back. */
  type: number;
  reason: string;
  company?: string;
  waybill?: string;
}

export interface Invoice {
  /** 0 asked for, 1 being issued, 2 issued. */
  status: string;
  bill_type: string;
  title: string;
  tax_number: string;
  address: string;
  content: string;
  time: number;
}

/** What happens to an order once it is paid. */
export interface AfterSale {
  refund?: Refund;
  invoice?: Invoice;
  /** To study again: 0 under review, 1 refused, 2 granted. */
  rebuild?: { status: string; msg: string };
  /** 1 suspended, 2 wants to resume, 3 granted, 4 refused. */
  suspension?: { status: string; soft_name?: string; content?: string };
  /** Why it can't be suspended. */
  keepsOn?: string;
  /** The materials mailed so far. */
  mailed?: { groups: number[]; time: number; isSent?: true }[];
  /** How far each parcel has come: the number of its stages; 0 is still in the warehouse. */
  parcels?: number[];
  isPresale?: true;
  isGift?: true;
  /** Paid, but the course isn't opened yet, or couldn't be. */
  isWaiting?: true;
  isStuck?: true;
}

export interface Order extends AfterSale {
  no: string;
  user: number;
  /** What was bought; for what is no longer sold, only its name is left. */
  sku: number;
  name?: string;
  /** 1 the order server has it, 2 the gateway. */
  source: 1 | 2;
  time: number;
  paid?: number;
  /** 1 WeChat, 2 Alipay. */
  channel: number;
  /** Bought in a group, or free for a team. */
  way?: 'group' | 'team';
  /** Of a group: how many had joined when it was bought, and when it closes. */
  members?: number;
  closes?: number;
  price: number;
  express: number;
  discount: number;
  coupon?: number;
  address?: Address;
}

export const totalOf = ({ price, express, discount }: Order) => Math.max(0, price - discount) + express;
