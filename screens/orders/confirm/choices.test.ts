/*
 * Checks the arithmetic of an order's price, and what becomes of the choices when the order is
 * loaded again. The table calls pricesOf without a delivery, so the fee is the order's own
 * express_price. The last test passes the result of its first renewal on as the choices held
 * before later ones.
 */
import type { OrderConfirmation, OrderCoupon } from '../../../services/ordering';
import type { Address } from '../../../services/records';
import { pricesOf, renewed } from './choices';

const coupon = (id: number, reduce_price: string | null = '10.00'): OrderCoupon => ({ id, reduce_price });
const address = (id: number | string) => ({ id, username: `${id}` }) as Address;

// The coupon comes off the goods first and stops at 0, then the fee is added: 15 less 20 gives 0,
// and a fee of 10 makes the total 10.
test.each<[string, Partial<OrderConfirmation>, OrderCoupon | undefined, object]>([
  [
    'the fee is added',
    { after_discount_price: '30.00', need_express: 1, express_price: '10.00' },
    undefined,
    { total: 40 },
  ],
  ['no fee where nothing is sent', { after_discount_price: 30, express_price: '10.00' }, undefined, { total: 30 }],
  [
    'no rests of the arithmetic',
    { after_discount_price: '99.9', need_express: true, express_price: 10 },
    coupon(1, '20'),
    { total: 89.9, discount: 20 },
  ],
  [
    'a coupon never pays the fee',
    { after_discount_price: 15, need_express: true, express_price: 10 },
    coupon(1, '20'),
    { total: 10 },
  ],
  ['nor gives money back', { after_discount_price: 15 }, coupon(1, '20'), { total: 0 }],
  ['a coupon without a worth', { after_discount_price: 15 }, coupon(1, null), { total: 15, discount: 0 }],
])('%s', (_, order, chosen, prices) => {
  expect(pricesOf(order, { coupon: chosen })).toMatchObject(prices);
});

test('the school recommends a coupon and an address; what is chosen stays, as long as it is there', () => {
  const order = {
    coupons: [coupon(1), coupon(2)],
    cur_coupon: coupon(2),
    default_address: address(5),
    express_price: 8,
  };
  const first = renewed({}, order);
  expect(first).toEqual({ coupon: coupon(2), delivery: { address: address(5), price: 8 } });
  // Without a recommended coupon the first one offered is taken. toEqual ignores the delivery that
  // is there but undefined.
  expect(renewed({}, { ...order, cur_coupon: undefined, default_address: undefined })).toEqual({ coupon: coupon(1) });

  const delivery = { address: address(6), price: 18 };
  const cheaper = [coupon(1, '5.00'), coupon(2)];
  // Coupon 1 is taken from the new list, so its worth falls to 5.00. Address 6 isn't the default
  // one and keeps its fee of 18.
  expect(renewed({ coupon: coupon(1), delivery }, { ...order, coupons: cheaper })).toEqual({
    coupon: coupon(1, '5.00'),
    delivery,
  });
  // Coupon 2 is no longer offered, so coupon 3 replaces it. The ids 5 and '5' count as the same
  // address, which therefore gets the new fee of 9.
  expect(renewed(first, { coupons: [coupon(3)], default_address: address('5'), express_price: 9 })).toEqual({
    coupon: coupon(3),
    delivery: { address: address('5'), price: 9 },
  });
  expect(renewed(first, { coupons: [] }).coupon).toBeUndefined();
});
