/*
 * Lists and details the signed-in user's orders and lets their delivery address be read or
 * changed, with `orderAsked` for the lookup and `listed` and `detailed` for the shape.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { buyerOf } from '../mall/buyers.ts';
import { prepared } from '../mall/checkout.ts';
import { detailed, listed } from '../mall/orderRecords.ts';
import { addressSent } from './addresses.ts';
import { orderAsked } from './orderServer.ts';

/** Those of whose token came along. */
function ownOrders(asked: Asked) {
  // `user_id` is only compared with the sign-in; it never picks whose orders are listed.
  if (asked.number('user_id') !== asked.account.user.id) throw new Refusal('用户信息不符');
  return buyerOf(asked.school, asked.account.user.id).orders;
}

/** The gateway's part of orders: before they are placed, and the list of both servers' orders. */
export const orders: Answers = {
  '/newpay/appSafe/order/confirm': prepared,
  '/newpay/appSafe/order/orders': (asked) => ownOrders(asked).map((order) => listed(asked.school, order)),
  '/newpay/appSafe/order/order': (asked) => detailed(asked.school, orderAsked(asked)),
  '/newpay/appSafe/order/getOrderAddress': (asked) => ({ data: orderAsked(asked).address ?? null }),
  '/newpay/appSafe/order/saveOrderAddress': (asked) => {
    const order = orderAsked(asked);
    // One parcel with a stage above 0 locks the address. Without parcels, or with all of them at
    // 0, it can still change.
    if (order.parcels?.some((stages) => stages > 0)) throw new Refusal('商品已发货，不能修改地址');
    // Later spreads win, so the zeros are only defaults and sent fields replace stored ones.
    order.address = { id: 0, default_option: 0, ...order.address, ...addressSent(asked) };
    return 1;
  },
};
