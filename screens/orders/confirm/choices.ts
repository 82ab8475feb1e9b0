import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { OrderConfirmation, OrderCoupon } from '../../../services/ordering';
import type { Address, Count } from '../../../services/records';

/** Where the goods are sent, and what that costs. */
export interface Delivery {
  address: Address;
  price?: Count | null;
}

/** What the student chooses of an order; the rest is the school's. */
export interface Choices {
  coupon?: OrderCoupon;
  delivery?: Delivery;
}

const yuan = (amount?: Count | null) => Number(amount) || 0;

/**
 * The choices once an order has been loaded anew: the coupon stays while it is offered, and the address with its own fee.
 * What isn't chosen yet, the school recommends.
 */
export function renewed({ coupon, delivery }: Choices, order: OrderConfirmation): Choices {
  const offered = order.coupons;
  const kept = coupon && offered.find(({ id }) => sameId(id, coupon.id));
  const address = order.default_address;
  const isDefault = address && (!delivery || sameId(address.id, delivery.address.id));
  return {
    coupon: kept ?? (offered.length > 0 ? (order.cur_coupon ?? offered[0]) : undefined),
    delivery: isDefault ? { address, price: order.express_price } : delivery,
  };
}

/** What an order costs, in yuan. */
export function pricesOf(order: Omit<OrderConfirmation, 'coupons'>, { coupon, delivery }: Choices) {
  const price = yuan(order.after_discount_price);
  const discount = yuan(coupon?.reduce_price);
  const isSent = isGranted(order.need_express);
  const express = isSent ? yuan(delivery ? delivery.price : order.express_price) : undefined;
  return {
    price,
    /** Nothing where no coupon is offered. */
    discount: coupon && discount,
    /** Nothing for goods that aren't sent. */
    express,
    total: Number((Math.max(0, price - discount) + (express ?? 0)).toFixed(2)),
  };
}

export type Prices = ReturnType<typeof pricesOf>;
