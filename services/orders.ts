import { goodsRequest, newOrderRequest } from '../core/requests';
import type { Envelope } from '../core/requests/types';
import { type Fields, get, post, type Service } from './build';
import type { Count, Id } from './records';

/** For calls that answer beside `code` and `msg` instead of in `data`. */
const flat = <Name extends string>(service: Service<Name>) =>
  service as <Answer>(fields: Fields<Name>) => Promise<(Envelope & Partial<Answer>) | undefined>;

/** `coupon_number` goes along only with a coupon chosen, `address_id` only with goods that are sent. */
type Order =
  'userid' | 'goods_id' | 'token' | 'sku_id' | 'coupon_number?' | 'pay_channel' | 'sales_source' | 'address_id?';
type PaidOrder = Order | 'app_id' | 'ac_type' | 'is_new_version';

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

/** Beside them the order server sends whatever the order's page shows. */
interface OrderMembers {
  infos?: { user_id: Id; [field: string]: unknown }[];
  [field: string]: unknown;
}

export const getExpressPriceWithAddress = get(
  goodsRequest,
  '/app/order/getExpressPrice?goods_id={goodsId}&address_id={addressId}',
)<Count>;
/** `pay_channel` 1 WeChat, 2 Alipay; `sales_source` 22 Android, 27 iOS; `ac_type` 1 for a group purchase. */
export const sendOrder = post<PaidOrder>(newOrderRequest, '/placeAppOrderNew')<WechatPayment | AlipayPayment>;
/** Goods that cost nothing but their express fee. */
export const freeOrderWithExpress = post<PaidOrder>(newOrderRequest, '/freeOrderWithExpress')<WechatPayment>;
export const sendZeroOrder = flat(post<Order>(newOrderRequest, '/zeroOrder'))<{ order_no: string }>;
export const freeOrder = flat(post<Order>(newOrderRequest, '/freeOrder'))<{ order_no: string }>;
/** `trade_state` "SUCCESS": paid. */
export const searchOrder = flat(
  get(newOrderRequest, '/orderStatus?order_no={orderId}&pay_channel={payChannel}&sales_source={salesSource}'),
)<{ trade_state: string; order_no: string }>;
export const searchGroupOrder = flat(get(newOrderRequest, '/groupOnNew?order_no={order_no}'))<
  OrderMembers & { order_no: string }
>;
/** `orderStatus` 3: paid; `ac_type` 1 with a `groupon`: a group purchase. */
export const orderDetail = flat(get(newOrderRequest, '/orderNew?order_no={orderNumber}'))<{
  ac_type: Count;
  groupon: OrderMembers;
  [field: string]: unknown;
}>;
/** `newLink` leads to the goods' customer service. */
export const getChatUrl = flat(get(goodsRequest, '/goodsService?goods_id={good_id}&type={type}'))<{ newLink: string }>;
export const getGoodsDetailNew = get(goodsRequest, '/app/goods/detailNew?id={id}&user_id={user_id}');
export const orderList = get(goodsRequest, '/orderList?userid={userid}');
export const groupOrderList = get(goodsRequest, '/groupOn?user_id={userid}');
export const totalOrderList = get(newOrderRequest, '/orders?userid={userid}');
export const goodsByIds = get(goodsRequest, '/manage/goodsByIds?goods_ids={goods_ids}');
export const getLogisticsInfo = post<string>(goodsRequest, '/app/order/getLogisticsInfo');
export const shareImage = get(
  goodsRequest,
  '/app/share/shareImage?user_id={user_id}&goods_id={goods_id}&sku_id={sku_id}',
);
