import { earlierStudent } from '../data/accounts.ts';
import { bought, claimed, friends, groups } from '../data/buyers.ts';
import { earlierCoupons } from '../data/promotions.ts';
import type { School } from '../school.ts';

export interface HeldCoupon {
  /** When it was claimed. */
  time: number;
  end?: 'used' | 'withdrawn';
}

const hour = 3_600_000;

/** What a student has bought and claimed. */
export function openBuyer(id: number) {
  const coupons = id === earlierStudent ? earlierCoupons : [];
  return {
    coupons: new Map<number, HeldCoupon>(
      coupons.map(([coupon, days, end]) => [coupon, { time: Date.now() - days * 24 * hour, end }]),
    ),
    /** By sku. */
    bought: new Map<number, 'whole' | 'part'>((bought[id] ?? []).map(([sku, how]) => [sku, how ?? 'whole'])),
    claimed: new Set(claimed[id] ?? []),
    friends: friends[id] ?? 0,
    groups: (groups[id] ?? []).map(({ hours, ...group }) => ({ ...group, closes: Date.now() + hours * hour })),
  };
}

export type Buyer = ReturnType<typeof openBuyer>;

export function buyerOf(school: School, id: number) {
  const buyer = school.buyers.get(id) ?? openBuyer(id);
  school.buyers.set(id, buyer);
  return buyer;
}
