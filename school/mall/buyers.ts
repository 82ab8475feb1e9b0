/*
 * Builds and keeps the state of each buyer in the mall: orders, coupons, addresses, friends and
 * appraisals. buyerOf is the way in; it opens a buyer from the prepared data on first use and
 * stores him in the school, so later changes to his orders or coupons last. Times in the prepared
 * data are given as an age and become real times when the buyer is opened.
 */
import { earlierStudent } from '../data/accounts.ts';
import { addresses } from '../data/addresses.ts';
import { type EarlierOrder, earlierOrders } from '../data/earlierOrders.ts';
import { earlierCoupons } from '../data/promotions.ts';
import type { School } from '../school.ts';
import { type Address, expressPrice } from './addresses.ts';
import type { Order } from './orders.ts';
import { findSku, priceOf } from './shelves.ts';

export interface HeldCoupon {
  /** When it was claimed. */
  time: number;
  /**
   * While this is missing, the coupon has neither been used nor withdrawn, though it may have run
   * out.
   */
  end?: 'used' | 'withdrawn';
}

export interface GoodsAppraisal {
  goods: number;
  score: number;
  text: string;
  pictures: string[];
  time: number;
}

const hour = 3_600_000;

/** What students have only a part of, by sku. */
const parts: Record<number, number[]> = { 10005: [60322] };

/** How many friends have joined a student's teams; the others have nobody yet. */
const friends: Record<number, number> = { 10003: 2, 10005: 5 };

/**
 * User 10003 at place 0 gets T10003101. All after the T must be digits, since idOf reads it as a
 * number for goods that are no longer sold.
 */
export const orderNumber = (user: number, place: number) => `T${user}${101 + place}`;

function toOrder(user: number, earlier: EarlierOrder, place: number): Order {
  // A number here is a sku to look up, a string the name of something no longer sold.
  const { sku: what, days, isGateway, isUnpaid, hours, ...rest } = earlier;
  const sku = typeof what === 'number' ? findSku(what) : undefined;
  // Each place lies 24 minutes further back, so orders of the same day have distinct times, newest
  // first.
  const time = Date.now() - days * 24 * hour - (place + 1) * 0.4 * hour;
  const [address] = addresses[user] ?? [];
  // Team orders and gifts cost nothing, whatever their sku costs.
  const isFree = rest.way === 'team' || rest.isGift;
  return {
    no: orderNumber(user, place),
    user,
    sku: sku?.id ?? 0,
    ...(typeof what === 'string' && { name: what }),
    source: isGateway ? 2 : 1,
    time,
    ...(!isUnpaid && { paid: time + 40_000 }),
    channel: 1 + (place % 2),
    ...(hours !== undefined && { closes: Date.now() + hours * hour }),
    price: isFree ? 0 : Number(sku ? priceOf(sku.subject) : 480),
    express: sku ? expressPrice(sku.goods, address) : 0,
    discount: 0,
    ...(sku?.goods.parcel && { address }),
    ...rest,
  };
}

/** What a student has ordered and claimed. */
export function openBuyer(id: number) {
  const coupons = id === earlierStudent ? earlierCoupons : [];
  return {
    coupons: new Map<number, HeldCoupon>(
      coupons.map(([coupon, days, end]) => [coupon, { time: Date.now() - days * 24 * hour, end }]),
    ),
    /** The newest first. */
    orders: (earlierOrders()[id] ?? []).map((order, place) => toOrder(id, order, place)),
    parts: parts[id] ?? [],
    addresses: (addresses[id] ?? []).map((address) => ({ ...address })),
    /** The single address beside the book. */
    single: undefined as Partial<Address> | undefined,
    friends: friends[id] ?? 0,
    /** What he wrote about goods. */
    appraisals: (id === earlierStudent
      ? [
          {
            goods: 601,
            score: 5,
            text: '三科一起学，进度安排得很合理。',
            pictures: [],
            time: Date.now() - 40 * 24 * hour,
          },
        ]
      : []) as GoodsAppraisal[],
    /** The price that an order was last prepared with, by sku. */
    confirmed: new Map<number, number>(),
  };
}

/**
 * Derived from openBuyer, so a field added there is part of the type at once.
 */
export type Buyer = ReturnType<typeof openBuyer>;

/**
 * Returns the same object on each call, and callers change it in place. Buyers nobody has asked
 * for are not in the map, so walks over school.buyers miss them.
 */
export function buyerOf(school: School, id: number) {
  const buyer = school.buyers.get(id) ?? openBuyer(id);
  school.buyers.set(id, buyer);
  return buyer;
}
