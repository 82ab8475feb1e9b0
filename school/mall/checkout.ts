/*
 * Takes a purchase from its price to the opened goods. prepared shows what an order would cost and
 * remembers the price; place checks everything again and puts the order at the head of the buyer's
 * list; pay marks it as paid, uses up its coupon and grants the goods. Group orders are granted by
 * fillGroups instead, once the group is complete. Prices and discounts are worked out here each
 * time, not taken from the request.
 */
import { type Asked, Refusal } from '../asked.ts';
import { type Account, ownerOf, type School } from '../school.ts';
import { expressPrice } from './addresses.ts';
import { type Buyer, buyerOf, orderNumber } from './buyers.ts';
import { couponFor, discountOf, findClass, stateOf } from './coupons.ts';
import { type Order, totalOf } from './orders.ts';
import { categoryOf, findSku, priceOf, type Sku } from './shelves.ts';
import { dearer, holds, isFullCourse, owned, teamOf } from './skus.ts';

const hour = 3_600_000;

export function skuAsked(asked: Asked) {
  const sku = findSku(asked.number('sku_id'));
  // The sku must belong to the goods it is asked for with, so a cheap sku cannot be combined with
  // other goods.
  if (!sku || sku.soldAs !== asked.number('goods_id')) throw new Refusal('商品已下架');
  if (sku.type.isClosed) throw new Refusal('该类型已停止销售');
  return sku;
}

type Way = Order['way'];

/** Free for who has gathered a team, else the campaign's price, or the full one outside of its groups and teams. */
export function costOf(school: School, buyer: Buyer, sku: Sku, way: Way) {
  const { campaign, price } = sku.subject;
  if (way !== 'team') {
    // Campaigns of type 4 and 5 give their price just to those who buy as a group or team. Other
    // campaigns hold for everybody, so priceOf applies without a way.
    const isFull = !way && (campaign?.type === 4 || campaign?.type === 5);
    return Number(dearer(school, isFull ? price : priceOf(sku.subject)));
  }
  const { share_user_count, share_target_count = 0, has_free_order } = teamOf(school, buyer, sku);
  // Checked before the size of the team, so that who already had the free order is told so.
  if (has_free_order) throw new Refusal('您已成功领取，请至我的订单查看');
  if (share_user_count < share_target_count) throw new Refusal('组队人数不足，暂不能领取');
  return 0;
}

/** The coupons that hold for an order, the best one first. */
export const couponsFor = (buyer: Buyer, sku: Sku, price: number) =>
  [...buyer.coupons]
    .flatMap(([id, held]) => {
      const coupon = findClass(id);
      // State 0 is a usable coupon. Anything else, or a discount of nothing, leaves it out of the
      // list.
      const off = coupon && stateOf(coupon, held) === 0 ? discountOf(coupon, sku, price) : 0;
      if (!coupon || off === 0) return [];
      return { ...couponFor(coupon, held), reduce_price: off.toFixed(2), max_reduce_price: coupon.off.toFixed(2) };
    })
    .sort((one, other) => Number(other.reduce_price) - Number(one.reduce_price));

/** An order as it is prepared, before it is placed. */
export function prepared(asked: Asked) {
  const { school, account } = asked;
  const buyer = buyerOf(school, account.user.id);
  const sku = skuAsked(asked);
  const { campaign } = sku.subject;
  const isOriginal = asked.number('is_original_price') === 1;
  // Types 4 and 5 lead to a group or team order. Other types, no campaign, or a wish for the
  // original price leave the way undefined.
  const way = isOriginal ? undefined : ({ 4: 'group', 5: 'team' } as Record<number, Way>)[campaign?.type ?? 0];
  const price = costOf(school, buyer, sku, way);
  // place compares with this price, so it has to be kept before the answer goes out.
  buyer.confirmed.set(sku.id, price);
  const coupons = couponsFor(buyer, sku, price);
  // The postage is an estimate for the default address; place works it out again for the address
  // chosen.
  const address = buyer.addresses.find(({ default_option }) => default_option === 1);
  return {
    name: sku.goods.name,
    category_name: sku.type.name,
    sku_name: sku.subject.name,
    after_discount_price: price.toFixed(2),
    need_express: !!sku.goods.parcel,
    express_price: expressPrice(sku.goods, address).toFixed(2),
    market_type: campaign?.type ?? 0,
    coupons,
    cur_coupon: coupons[0] ?? null,
    max_coupon: coupons[0]?.reduce_price ?? '',
    default_address: address ?? null,
  };
}

