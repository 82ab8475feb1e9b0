import { goodsRequest, newOrderRequest } from '../core/requests';
import type { Reply } from '../core/requests/types';
import { service as asService, get, post, type Service } from './build';
import type { OrderDetail, PlacedGroup } from './gateway/orderRecords';
import { orderDetailShape, placedGroup } from './gateway/orderRecords';
import type { Count } from './records';

/**
 * The order server sends `code` in place of `ret`, and what it has found beside that, or alone. Whatever holds `mark`
 * is such a record, here `data` as everywhere, with its own `status`. A reply without `ret` says neither yes nor no.
 */
function translate(reply: Reply, mark: string): Reply {
  const { ret, code, msg, data, orderStatus, status: _, ...beside } = reply ?? {};
  const isFound = mark in beside;
  if (ret !== undefined || (code === undefined && !isFound)) return reply;
  const found = isFound ? { ...beside, ...(orderStatus !== undefined && { status: orderStatus }) } : data;
  return { ret: code ?? 200, msg, data: found };
}

const translated = <Name extends string>(service: Service<Name>, mark = 'order_no') =>
  asService<Name>(async (fields) => translate(await service(fields), mark));

/**
 * `coupon_number` goes along only with a coupon chosen, `address_id` only with goods that are sent, and what stands behind
 * them only where there is something to pay.
 */
type Order =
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

export const getExpressPriceWithAddress = get(
  goodsRequest,
  '/app/order/getExpressPrice?goods_id={goodsId}&address_id={addressId}',
).gives<Count>();
/** `pay_channel` 1 WeChat, 2 Alipay; `sales_source` 22 Android, 27 iOS; `ac_type` 1 for a group purchase. */
export const sendOrder = translated(post<Order>(newOrderRequest, '/placeAppOrderNew')).gives<Payment>({});
/** Goods that cost nothing but their express fee. */
export const freeOrderWithExpress = translated(post<Order>(newOrderRequest, '/freeOrderWithExpress')).gives<Payment>(
  {},
);
export const sendZeroOrder = translated(post<Order>(newOrderRequest, '/zeroOrder')).gives<Payment>({});
export const freeOrder = translated(post<Order>(newOrderRequest, '/freeOrder')).gives<Payment>({});
/** `trade_state` "SUCCESS": paid. */
export const searchOrder = translated(
  get(newOrderRequest, '/orderStatus?order_no={orderId}&pay_channel={payChannel}&sales_source={salesSource}'),
).gives<{ trade_state: string; order_no: string }>({});
export const searchGroupOrder = translated(get(newOrderRequest, '/groupOnNew?order_no={order_no}')).gives<PlacedGroup>(
  placedGroup,
);
export const orderDetail = translated(get(newOrderRequest, '/orderNew?order_no={orderNumber}')).gives<OrderDetail>(
  orderDetailShape,
);
/** `newLink` leads to the goods' customer service. */
export const getChatUrl = translated(
  get(goodsRequest, '/goodsService?goods_id={good_id}&type={type}'),
  'newLink',
).gives<{
  newLink: string;
}>({});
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
