import type { Account, School } from '../school.ts';
import { dayText } from '../times.ts';
import { type Buyer, buyerOf } from './buyers.ts';
import { groupOf, joined, membersOf } from './groups.ts';
import type { Order } from './orders.ts';
import { priceOf, type Sku } from './shelves.ts';

const day = 86_400_000;

/** Who is a VIP of a major has its full course. */
export const isFullCourse = ({ goods }: Sku) => `${goods.soft}` === `${goods.major}01`;

/** Paid for, and neither given back nor waiting for a group. */
export const holds = (school: School, order: Order) =>
  !!order.paid && order.refund?.status !== 3 && (order.way !== 'group' || groupOf(school, order).state === 1);

/** Nothing, a part, or all of what is sold under this name. */
export function owned(school: School, buyer: Buyer, sku: Sku, account?: Account) {
  if (isFullCourse(sku) && account?.vip.includes(sku.goods.major)) return 'whole';
  const isBought = buyer.orders.some((order) => order.sku === sku.id && order.way !== 'team' && holds(school, order));
  return isBought ? 'whole' : buyer.parts.includes(sku.id) ? 'part' : undefined;
}

/** 2: for sale. */
const status = { whole: 1, part: 3 };

export function teamOf(school: School, buyer: Buyer, sku: Sku) {
  const target = sku.subject.campaign?.friends;
  const count = joined(school, buyer.friends, target);
  return {
    share_target_count: target,
    share_user_count: count,
    share_active_info: membersOf(count),
    guide: `《${sku.goods.name}》第一章与配套讲义`,
    has_free_order: buyer.orders.some((order) => order.sku === sku.id && order.way === 'team' && order.paid) ? 1 : 0,
  };
}

/** Prices rise when the school is told so. */
export const dearer = ({ surcharge }: School, price: string | number) =>
  surcharge && Number(price) > 0 ? Number(price) + surcharge : price;

/** What can be bought, as one student sees it. */
export function skuFor(school: School, sku: Sku, account?: Account) {
  const buyer = buyerOf(school, account?.user.id ?? 0);
  const { price, campaign, name } = sku.subject;
  const has = owned(school, buyer, sku, account);
  return {
    id: sku.id,
    goods_id: sku.soldAs,
    name,
    price: dearer(school, price),
    after_discount_price: dearer(school, priceOf(sku.subject)),
    is_market: !!campaign,
    ...(campaign && { market_type: campaign.type }),
    ...(campaign?.ends && { end_date: `${dayText(Date.now() + campaign.ends * day)} 23:59:59` }),
    ...(campaign?.places && { total: campaign.places[0], saled: campaign.places[1] }),
    ...(campaign?.type === 5 && teamOf(school, buyer, sku)),
    has_order: has ? 1 : 0,
    sku_status: has ? status[has] : 2,
  };
}

/** The group of these goods that still waits for friends. */
export const openGroup = (school: School, goods: Sku['goods'], buyer: Buyer) =>
  buyer.orders
    .filter(({ way, paid }) => way === 'group' && paid)
    .map((order) => groupOf(school, order))
    .find(({ state, goods_id }) => state === 0 && goods_id === goods.id);
