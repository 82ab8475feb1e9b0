import { filterDataisNull } from '../../../core/checks';
import { sameId } from '../../../models/ids';
import type { ListedOrder } from '../../../services/orders';
import { refundLabel } from '../labels';

const hasFields = (record: object | undefined) => !!record && Object.keys(record).length > 0;

/** An order of a group buy has the field, whatever it holds. */
const isGroupBuy = (order: ListedOrder) => 'groupon_state' in order;

/** Nothing is sent before the group is complete. */
const isSent = (order: ListedOrder) => !isGroupBuy(order) || sameId(order.groupon_state, 1);

export const hasInvoice = ({ invoice }: ListedOrder) => hasFields(invoice);
export const hasRebuild = ({ rebuild_apply }: ListedOrder) => hasFields(rebuild_apply);
export const hasSuspension = ({ suspend_status, suspend_apply }: ListedOrder) =>
  suspend_status != null && hasFields(suspend_apply);

export type OrderAction =
  'mail' | 'logistics' | 'appraise' | 'refund' | 'rebuild' | 'address' | 'invoice' | 'suspension';

export interface OrderButton {
  action: OrderAction;
  name: string | ((order: ListedOrder) => string);
  color?(order: ListedOrder): string;
  isOffered(order: ListedOrder): boolean;
  /** Not while the student has suspended his studies. */
  isPaused?: true;
}

/** What a student can do with an order; the first of those offered stand on its card. */
const buttons: OrderButton[] = [
  {
    action: 'mail',
    name: '资料邮寄',
    isOffered: (order) => isSent(order) && sameId(order.hand_send, 1),
    isPaused: true,
  },
  {
    action: 'logistics',
    name: '查看物流',
    isOffered: (order) => isSent(order) && !sameId(order.hand_send, 1) && sameId(order.need_logistics, 1),
  },
  { action: 'appraise', name: '订单评价', isOffered: ({ goods_id }) => filterDataisNull(goods_id) },
  {
    action: 'refund',
    name: ({ refund_status }) => refundLabel(refund_status).text,
    color: ({ refund_status }) => refundLabel(refund_status).color,
    isOffered: (order) => !isGroupBuy(order) && sameId(order.refund_show, 1),
    isPaused: true,
  },
  { action: 'rebuild', name: '申请重修', isOffered: ({ show_rebuild }) => sameId(show_rebuild, 1), isPaused: true },
  {
    action: 'address',
    name: '修改地址',
    isOffered: ({ hand_send, waybillNo }) => !sameId(hand_send, 1) && waybillNo === null,
    isPaused: true,
  },
  {
    action: 'invoice',
    name: (order) => (hasInvoice(order) ? '查看发票' : '申请发票'),
    isOffered: ({ invoicing }) => !!invoicing,
  },
  { action: 'suspension', name: '休学申请', isOffered: ({ show_suspend }) => sameId(show_suspend, 1) },
];

/** The buttons of an order's card, from left to right, and those under "更多". Once a refund is under way, there are none. */
export function buttonsOf(order: ListedOrder) {
  const offered = order.refund_status ? [] : buttons.filter(({ isOffered }) => isOffered(order));
  return { onCard: offered.slice(0, 3).reverse(), more: offered.slice(3).reverse() };
}

export const nameOf = ({ name }: OrderButton, order: ListedOrder) => (typeof name === 'string' ? name : name(order));

export const isSuspended = ({ suspend_status }: ListedOrder) => !!suspend_status && suspend_status !== '3';
