/*
 * Answers order requests with refusals sent as data: `bare` turns a Refusal into a plain body with
 * its code and message, and `coded` adds a 200 to the bodies of requests that place an order.
 * Those requests go through checkout and, where there is something to pay, through `payment`. The
 * others look up an existing order with `orderAsked`, which the gateway's order and parcel answers
 * use as well.
 */
import { type Answer, type Answers, type Asked, Plain, Refusal } from '../asked.ts';
import { buyerOf } from '../mall/buyers.ts';
import { place, placeFree } from '../mall/checkout.ts';
import { groupOf } from '../mall/groups.ts';
import { detailed } from '../mall/orderRecords.ts';
import { type Order, totalOf } from '../mall/orders.ts';

/** Without a sign-in, requests are refused as everywhere. */
const signedOut = 419;

/** This server says with a `code` of its own, in place of the envelope's, that it refuses. */
const bare =
  (find: (asked: Asked) => object): Answer =>
  (asked) => {
    try {
      return new Plain(find(asked));
    } catch (error) {
      // Only this case becomes an ordinary return value. Errors of other types, and a Refusal with
      // `ret` 419, go on to the throw below and reach the caller.
      if (error instanceof Refusal && error.ret !== signedOut)
        return new Plain({ code: error.ret, msg: error.message });
      throw error;
    }
  };

/** What it has done it says with one too; a record stands alone. */
const coded = (find: (asked: Asked) => object) => bare((asked) => ({ code: 200, msg: '成功', ...find(asked) }));

/**
 * Searches the signed-in user's orders alone, so a number that belongs to somebody else gets the
 * same refusal as one that does not exist.
 */
export function ownOrder({ school, account }: Asked, number: string) {
  const order = buyerOf(school, account.user.id).orders.find(({ no }) => no === number);
  if (!order) throw new Refusal('没有这个订单');
  return order;
}

export const orderAsked = (asked: Asked, field = 'order_no') => ownOrder(asked, asked.text(field));

/** What the phone's payment service needs, WeChat's or Alipay's. */
function payment({ no, channel, ...order }: Order) {
  // Text with two decimals, so a total of 99 goes out as `99.00`.
  const amount = totalOf({ no, channel, ...order }).toFixed(2);
  if (channel === 2)
    return { order_no: no, order_str: `app_id=2021000000000000&out_trade_no=${no}&total_amount=${amount}` };
  // Every channel but 2 ends here, which is why '/freeOrderWithExpress' puts channel 1 over a copy
  // of the placed order. `time` counts milliseconds and `timestamp` whole seconds: 5500 becomes
  // `5`.
  return {
    order_no: no,
    partnerid: '1900000000',
    prepayid: `wx_${no}`,
    noncestr: `${order.time}`,
    timestamp: `${Math.floor(order.time / 1000)}`,
    package: 'Sign=WXPay',
    sign: `sample${no}`,
  };
}

export const orderServer: Answers = {
  '/placeAppOrderNew': coded((asked) => ({
    data: payment(place(asked, asked.optional('ac_type') === '1' ? 'group' : undefined)),
  })),
  '/freeOrderWithExpress': coded((asked) => ({ data: payment({ ...place(asked, 'team'), channel: 1 }) })),
  '/zeroOrder': coded((asked) => ({ order_no: placeFree(asked, undefined).no })),
  '/freeOrder': coded((asked) => ({ order_no: placeFree(asked, 'team').no })),
  '/orderStatus': bare((asked) => {
    const { no, paid } = orderAsked(asked);
    return { order_no: no, trade_state: paid ? 'SUCCESS' : 'NOTPAY' };
  }),
  '/groupOnNew': bare((asked) => {
    const order = orderAsked(asked);
    if (order.way !== 'group') throw new Refusal('该订单不是拼团订单');
    return { order_no: order.no, group_price: order.price.toFixed(2), ...groupOf(asked.school, order) };
  }),
  '/orderNew': bare((asked) => detailed(asked.school, orderAsked(asked))),
};