/** Takes an order; it counts once it is paid. */
export function place(asked: Asked, way: Way) {
  const { school, account } = asked;
  if (asked.number('userid') !== account.user.id) throw new Refusal('用户信息不符');
  // The token in the order must belong to the account that asks and still be valid, besides the
  // usual sign-in.
  const owner = ownerOf(school, asked.text('token'), 'access');
  if (owner?.account !== account || owner.expired) throw new Refusal('登录信息已更新，请重新提交订单');
  const buyer = buyerOf(school, account.user.id);
  const sku = skuAsked(asked);
  if (owned(school, buyer, sku, account) === 'whole') throw new Refusal('您已购买过该商品');
  const price = costOf(school, buyer, sku, way);
  // A price prepared at 480 that has since become 500 is refused. An order that was not prepared
  // passes, as there is nothing to compare.
  if ((buyer.confirmed.get(sku.id) ?? price) !== price) throw new Refusal('商品价格已变动，请重新确认订单');

  const { parcel } = sku.goods;
  const address = buyer.addresses.find(({ id }) => id === Number(asked.optional('address_id')));
  // Goods without a parcel need no address.
  if (parcel && !address) throw new Refusal('请选择收货地址');
  const code = asked.optional('coupon_number');
  // Looked up among the buyer's usable coupons for this price, so a code that is used, expired or
  // someone else's finds nothing and is refused below.
  const coupon = couponsFor(buyer, sku, price).find(({ coupon_code }) => coupon_code === code);
  if (code && !coupon) throw new Refusal('优惠券已失效，请重新选择');

  const time = Date.now();
  // The number comes from the count of orders: with three there, 101 to 103 are taken and the new
  // one ends in 104.
  const order: Order = {
    no: orderNumber(account.user.id, buyer.orders.length),
    user: account.user.id,
    sku: sku.id,
    source: 1,
    time,
    channel: asked.number('pay_channel'),
    way,
    ...(way === 'group' && { members: 1, closes: time + 24 * hour }),
    price,
    express: parcel ? expressPrice(sku.goods, address) : 0,
    discount: Number(coupon?.reduce_price ?? 0),
    coupon: coupon?.id,
    ...(parcel && { address, parcels: [0] }),
  };
  // The list is touched after the last check, so a refusal leaves no order behind. The newest
  // stands first, which placeFree relies on.
  buyer.orders.unshift(order);
  return order;
}

/** Opens what was bought. */
export function grant(account: Account, sku: Sku) {
  // Full courses open the major as a member, memberships of the question bank open its questions,
  // and all else opens the goods' soft entry.
  const { major, soft } = sku.goods;
  const [list, entry] = isFullCourse(sku)
    ? [account.vip, major]
    : categoryOf(sku.goods) === '题库会员'
      ? [account.banks, major]
      : [account.softs, soft];
  // Granting twice changes nothing, which lets fillGroups run again over the same orders.
  if (!list.includes(entry)) list.push(entry);
}

export function pay(school: School, order: Order) {
  // A payment may be reported more than once; the repeat must not count as another sale.
  if (order.paid) return;
  order.paid = Date.now();
  const held = buyerOf(school, order.user).coupons.get(order.coupon ?? 0);
  if (held) held.end = 'used';
  const account = school.accounts.find(({ user }) => user.id === order.user);
  const sku = findSku(order.sku);
  // The order stays paid and the coupon used even when there is no sku left to grant.
  if (!account || !sku) return;
  school.sales.unshift({ goods: sku.goods.id, user: order.user, time: order.paid });
  // Members of a group wait for fillGroups, which grants once the group is complete.
  if (order.way !== 'group') grant(account, sku);
}

const allOrders = (school: School) => [...school.buyers.values()].flatMap(({ orders }) => orders);

/** WeChat or Alipay tells what was paid; somewhere in it stands the order's number. */
export function notePayment(school: School, told: object) {
  const texts = Object.values(told).map(String);
  // Splits at underscores too, so "order_T10003101" yields the number. Whole pieces are compared,
  // so T10003101 is not found inside T100031012.
  const order = allOrders(school).find(({ no }) => texts.some((text) => text.split(/[^\w]|_/).includes(no)));
  if (order) pay(school, order);
}

/** Zero is paid by placing the order. */
export function placeFree(asked: Asked, way: Way) {
  const order = place(asked, way);
  if (totalOf(order) > 0) {
    // place has just put this order first and nothing runs in between, so shift removes exactly
    // that one. Its coupon is still unused, since pay was not called.
    buyerOf(asked.school, order.user).orders.shift();
    throw new Refusal('该订单需要付款');
  }
  pay(asked.school, order);
  return order;
}

/** A group that is complete opens what its members bought. */
export function fillGroups(school: School) {
  for (const order of allOrders(school)) {
    const account = school.accounts.find(({ user }) => user.id === order.user);
    const sku = findSku(order.sku);
    // Orders whose group is still incomplete do not hold yet and are left for a later call.
    if (order.way !== 'group' || !account || !sku || !holds(school, order)) continue;
    // The group is shown with its full number of members, as its campaign sets it.
    order.members = sku.subject.campaign?.friends;
    grant(account, sku);
  }
}

/** Groups that are still open close in so many minutes. */
export function closeGroups(school: School, minutes: number) {
  for (const order of allOrders(school)) {
    // Groups whose time has passed stay closed; the others all get the same new end, counted from
    // now.
    if (order.closes && order.closes > Date.now()) order.closes = Date.now() + minutes * 60_000;
  }
}
