/*
 * Lists the goods a student has bought, tells whether he may still appraise one, and stores the
 * appraisal. Every handler starts from buyerAsked, then matches orders to goods through idOf.
 * Appraisals are kept with the buyer, so the one pushed by addgoodsappraise is what isexitappraise
 * finds afterwards.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { boughtBy, idOf, isActivated } from '../mall/bought.ts';
import { buyerOf } from '../mall/buyers.ts';
import { findGoods, isBook } from '../mall/shelves.ts';
import { holdsContacts } from '../messages/checks.ts';
import { timeText } from '../times.ts';

const year = 365 * 86_400_000;

function buyerAsked(asked: Asked) {
  const { id } = asked.account.user;
  // The number sent must be that of the signed-in account, so one student can't read or write as
  // another.
  if (asked.number('user_id') !== id) throw new Refusal('用户信息不符');
  return buyerOf(asked.school, id);
}

/** The goods server's part: what a student has bought, and whether he may still say what he thinks of it. */
export const boughtGoods: Answers = {
  '/app/goods/getmygoods': (asked) =>
    boughtBy(asked.school, buyerAsked(asked)).map((order) => {
      const id = idOf(order);
      // The year runs from payment, or from the time of the order where no payment time is stored.
      return {
        id,
        name: findGoods(id)?.name ?? order.name,
        expire_time: timeText((order.paid ?? order.time) + year),
        platform: id % 2 === 1 ? '1,2' : '1',
      };
    }),
  '/app/goods/isexitappraise': (asked) => {
    const buyer = buyerAsked(asked);
    const id = asked.number('goods_id');
    const order = boughtBy(asked.school, buyer).find((bought) => idOf(bought) === id);
    // This comes before the goods are looked up, so an order that isn't activated answers -3 even
    // if its goods can't be found. -2 covers both goods not bought and goods not found.
    if (order && !isActivated(order)) return { code: -3 };
    const goods = findGoods(id);
    if (!order || !goods) return { code: -2 };
    const written = buyer.appraisals.find((appraisal) => appraisal.goods === id);
    // The code is 2 until `answersAfter` has passed since writing, then 1: written at 1000 with a
    // wait of 500, it changes at 1500.
    if (written) return { code: written.time + asked.school.answersAfter > Date.now() ? 2 : 1 };
    return { code: isBook(goods) ? -1 : 0 };
  },
};

/** The gateway's part: a student says it. */
export const goodsAppraising: Answers = {
  '/newpay/app/goods/addgoodsappraise': (asked) => {
    const buyer = buyerAsked(asked);
    const goods = asked.number('goods_id');
    const text = asked.text('content');
    // From here on refusals are returned as code 1 with a message, not thrown, and nothing is
    // stored until all three checks have passed.
    if (!boughtBy(asked.school, buyer).some((order) => idOf(order) === goods)) {
      return { code: 1, msg: '购买后才能评价该商品' };
    }
    if (buyer.appraisals.some((appraisal) => appraisal.goods === goods)) return { code: 1, msg: '您已评价过该商品' };
    if (holdsContacts(text)) return { code: 1, msg: '评价中含有联系方式，请修改后再提交' };
    const pictures = asked.optional('image_url').split(',').filter(Boolean);
    buyer.appraisals.push({ goods, score: asked.number('score'), text, pictures, time: Date.now() });
    return { code: 0 };
  },
};
