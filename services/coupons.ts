import { answerRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Count, Flag, Id, Outcome } from './records';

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

export const getUserCoupons = get(answerRequest, '/newpay/appSafe/coupons/getUserCoupons?platform={platform}').gives<
  UserCoupon[]
>([{}]);
export const getPromotionCoupons = post<'channel' | 'crowd' | 'major_id' | 'position_id' | 'goods_id' | 'platform'>(
  answerRequest,
  '/newpay/appSafe/coupons/getPromotionCoupons',
).gives<CouponOffer>(couponOffer);
/** `coupon_class` is the id of the class; code 200: received, 205: had been before. */
export const getReceiveCoupon = post<'promotion_id' | 'coupon_class'>(
  answerRequest,
  '/newpay/appSafe/coupons/receiveCoupon',
).gives<Outcome>({});
/** Code 1: the user has taken part. */
export const getJoinPromotion = get(
  answerRequest,
  '/newpay/appSafe/coupons/joinPromotion?user_id={userId}&promotion_id={promotionId}',
).gives<Outcome>({});

export interface LiveCoupon {
  id: Id;
  promotion_id: Id;
  /** What it is for; `platform` joins the phones on which that is sold by ",". */
  secGoods: { id: Id; platform: string }[];
}

export const liveCoupon: Shape<LiveCoupon> = { secGoods: [{}] };

/** A coupon that a live room offers, with its pictures: before and after it was received, and small. */
export interface LiveCouponCampaign {
  id: Id;
  /** Only the first counts. */
  coupon: LiveCoupon[];
  get_before_img: string;
  get_after_img: string;
  fixed_img: string;
}

export const liveCouponCampaign: Shape<LiveCouponCampaign> = { coupon: [liveCoupon] };

/** The campaigns stand in an inner `data`. */
export const getPromotionByRoomId = get(
  answerRequest,
  '/newpay/appSafe/coupons/getPromotionByRoomId?classroom_id={classroomId}',
).gives<{ data: LiveCouponCampaign[] }>({ data: [liveCouponCampaign] });
