import { answerRequest, goodsRequest, newOrderRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { UserCoupon } from './coupons';
import { type Groupon, groupon } from './goodsDetail';
import { translated } from './orderServer';
import { type Address, address, type Count, type Flag } from './records';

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

export const getNewPayOrderConfirm = post<'goods_id' | 'sku_id' | 'user_id' | 'is_original_price'>(
  answerRequest,
  '/newpay/appSafe/order/confirm',
).gives<OrderConfirmation>(orderConfirmation);
export const getExpressPriceWithAddress = get(
  goodsRequest,
  '/app/order/getExpressPrice?goods_id={goodsId}&address_id={addressId}',
).gives<Count>();

/** What WeChat needs for a payment. */
export interface WechatPayment {
  order_no: string;
  partnerid: string;
  prepayid: string;
  noncestr: string;
  timestamp: string;
  package: string;
  sign: string;
}

/** `order_str` is the signed order that Alipay takes. */
export interface AlipayPayment {
  order_no: string;
  order_str: string;
}

/** One of the two; of an order that costs nothing, only its number. */
export type Payment = Partial<WechatPayment & AlipayPayment>;

/** The group of an order that has just been placed. */
export interface PlacedGroup extends Groupon {
  order_no: string;
  /** What the student has paid. */
  group_price?: Count;
  share_title: string;
  share_content: string;
  share_image_url: string;
}

export const placedGroup: Shape<PlacedGroup> = {
  ...groupon,
  order_no: '',
  share_title: '',
  share_content: '',
  share_image_url: '',
};

/**
 * `coupon_number` goes along only with a coupon chosen, `address_id` only with goods that are sent, and what stands behind
 * them only where there is something to pay.
 */
type OrderFields =
  | 'userid'
  | 'goods_id'
  | 'token'
  | 'sku_id'
  | 'pay_channel'
  | 'sales_source'
  | 'coupon_number?'
  | 'address_id?'
  | 'app_id?'
  | 'ac_type?'
  | 'is_new_version?';

/** `pay_channel` 1 WeChat, 2 Alipay; `sales_source` 22 Android, 27 iOS; `ac_type` 1 for a group purchase. */
export const sendOrder = translated(post<OrderFields>(newOrderRequest, '/placeAppOrderNew')).gives<Payment>({});
/** Goods that cost nothing but their express fee. */
export const freeOrderWithExpress = translated(
  post<OrderFields>(newOrderRequest, '/freeOrderWithExpress'),
).gives<Payment>({});
export const sendZeroOrder = translated(post<OrderFields>(newOrderRequest, '/zeroOrder')).gives<Payment>({});
export const freeOrder = translated(post<OrderFields>(newOrderRequest, '/freeOrder')).gives<Payment>({});

/** `trade_state` "SUCCESS": paid. */
export const searchOrder = translated(
  get(newOrderRequest, '/orderStatus?order_no={orderId}&pay_channel={payChannel}&sales_source={salesSource}'),
).gives<{ trade_state: string; order_no: string }>({});

export const searchGroupOrder = translated(get(newOrderRequest, '/groupOnNew?order_no={order_no}')).gives<PlacedGroup>(
  placedGroup,
);
