/*
 * Turns stored orders into the records a student sees, short ones in a list and a full one on the
 * order's own page. listed and detailed both put together statusOf, snapshot and afterSale, so the
 * two views agree on what an order is and allows. Goods are looked up by sku on each call, with
 * fallbacks for those no longer sold. Nothing is changed here, yet a status can move by itself,
 * because a group's state depends on the clock and on the school's friends.
 */
import { contacts } from '../data/goodsTexts.ts';
import { findMajor } from '../data/majors.ts';
import { materials } from '../data/materials.ts';
import type { School } from '../school.ts';
import { timeText } from '../times.ts';
import { groupOf } from './groups.ts';
import { type Order, totalOf } from './orders.ts';
import { categoryOf, findSku, isBook } from './shelves.ts';
import { isFullCourse } from './skus.ts';

const day = 86_400_000;
/** After an exam season a course may be studied again. */
const season = 300 * day;
const printed = 3;

/** Its materials are mailed when the student asks for them. */
export const hasMaterials = ({ sku }: Order) => {
  const found = findSku(sku);
  // A parcel alone isn't enough: the goods must also be a full course, and an unknown sku counts
  // as having none.
  return !!found && isFullCourse(found) && !!found.goods.parcel;
};

/**
 * Material ids that are in no mailing yet: with materials 1 to 4 and mailings of [1, 2] and [3],
 * only 4 is left. Keys are strings, so without Number none would match the groups. Whether the
 * order is entitled to materials is for hasMaterials to say.
 */
export const unsent = ({ mailed = [] }: Order) =>
  Object.keys(materials)
    .map(Number)
    .filter((id) => !mailed.some(({ groups }) => groups.includes(id)));

function isPrinted({ sku }: Order) {
  const found = findSku(sku);
  return !!found && isBook(found.goods);
}

/** 1 created, 2 paid, 3 opened, 4 paid for printed goods, else not opened, 6 refunded. */
function statusOf(school: School, order: Order) {
  // The order of these tests matters: a refunded order keeps its paid time, so the refund has to
  // be seen before the later states. A refund at another stage than 3 leaves the status as it was.
  if (!order.paid) return 1;
  if (order.refund?.status === 3) return 6;
  // A group order stays at 2 while its group is open, and also when it has failed.
  if (order.isWaiting || (order.way === 'group' && groupOf(school, order).state !== 1)) return 2;
  return order.isStuck || isPrinted(order) ? 4 : 3;
}

function snapshot(order: Order) {
  const sku = findSku(order.sku);
  return {
    snap_name: sku?.goods.name ?? order.name ?? '',
    snap_title: sku ? (sku.goods.about ?? '名师直播，配套题库与讲义') : '已下架的课程',
    snap_items: sku ? JSON.stringify({ category_name: sku.type.name, name: sku.subject.name }) : '',
  };
}

/** What the student may do with an order, and how far that is. */
function afterSale(school: School, order: Order) {
  // The waybill is made from the order number without its first character, so A1024 gives
  // SF102488. The order is spread last, so a waybill of its own would win.
  const { refund, parcels, waybill } = { waybill: `SF${order.no.slice(1)}88`, ...order };
  const isOpen = statusOf(school, order) === 3;
  const isMailed = hasMaterials(order);
  // The waybill is absent without parcels and null while they are all at stage 0; with [0, 2] it
  // is shown. An application to study again keeps that entry visible; otherwise the order must be
  // open and over 300 days old. A keepsOn reason leaves suspension visible but not allowed.
  return {
    ...(refund && { refund_status: refund.status }),
    refund_show: order.paid && totalOf(order) > 0 && order.way !== 'group' ? 1 : 0,
    need_logistics: parcels || isMailed ? 1 : 0,
    hand_send: isMailed ? 1 : 0,
    ...(parcels && { waybillNo: parcels.some((stages) => stages > 0) ? waybill : null }),
    is_presale: order.isPresale ? '1' : '0',
    show_rebuild: order.rebuild || (isOpen && Date.now() - order.time > season) ? 1 : 0,
    rebuild_apply: order.rebuild ?? null,
    invoicing: order.paid && totalOf(order) > 0 ? 1 : 0,
    invoice: order.invoice ? { status: order.invoice.status } : null,
    show_suspend: isOpen && !order.isGift ? 1 : 0,
    allow_suspend: order.keepsOn ? '0' : '1',
    suspend_msg: order.keepsOn ?? '',
    suspend_status: order.suspension?.status ?? null,
    suspend_apply: order.suspension ?? null,
  };
}

/** An order in the list. */
export const listed = (school: School, order: Order) => ({
  order_no: order.no,
  source: `${order.source}`,
  status: statusOf(school, order),
  class_id: isPrinted(order) ? printed : 1,
  ...snapshot(order),
  is_free: order.isGift ? 1 : 0,
  ...(order.way === 'group' && { groupon_state: groupOf(school, order).state }),
  goods_id: order.paid ? (findSku(order.sku)?.goods.id ?? null) : null,
  ...afterSale(school, order),
});

/** The way into what was bought. */
function opened(order: Order) {
  const sku = findSku(order.sku);
  // Goods no longer sold still need a major and a soft id for the fields below, so fixed ones
  // stand in.
  const { goods } = sku ?? { goods: { major: 3, soft: 300, name: order.name ?? '' } };
  const major = findMajor(goods.major);
  const isBank = !!sku && categoryOf(sku.goods) === '题库会员';
  // Access is dated 365 days from payment. The key depends on the price before discount: a course
  // at 100 with 100 off is still under course, and only a price of 0 gives free_course. A question
  // bank gets neither.
  return {
    major_id: goods.major,
    subject: major?.subjects.map(({ id, name }) => ({ id, subject_name: name })) ?? [],
    soft_id: goods.soft,
    expire_time: timeText((order.paid ?? order.time) + 365 * day),
    ...(!isBank && { [order.price > 0 ? 'course' : 'free_course']: { course_name: goods.name } }),
    has_testlib: isBank || (!!sku && isFullCourse(sku)),
    major: { major_name: major?.name },
  };
}

/** An order's own page. The order server writes times with their zone, the gateway as the clock shows them. */
export function detailed(school: School, order: Order) {
  // An unpaid order has no paid time, so its end_time is an empty string.
  const written = (time?: number) =>
    time === undefined ? '' : order.source === 1 ? new Date(time).toISOString() : timeText(time);
  // Memberships and goods no longer sold count as courses here too, since only books are printed.
  const course = !isPrinted(order);
  return {
    order_no: order.no,
    status: statusOf(school, order),
    ac_type: order.way === 'group' ? 1 : 0,
    ...(order.way === 'group' && { groupon: groupOf(school, order) }),
    ...snapshot(order),
    ...afterSale(school, order),
    create_time: written(order.time),
    end_time: written(order.paid),
    pay_channel: order.channel,
    real_total_price: order.price.toFixed(2),
    express_price: order.express.toFixed(2),
    discount_price: order.discount.toFixed(2),
    total_price: totalOf(order).toFixed(2),
    cs: { id: 901, ...contacts.account },
    ...(course && {
      butler: { id: 902, ...contacts.service },
      instructor: { id: 903, ...contacts.group, class_id: 1 },
    }),
    rs: { major_id: findSku(order.sku)?.goods.major ?? 3 },
    ...(order.paid && course && { series_info: opened(order) }),
  };
}
