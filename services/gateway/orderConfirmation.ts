import type { Shape } from '../../core/requests/shape';
import { type Address, address, type Count, type Flag } from '../records';
import type { UserCoupon } from './coupons';

/** A coupon that holds for an order; `reduce_price` is what it takes off there, whatever its type. */
export interface OrderCoupon extends UserCoupon {
  coupon_code?: string | null;
  /** The most that a discount takes off. */
  max_reduce_price?: Count | null;
}

/** What is to be ordered, before the order is placed. Prices are yuan; what may be null may be an empty text, too. */
export interface OrderConfirmation {
  name?: string;
  category_name?: string | null;
  sku_name?: string;
  /** Before a coupon and the express fee; 0: free. */
  after_discount_price?: Count | null;
  /** The goods are sent, and need an address. */
  need_express?: Flag;
  /** To the default address. */
  express_price?: Count | null;
  /** 4 for a group, 5 free for who has gathered a team. */
  market_type?: Count | null;
  coupons: OrderCoupon[];
  /** The recommended one. */
  cur_coupon?: OrderCoupon;
  default_address?: Address;
}

export const orderConfirmation: Shape<OrderConfirmation> = { coupons: [{}], cur_coupon: {}, default_address: address };
