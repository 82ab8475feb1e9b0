import { couponLabel } from '../../../core/goods';
import type { CouponClass } from '../../../services/coupons';
import { onlySku, pictureOf, receivedOf, withClaimed } from './offer';

const coupon = (fields: Partial<CouponClass> = {}): CouponClass => ({
  id: 1,
  promotion_id: 7,
  received: 0,
  rel_skus: '',
  coupons: [],
  ...fields,
});
const offer = { show_style: '2', get_before_img: 'a.png', coupon_classes: [coupon()] };

test('only the text "2" offers a picture, and only for a coupon that is still to be had', () => {
  expect(pictureOf(offer)).toBe('a.png');
  expect(pictureOf({ ...offer, show_style: 2 })).toBeUndefined();
  expect(pictureOf({ ...offer, coupon_classes: [coupon({ received: 2 })] })).toBeUndefined();
  expect(pictureOf({ ...offer, coupon_classes: [] })).toBeUndefined();
});

test('a claimed coupon counts at once, and one that is over stays over', () => {
  const coupons = [coupon(), coupon({ id: 2 }), coupon({ id: 3, received: 2 })];
  expect(withClaimed({ coupon_classes: coupons }, ['1', 3]).coupon_classes.map(receivedOf)).toEqual([1, 0, 2]);
});

test('a coupon names its sku only where it is for a single one', () => {
  expect(onlySku(coupon({ rel_goods: '1', rel_skus: '9' }))).toBe('9');
  expect(onlySku(coupon({ rel_goods: '1', rel_skus: '9,8' }))).toBeUndefined();
  expect(onlySku(coupon({ rel_goods: 0, rel_skus: '9' }))).toBeUndefined();
});

test.each([
  [{ reduce_price: '10.00' }, '￥10', '无门槛券'],
  [{ type: 2, reduce_price: 20, meet_price: '199.00' }, '￥20', '满199元可用'],
  [{ type: 3, rate: 0.83, reduce_price: 60 }, '8.3折', '最高折扣60元'],
])('a coupon of %j reads %s, %s', (value, worth, condition) => {
  const label = couponLabel(value);
  expect([`${label?.sign}${label?.worth}${label?.unit}`, label?.condition]).toEqual([worth, condition]);
});
