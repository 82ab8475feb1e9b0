import { type Answers, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { coupon } from '../data/courseAdverts.ts';

const promotion = Number(coupon.value.split('_')[1]);

export const coupons: Answers = {
  '/newpay/appSafe/coupons/joinPromotion': (asked) => ({
    code: learningOf(asked, 'user_id').promotions.has(asked.number('promotion_id')) ? 1 : 0,
  }),
  '/newpay/appSafe/coupons/receiveCoupon': (asked) => {
    if (asked.number('promotion_id') !== promotion) throw new Refusal('活动已结束');
    const { promotions } = learningOf(asked);
    if (promotions.has(promotion)) return { code: 205, msg: '您已经领取过了' };
    promotions.add(promotion);
    return { code: 200, msg: '领取成功' };
  },
};
