/*
 * Hands out the coupons of promotions and lists what a buyer holds. Promotions and their classes
 * are data; claims are kept per buyer in a map from a class's id to the time of claiming, and only
 * claim writes to it here. The other answers join the two when asked.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { lessonInRoom } from '../courses/lessons.ts';
import { publicLessonInRoom } from '../courses/publicLessons.ts';
import { promotions } from '../data/promotions.ts';
import { roomCoupons } from '../data/roomCoupons.ts';
import { buyerOf } from '../mall/buyers.ts';
import { couponFor, findClass, offerFor, spanOf } from '../mall/coupons.ts';

const buyerAsked = (asked: Asked) => buyerOf(asked.school, asked.account.user.id);

/**
 * Only an unknown coupon throws; other failures come back as a code with a message. Having claimed
 * it already is checked first, so a holder gets 205 even after the coupon is gone or has expired.
 */
function claim(asked: Asked) {
  const promotion = promotions.find(({ id }) => id === asked.number('promotion_id'));
  // The class is sought within the promotion asked for, so a class of another promotion is
  // refused.
  const coupon = promotion?.classes.find(({ id }) => id === asked.number('coupon_class'));
  if (!coupon) throw new Refusal('活动已结束');
  const { coupons } = buyerAsked(asked);
  if (coupons.has(coupon.id)) return { code: 205, msg: '您已经领取过了' };
  if (coupon.isGone) return { code: 400, msg: '优惠券已经领完了' };
  // The span is worked out as if the coupon were claimed now.
  if (spanOf(coupon, Date.now()).end < Date.now()) return { code: 400, msg: '优惠券已过期' };
  coupons.set(coupon.id, { time: Date.now() });
  return { code: 200, msg: '领取成功' };
}

export const coupons: Answers = {
  '/newpay/appSafe/coupons/getPromotionCoupons': (asked) =>
    offerFor(asked.account.user.id, buyerAsked(asked), asked.number('goods_id')),
  '/newpay/appSafe/coupons/receiveCoupon': claim,
  '/newpay/appSafe/coupons/getUserCoupons': (asked) =>
    [...buyerAsked(asked).coupons]
      .sort(([, one], [, other]) => other.time - one.time)
      .flatMap(([id, held]) => {
        // A held coupon whose class can't be found is left out of the list.
        const coupon = findClass(id);
        return coupon ? [couponFor(coupon, held)] : [];
      }),
  '/newpay/appSafe/coupons/joinPromotion': (asked) => {
    const { coupons } = buyerOf(asked.school, asked.number('user_id'));
    const promotion = promotions.find(({ id }) => id === asked.number('promotion_id'));
    // Holding one class of the promotion is enough; an unknown promotion gives 0.
    return { code: promotion?.classes.some(({ id }) => coupons.has(id)) ? 1 : 0 };
  },
  '/newpay/appSafe/coupons/getPromotionByRoomId': (asked) => {
    const room = asked.number('classroom_id');
    if (!lessonInRoom(room) && !publicLessonInRoom(room)) throw new Refusal('没有这间直播间');
    // The room is only checked to exist; each room gets the same list. An entry without a
    // promotion keeps its images but has no coupon, while promotion 7 would give a coupon with id
    // 70.
    return {
      data: roomCoupons.map(({ id, promotion, goods }) => ({
        id,
        coupon: promotion ? [{ id: promotion * 10, promotion_id: promotion, secGoods: goods }] : [],
        get_before_img: '/files/adverts/room-coupon.png',
        get_after_img: '/files/adverts/room-coupon-claimed.png',
        fixed_img: '/files/adverts/room-coupon-icon.png',
      })),
    };
  },
};
