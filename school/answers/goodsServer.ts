/*
 * Adds the delivery price and the service link to the answers about bought goods, which come from
 * another table.
 */
import { type Answers, Plain, Refusal } from '../asked.ts';
import { expressPrice } from '../mall/addresses.ts';
import { buyerOf } from '../mall/buyers.ts';
import { findGoodsOrSold } from '../mall/shelves.ts';
import { boughtGoods } from './goodsAppraisals.ts';

export const goodsServer: Answers = {
  ...boughtGoods,
  '/app/order/getExpressPrice': (asked) => {
    const goods = findGoodsOrSold(asked.number('goods_id'));
    const { addresses } = buyerOf(asked.school, asked.account.user.id);
    // The address is sought only among the student's own, so the number of somebody else's is
    // refused like an unknown one.
    const address = addresses.find(({ id }) => id === asked.number('address_id'));
    if (!goods || !address) throw new Refusal('没有这个地址');
    return expressPrice(goods, address);
  },
  '/goodsService': () => new Plain({ code: 200, newLink: '/pages/index/index/kefu' }),
};
