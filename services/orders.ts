import { answerRequest, newOrderRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { serviceContact } from './afterSales';
import { get } from './build';
import { type Groupon, groupon, type ServiceContact } from './goodsDetail';
import { translated } from './orderServer';
import type { Count, Flag, Id } from './records';

/** What the list of orders and an order's own page both hold. */
interface Order {
  order_no: string;
  /** 1 created, 2 paid, 3 activated, 4 paid but not activated, 6 refunded. */
  status?: Count;
  /** The goods as they were when they were ordered; the sku as JSON. */
  snap_name?: string;
  snap_title?: string;
  snap_items: string;
  /** Missing without a refund: 0 applied for, 1 under review, 5 being paid out, 3 refunded, 4 refused. */
  refund_status?: Count | null;
  /** 1: a refund can be asked for. */
  refund_show?: Count;
  /** 1: something is sent. */
  need_logistics?: Count;
}

export interface ListedOrder extends Order {
  /** 1, or left out: the order server has it; any other: the gateway. */
  source?: Count;
  /** 3: goods that open nothing, such as books. */
  class_id?: Count;
  /** Above 0: a present. */
  is_free?: Count;
  /** Only group buys have it: 1 the group is complete, 2 it has failed. */
  groupon_state?: Count | null;
  /** 1: its materials are mailed when the student asks for them. */
  hand_send?: Count;
  /** Null: nothing has been sent yet. */
  waybillNo?: string | null;
  is_presale?: Count;
  goods_id?: Id | null;
  show_rebuild?: Count;
  /** `status` "0" under review, "1" refused, any other granted. */
  rebuild_apply?: { status?: Count; msg?: string };
  invoicing?: Flag;
  invoice?: object;
  show_suspend?: Count;
  /** 0, or left out: not now, for the reason in `suspend_msg`. */
  allow_suspend?: Count | null;
  suspend_msg?: string | null;
  /** The text "3": the student goes on. */
  suspend_status?: Count | null;
  suspend_apply?: object;
}

const orderTexts = { order_no: '', snap_items: '' } as const;

export const listedOrder: Shape<ListedOrder> = { ...orderTexts, rebuild_apply: {}, invoice: {}, suspend_apply: {} };

export interface OrderContact extends ServiceContact {
  id?: Id;
}

/** What an order has opened. */
export interface OpenedSeries {
  major_id: Id;
  subject: { id: Id }[];
  soft_id?: Id;
  expire_time?: string;
  course?: { course_name: string };
  free_course?: { course_name: string };
  has_testlib?: Flag;
  major?: { major_name: string };
}

export const openedSeries: Shape<OpenedSeries> = {
  subject: [{}],
  course: { course_name: '' },
  free_course: { course_name: '' },
  major: { major_name: '' },
};

export interface OrderGroup extends Groupon {
  share_title: string;
  share_desc: string;
  share_image: string;
}

export const orderGroup: Shape<OrderGroup> = { ...groupon, share_title: '', share_desc: '', share_image: '' };

export interface OrderDetail extends Order {
  /** 1: a group buy. */
  ac_type?: Count;
  groupon?: OrderGroup;
  create_time?: string | number;
  end_time?: string | number;
  /** 1 WeChat, 2 Alipay. */
  pay_channel?: Count;
  real_total_price?: Count;
  express_price?: Count;
  discount_price?: Count;
  total_price?: Count;
  cs?: OrderContact;
  butler?: OrderContact;
  instructor?: OrderContact & { class_id?: Count | null };
  /** The order's major. */
  rs?: { major_id?: Id };
  series_info?: OpenedSeries;
}

export const orderDetailShape: Shape<OrderDetail> = {
  ...orderTexts,
  groupon: orderGroup,
  cs: serviceContact,
  butler: serviceContact,
  instructor: serviceContact,
  rs: {},
  series_info: openedSeries,
};

export const getNewPayOrders = get(answerRequest, '/newpay/appSafe/order/orders?user_id={userId}').gives<ListedOrder[]>(
  [listedOrder],
);
export const getNewPayOrdersDetail = get(
  answerRequest,
  '/newpay/appSafe/order/order?order_no={orderNo}',
).gives<OrderDetail>(orderDetailShape);
export const orderDetail = translated(get(newOrderRequest, '/orderNew?order_no={orderNumber}')).gives<OrderDetail>(
  orderDetailShape,
);
