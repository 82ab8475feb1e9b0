import { type Answers, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { lessonInRoom } from '../courses/lessons.ts';
import { publicLessonInRoom } from '../courses/publicLessons.ts';
import { coupon } from '../data/courseAdverts.ts';
import { roomCoupons } from '../data/roomCoupons.ts';

const newcomers = Number(coupon.value.split('_')[1]);

export const coupons: Answers = {
  '/newpay/appSafe/coupons/joinPromotion': (asked) => ({
    code: learningOf(asked, 'user_id').promotions.has(asked.number('promotion_id')) ? 1 : 0,
  }),
  '/newpay/appSafe/coupons/receiveCoupon': (asked) => {
    const promotion = asked.number('promotion_id');
    const inRooms = roomCoupons.find((offer) => offer.promotion === promotion);
    if (promotion !== newcomers && !inRooms) throw new Refusal('活动已结束');
    if (inRooms?.isGone) return { code: 400, msg: '优惠券已经领完了' };
    const { promotions } = learningOf(asked);
    if (promotions.has(promotion)) return { code: 205, msg: '您已经领取过了' };
    promotions.add(promotion);
    return { code: 200, msg: '领取成功' };
  },
  '/newpay/appSafe/coupons/getPromotionByRoomId': (asked) => {
    const room = asked.number('classroom_id');
    if (!lessonInRoom(room) && !publicLessonInRoom(room)) throw new Refusal('没有这间直播间');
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
