import type { Shape } from '../../core/requests/shape';
import type { Count, Flag, Id } from '../records';

/** What a coupon is worth; for a discount, `rate` is a fraction. */
export interface CouponValue {
  /** 1 (also where it is left out) from any amount on, 2 from `meet_price` on, 3 a discount of at most `reduce_price`. */
  type?: Count | null;
  reduce_price?: Count | null;
  meet_price?: Count | null;
  rate?: Count | null;
}

/** A kind of coupon that a promotion offers. */
export interface CouponClass extends CouponValue {
  id: Id;
  promotion_id: Id;
  title?: string;
  /** 0 not claimed yet, 1 claimed, 2 no longer to be had. */
  received?: Count | null;
  /** Days from claiming on; else the fixed period holds. */
  limited_days?: Count | null;
  fixed_limited_start?: string | null;
  fixed_limited_end?: string | null;
  /** Whether it is only for some skus, and their ids, joined by ",". */
  rel_goods?: Flag;
  rel_skus: string;
  /** The student's own coupons of this kind. */
  coupons: { expire_time: string }[];
}

export const couponClass: Shape<CouponClass> = { rel_skus: '', coupons: [{ expire_time: '' }] };

export interface CouponOffer {
  coupon_classes: CouponClass[];
  /** "2": a picture over the page offers the first kind, `popup_time` seconds after the goods have loaded. */
  show_style?: string | number | null;
  popup_time?: Count | null;
  get_before_img?: string | null;
  /** Of the strip after claiming. */
  get_after_img?: string | null;
  /** Of the button that brings the picture back. */
  fixed_img?: string | null;
}

export const couponOffer: Shape<CouponOffer> = { coupon_classes: [couponClass] };

/** A coupon of the student. */
export interface UserCoupon extends CouponValue {
  id: Id;
  coupon_title?: string;
  introduce?: string;
  receive_time?: string | null;
  expire_time?: string | null;
  /** 0 unused, 1 used, 2 and 3 no longer valid. */
  coupon_status?: Count | null;
}
