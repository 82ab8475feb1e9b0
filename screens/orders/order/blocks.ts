import { filterDataisNull } from '../../../core/checks';
import { currencyDate } from '../../../core/dates';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { OpenedSeries, OrderContact, OrderDetail } from '../../../services/orders';
import type { Count } from '../../../services/records';

export interface StateCard {
  look: 'good' | 'bad' | 'unpaid';
  title: string;
  text: string;
}

const thanks = '感谢您对Tarvel的信任';
const activated: StateCard = { look: 'good', title: '激活成功', text: 'Tarvel为您学业保驾护航' };
const paid: StateCard = { look: 'good', title: '支付成功', text: thanks };
const completed: StateCard = { look: 'good', title: '订单已完成', text: thanks };
const notActivated: StateCard = { look: 'bad', title: '激活失败', text: thanks };
const refunded: StateCard = { look: 'bad', title: '已退款', text: thanks };
const groupFailed: StateCard = { look: 'bad', title: '团购失败', text: thanks };
// A payment may reach the school a little later than the student.
const created: StateCard = { look: 'unpaid', title: '已创建', text: '如已付款，请稍后刷新查看' };

/** Paid orders count as unpaid until the school knows of the payment. */
export const isUnpaid = ({ status }: OrderDetail) => sameId(status, 1);

/** The group of a group buy. */
const groupOf = ({ ac_type, groupon }: OrderDetail) => (sameId(ac_type, 1) ? groupon : undefined);

/** The group that friends can join, or that is complete. */
export function openGroup(order: OrderDetail) {
  const group = groupOf(order);
  return group && !sameId(group.state, 2) ? group : undefined;
}

export function isForming(order: OrderDetail) {
  const group = openGroup(order);
  return !!group && !sameId(group.state, 1);
}

export function stateCards(order: OrderDetail): StateCard[] {
  const { ac_type, instructor, status } = order;
  if (isUnpaid(order)) return [created];
  if (sameId(ac_type, 1)) {
    const group = groupOf(order);
    if (sameId(group?.state, 2)) return [groupFailed];
    return sameId(group?.state, 1) && sameId(status, 3) ? [activated] : [];
  }
  switch (Number(status)) {
    case 3:
      return [activated];
    case 4:
      return filterDataisNull(instructor?.class_id) && !sameId(instructor?.class_id, 3) ? [paid, notActivated] : [paid];
    case 6:
      return [refunded];
    default:
      return [completed];
  }
}

export interface ContactCard {
  title: string;
  text: string;
  contact: OrderContact;
}

export const canContact = (contact: OrderContact | undefined): contact is OrderContact =>
  filterDataisNull(contact?.type);

/** Who looks after the student. */
export function contactCards(order: OrderDetail): ContactCard[] {
  const { butler, instructor, rs } = order;
  const group = groupOf(order);
  if (group && !sameId(group.state, 1)) return [];
  const [title, name] = sameId(rs?.major_id, 2) ? ['班主任', '班主任'] : ['学习辅导员', '辅导员老师'];
  return [
    ...(canContact(butler) ? [{ title: '学习管家', text: '制定学习规划，提供高效学习方法', contact: butler }] : []),
    ...(canContact(instructor) ? [{ title, text: `${name}可为您学习答疑解惑`, contact: instructor }] : []),
  ];
}

/** Whether the order has opened something. */
export const isActivated = ({ status, groupon }: OrderDetail) =>
  sameId(status, 3) && (!groupon || sameId(groupon.state, 1));

/** The ways into what an order has opened, by the tab to which they lead. */
export function waysIn({ course, free_course, has_testlib, major }: OpenedSeries) {
  const opened = course ?? free_course;
  return [
    ...(opened ? [{ tab: 'kc' as const, name: opened.course_name, button: '立即听课' }] : []),
    ...(isGranted(has_testlib)
      ? [{ tab: 'tk' as const, name: `${major?.major_name ?? ''}题库`, button: '立即刷题' }]
      : []),
  ];
}

/** "2027/1/5   15:04:05". The order server writes times with their zone, the gateway as the clock shows them. */
export function orderTime(time: string | number | null | undefined) {
  const hasZone = typeof time === 'string' && time.includes('T');
  return currencyDate(time, 3, hasZone).replace(/-0?/g, '/').replace(' ', '   ');
}

const inYuan = (price: Count | null | undefined, sign = '¥') => (filterDataisNull(price) ? sign + price : undefined);

const payments: Record<string, string> = { 1: '微信', 2: '支付宝' };

/** The order's own data, row by row. */
export function orderRows(order: OrderDetail) {
  const { order_no, create_time, end_time, pay_channel, real_total_price, express_price, discount_price } = order;
  return [
    { name: '订单编号', value: order_no },
    { name: '订单创建时间', value: orderTime(create_time) },
    { name: '完成付款时间', value: orderTime(end_time) },
    { name: '支付方式', value: payments[pay_channel ?? ''] },
    { name: '课程总价', value: inYuan(real_total_price), isPrice: true },
    { name: '运费', value: inYuan(express_price), isPrice: true },
    { name: '优惠券', value: inYuan(discount_price, '-¥'), isPrice: true },
  ];
}
