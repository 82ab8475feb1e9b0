import { succeeded } from '../../../../core/requests/succeeded';
import type { Reply } from '../../../../core/requests/types';
import { local } from '../../../../core/storage';
import { dispatch, getState } from '../../../../core/store';
import type { PopupAdvert } from '../../../../services/adverts';
import { getJoinPromotion } from '../../../../services/coupons';
import type { Id } from '../../../../services/records';

/** `value` joins the goods' and the promotion's id by "_". */
export type Coupon = PopupAdvert;

export interface CouponOffer {
  coupon: Coupon;
  goodsId: string;
  /** The student has closed it before. */
  wasClosed: boolean;
}

const couponType = 13;
const nothing = { ret: 200, data: undefined };

const keyOf = ({ id }: Coupon, userId: Id | undefined) => `receiveCouponLocal${userId}${id}`;

/** Asks for the coupon that waits for the student, unless he has taken part. */
export async function loadCoupon(): Promise<Reply<CouponOffer | undefined>> {
  const userId = getState().app.user.id ?? '';
  const reply = await dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 69 } });
  if (!reply) return;
  const coupon = reply.data?.pop;
  const [goodsId = '', promotionId] = String(coupon?.value ?? '').split('_');
  if (!coupon || !promotionId || Number(coupon.type) !== couponType) return nothing;
  const joined = await getJoinPromotion({ userId, promotionId });
  if (!succeeded(joined) || Number(joined?.data?.code) === 1) return nothing;
  const wasClosed = await local.get(keyOf(coupon, userId)).catch(console.log);
  return { ret: 200, data: { coupon, goodsId, wasClosed: !!wasClosed } };
}

export const noteClosed = (coupon: Coupon) => local.set(keyOf(coupon, getState().app.user.id), '1').catch(console.log);
