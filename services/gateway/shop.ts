import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import { type Address, address, type Count, type Flag, type Id, type Outcome } from '../records';
import type {
  InvoiceRecord,
  LogisticsCompany,
  LogisticsParcel,
  MailingInfo,
  OrderSubject,
  RefundDetail,
} from './afterSaleRecords';
import { logisticsParcel, mailingInfo } from './afterSaleRecords';
import type { CouponOffer, UserCoupon } from './coupons';
import { couponOffer } from './coupons';
import type { GoodsDetail, PurchaseRecord, TeamShare } from './goodsDetail';
import { goodsDetail, teamShare } from './goodsDetail';
import type { OrderConfirmation } from './orderConfirmation';
import { orderConfirmation } from './orderConfirmation';
import type { ListedOrder, OrderDetail } from './orderRecords';
import { listedOrder, orderDetailShape } from './orderRecords';

// `platform` and `clientId` are 2 on iOS and 1 on Android.

// Goods

export interface GoodsItem {
  id: Id;
  name: string;
  desc?: string;
  major_id: Id;
  /** The course that the goods open. */
  soft_id?: Id;
  main_big_image?: string;
  buy_count?: Count | null;
  /** Of the last 24 hours; null or empty without a figure. */
  daily_sales_count?: Count | null;
  price?: Count | null;
  /** What the buyer pays; null: nothing. Where it is left out, nobody knows. */
  after_discount_price?: Count | null;
  sku_count?: Count;
  /** Whether there is an offer: 1 for a limited time, 2 for few places, 3 a discount, 4 for groups, 5 free for friends. */
  is_market?: Flag;
  market_type?: Count;
  /** Places offered and taken. */
  total?: Count | null;
  saled?: Count | null;
  /** Friends to invite. */
  target?: Count | null;
}

export interface GoodsPack {
  goods_list: GoodsItem[];
  book_goods: GoodsItem[];
}

export const newPayGoodsPackList = get(
  answerRequest,
  '/newpay/app/goods/pack?major_id={majorId}&platform={platform}',
).gives<GoodsPack>({ goods_list: [{}], book_goods: [{}] });
export const getNewPayGoodsDetailNew = get(
  answerRequest,
  '/newpay/app/goods/detailNew?id={id}&user_id={userId}&client_id={clientId}',
).gives<GoodsDetail>(goodsDetail);
export const getNewPayGoodsShareInfo = get(
  answerRequest,
  '/newpay/app/share/shareInfo?goods_id={goodsId}&sku_id={skuId}&user_id={userId}',
).gives<TeamShare>(teamShare);
/** Pages count from 1. */
export const GetGoodsListbytId = get(
  answerRequest,
  '/newpay/app/goods/getlistbytid?teacher_id={teacher_id}&page={page}&platform={platform}&major_id={majorId}',
).gives<GoodsItem[]>([{}]);
/** The user's courses with a teacher, for a blessing. */
export const teacherGetcansendblesscourse = post<'teacher_id' | 'user_id'>(
  answerRequest,
  '/newpay/app/goods/getcansendblesscourse',
).gives<{ course: { id: Id; course_name: string }[]; [field: string]: unknown }>({ course: [{}] });
/** `score` 1 to 5, `image_url` joins addresses by ","; code 0: taken. */
export const postAddGoodSapPraise = post<'user_id' | 'goods_id' | 'score' | 'content' | 'image_url'>(
  answerRequest,
  '/newpay/app/goods/addgoodsappraise',
).gives<Outcome>({});

// Logistics

export const getNewPayLogistics = get(answerRequest, '/newpay/app/logistics').gives<LogisticsCompany[]>([{}]);
/** A parcel each. */
export const getMultipleLogisticsInfo = post<'order_no' | 'source?'>(
  answerRequest,
  '/newpay/app/order/getMultipleLogisticsInfo',
).gives<LogisticsParcel[]>([logisticsParcel]);

// Orders

export const getNewPayOrders = get(answerRequest, '/newpay/appSafe/order/orders?user_id={userId}').gives<ListedOrder[]>(
  [listedOrder],
);
export const getNewPayOrdersDetail = get(
  answerRequest,
  '/newpay/appSafe/order/order?order_no={orderNo}',
).gives<OrderDetail>(orderDetailShape);
export const getNewPayOrderConfirm = post<'goods_id' | 'sku_id' | 'user_id' | 'is_original_price'>(
  answerRequest,
  '/newpay/appSafe/order/confirm',
).gives<OrderConfirmation>(orderConfirmation);
export const getNewPayOrderRefundDetail = get(
  answerRequest,
  '/newpay/appSafe/order/refundDetail?order_no={orderNo}',
).gives<RefundDetail>({});
/** `refund_type` 1 money back, 2 with a parcel back, which the other two fields describe. */
export const newPayOrderSubmitRefund = post<
  'order_no' | 'refund_type' | 'refund_reason' | 'refund_waybillNo?' | 'refund_companyCode?'
