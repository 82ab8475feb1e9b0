/*
 * Works out how long a coupon holds, what state it is in, what it takes off a price and which ones
 * goods offer a student. Terms come from the promotions, a student's claims from buyer.coupons;
 * nothing is written back, so dates and states follow the clock. offerFor picks a promotion and
 * describes its coupons through offered, which relies on stateOf and spanOf. discountOf looks at
 * neither state nor dates, so a caller that cares has to ask stateOf.
 */
import { newcomer } from '../data/accounts.ts';
import { type CouponClass, type Promotion, promotions } from '../data/promotions.ts';
import { dayText, timeText } from '../times.ts';
import type { Buyer, HeldCoupon } from './buyers.ts';
import { isBook, type Sku } from './shelves.ts';

const day = 86_400_000;
const midnight = (days: number) => new Date(`${dayText(Date.now() + days * day)}T00:00:00`).getTime();

export const findClass = (id: number) => promotions.flatMap(({ classes }) => classes).find((one) => one.id === id);

/** From when until when a coupon holds that was claimed at a time; to the second, as the client is told. */
export function spanOf({ days, seconds, period }: CouponClass, time: number) {
  // Days count from today, not from the claim: [0, 2] runs from this midnight to 23:59:59 the day
  // after tomorrow, which is midnight(3) less a second.
  if (period) return { start: midnight(period[0]), end: midnight(period[1] + 1) - 1000 };
  const start = Math.floor(time / 1000) * 1000;
  // Seconds win over days, and with neither it is 3650 days. Claimed at 5400 ms for 60 seconds, it
  // holds from 5000 to 65000.
  return { start, end: start + (seconds ? seconds * 1000 : (days ?? 3650) * day) };
}

/** 0 to be used, 1 used, 2 run out, 3 withdrawn. */
export function stateOf(coupon: CouponClass, { time, end }: HeldCoupon) {
  if (end) return end === 'used' ? 1 : 3;
  return spanOf(coupon, time).end <= Date.now() ? 2 : 0;
}

const amounts = ({ type, off, from, rate }: CouponClass) => ({
  type,
  reduce_price: `${off}.00`,
  meet_price: from ? `${from}.00` : '0.00',
  rate: rate ?? 0,
});

/** A coupon that a student has. */
export function couponFor(coupon: CouponClass, held: HeldCoupon) {
  const { start, end } = spanOf(coupon, held.time);
  return {
    id: coupon.id,
    ...amounts(coupon),
    coupon_code: `TVL${coupon.id}`,
    coupon_title: coupon.title,
    introduce: coupon.about,
    receive_time: coupon.isUnclear ? null : timeText(start),
    expire_time: coupon.isUnclear ? null : timeText(end),
    coupon_status: stateOf(coupon, held),
  };
}

/** A coupon that can be claimed: 0 not yet, 1 claimed, 2 over. */
function offered(buyer: Buyer, promotion: Promotion, coupon: CouponClass) {
  const held = buyer.coupons.get(coupon.id);
  // An unclaimed coupon is judged as if claimed now, so a period of [-5, -1] is over while a term
  // of seven days is not.
  const isOver = held ? stateOf(coupon, held) > 0 : spanOf(coupon, Date.now()).end < Date.now();
  const { start, end } = spanOf(coupon, Date.now());
  return {
    id: coupon.id,
    promotion_id: promotion.id,
    received: isOver ? 2 : held ? 1 : 0,
    ...amounts(coupon),
    title: coupon.title,
    limited_days: coupon.period || coupon.seconds ? null : (coupon.days ?? ''),
    fixed_limited_start: timeText(start),
    fixed_limited_end: timeText(end),
    rel_goods: coupon.skus ? 1 : 0,
    rel_skus: coupon.skus?.join(',') ?? '',
    coupons: held ? [couponFor(coupon, held)] : [],
  };
}

/** What a coupon takes off a price; nothing where it doesn't hold. */
export function discountOf(coupon: CouponClass, sku: Sku, price: number) {
  const { covers, skus, from = 0, type, rate = 1, off } = coupon;
  // Matched by identity: a copied coupon would find no promotion and, without covers, take nothing
  // off.
  const promotion = promotions.find(({ classes }) => classes.includes(coupon));
  const isFor = covers ? covers === (isBook(sku.goods) ? 'books' : 'courses') : promotion?.goods.includes(sku.goods.id);
  if (!isFor || price < Math.max(from, 0.01) || (skus && !skus.includes(sku.id))) return 0;
  // For type 3 the rate is the share still paid: 200 at 0.8 gives 40 off, cut to 30 if off is 30.
  // Otherwise the price is the cap, so it can't fall below zero.
  return type === 3 ? Math.min(off, Math.round(price * (1 - rate) * 100) / 100) : Math.min(off, price);
}

/** What the page of goods offers a student. */
export function offerFor(student: number, buyer: Buyer, goods: number) {
  const isFor = (promotion: Promotion) => {
    if (promotion.for === 'newcomer') return student === newcomer;
    return promotion.for !== 'owner' || promotion.classes.some(({ id }) => buyer.coupons.has(id));
  };
  // The first match wins, so the order of promotions decides.
  const promotion = promotions.find((one) => one.goods.includes(goods) && isFor(one));
  if (!promotion) return { show_style: '1', coupon_classes: [] };
  const { popup, classes } = promotion;
  return {
    show_style: popup ? '2' : '1',
    ...(popup && {
      get_before_img: `/files/adverts/${popup.picture}.png`,
      get_after_img: `/files/adverts/${popup.picture}-claimed.png`,
      fixed_img: '/files/adverts/coupon-button.png',
      popup_time: popup.after,
    }),
    coupon_classes: classes.map((coupon) => offered(buyer, promotion, coupon)),
  };
}