>(answerRequest, '/newpay/appSafe/order/submitRefund');
/** The address stands in an inner `data`. */
export const getOrderAddress = get(answerRequest, '/newpay/appSafe/order/getOrderAddress?order_no={orderNo}').gives<{
  data?: Omit<Address, 'id'>;
}>({ data: address });
export const saveOrderAddress = post<
  'order_no' | 'username' | 'telnumber' | 'provincename' | 'cityname' | 'region' | 'detailinfo'
>(answerRequest, '/newpay/appSafe/order/saveOrderAddress');
export const getPurchaseRecord = get(answerRequest, '/newpay/appSafe/order/getPurchaseRecord?goods_id={goodsId}').gives<
  PurchaseRecord[]
>([{}]);

// Invoices; `bill_type` 3 personal, 2 company, which adds its `tax_number`; `address` is an e-mail address

export const orderGetInvoice = get(
  answerRequest,
  '/newpay/appSafe/order/getInvoice?order_no={orderNo}',
).gives<InvoiceRecord>({});
export const orderApplyForInvoice = post<'order_no' | 'bill_type' | 'address' | 'content' | 'title' | 'tax_number?'>(
  answerRequest,
  '/newpay/appSafe/order/applyForInvoice',
);
export const orderEditInvoice = post<'id' | 'order_no' | 'bill_type' | 'address' | 'content' | 'title' | 'tax_number?'>(
  answerRequest,
  '/newpay/appSafe/order/editInvoice',
);

// Mailing of materials

export const getMailingInfomation = get(
  answerRequest,
  '/newpay/appSafe/getMailingInfomation?order_no={orderNo}&source={source}&user_id={userId}',
).gives<MailingInfo>(mailingInfo);
/** `subject_set` joins the chosen sets by ",". */
export const appliesMaterials = post<'parent_order_no' | 'source' | 'subject_set' | 'address_id' | 'user_id'>(
  answerRequest,
  '/newpay/appSafe/appliesMaterials',
);

// Studying again, and suspending the studies

export const getOrderSubject = get(answerRequest, '/newpay/appSafe/getOrderSubject?order_no={orderNo}').gives<
  OrderSubject[]
>([{}]);
/** Codes and pictures are joined by ","; a reply above 0: taken. */
export const submitAppSafeAddRebuild = post<'order_no' | 'phone' | 'reason' | 'subject_code_set' | 'score_img'>(
  answerRequest,
  '/newpay/appSafe/addRebuild',
).gives<Count>();
export const suspendSchooling = post<'order_no' | 'user_id' | 'reason'>(
  answerRequest,
  '/newpay/appSafe/suspendSchooling',
);
export const resumeSchooling = post<'order_no'>(answerRequest, '/newpay/appSafe/resumeSchooling');

// Coupons and promotions

export const getUserCoupons = get(answerRequest, '/newpay/appSafe/coupons/getUserCoupons?platform={platform}').gives<
  UserCoupon[]
>([{}]);
export const getPromotionCoupons = post<'channel' | 'crowd' | 'major_id' | 'position_id' | 'goods_id' | 'platform'>(
  answerRequest,
  '/newpay/appSafe/coupons/getPromotionCoupons',
).gives<CouponOffer>(couponOffer);
/** `coupon_class` is the id of the class; code 200: received, 205: had been before. */
export const getReceiveCoupon = post<'promotion_id' | 'coupon_class'>(
  answerRequest,
  '/newpay/appSafe/coupons/receiveCoupon',
).gives<Outcome>({});
/** Code 1: the user has taken part. */
export const getJoinPromotion = get(
  answerRequest,
  '/newpay/appSafe/coupons/joinPromotion?user_id={userId}&promotion_id={promotionId}',
).gives<Outcome>({});

export interface LiveCoupon {
  id: Id;
  promotion_id: Id;
  /** What it is for; `platform` joins the phones on which that is sold by ",". */
  secGoods: { id: Id; platform: string }[];
}

export const liveCoupon: Shape<LiveCoupon> = { secGoods: [{}] };

/** A coupon that a live room offers, with its pictures: before and after it was received, and small. */
export interface LiveCouponCampaign {
  id: Id;
  /** Only the first counts. */
  coupon: LiveCoupon[];
  get_before_img: string;
  get_after_img: string;
  fixed_img: string;
}

export const liveCouponCampaign: Shape<LiveCouponCampaign> = { coupon: [liveCoupon] };

/** The campaigns stand in an inner `data`. */
export const getPromotionByRoomId = get(
  answerRequest,
  '/newpay/appSafe/coupons/getPromotionByRoomId?classroom_id={classroomId}',
).gives<{ data: LiveCouponCampaign[] }>({ data: [liveCouponCampaign] });
