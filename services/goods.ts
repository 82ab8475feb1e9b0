import { answerRequest, goodsRequest, teachGoodsRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { serviceContact } from './afterSales';
import { get, post } from './build';
import {
  type GoodsAppraisal,
  type GoodsDetail,
  type GoodsService,
  groupon,
  type Lecturer,
  type PurchaseRecord,
  type SkuGroup,
  sku,
  type TeamShare,
  type TrialStage,
} from './goodsDetail';
import { translated } from './orderServer';
import type { Count, Flag, Id, Outcome } from './records';

// `platform` and `clientId` are 2 on iOS and 1 on Android.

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

export const skuGroup: Shape<SkuGroup> = { sku: [sku] };

export const appraisal: Shape<GoodsAppraisal> = { image_url: [] };

export const lecturer: Shape<Lecturer> = { label: [{ lable_name: '' }] };

export const trialStage: Shape<TrialStage> = { stage_subject_set: [{ lesson_set: [{}] }] };

export const goodsService: Shape<GoodsService> = { title: '' };

export const goodsDetail: Shape<GoodsDetail> = {
  name: '',
  category: { category_name: '' },
  images: [{}],
  sku_group: [skuGroup],
  min_sku: sku,
  feture: [goodsService],
  gift: [goodsService],
  rights: [goodsService],
  appraise: [appraisal],
  teacher: [lecturer],
  audition: [trialStage],
  activity: groupon,
  coupon: {},
  adv: {},
  share: { share_title: '', share_desc: '', share_image: '' },
  cs: serviceContact,
};

export const getNewPayGoodsDetailNew = get(
  answerRequest,
  '/newpay/app/goods/detailNew?id={id}&user_id={userId}&client_id={clientId}',
).gives<GoodsDetail>(goodsDetail);

export const teamShare: Shape<TeamShare> = { mini_share_image: '', share_title: '' };

export const getNewPayGoodsShareInfo = get(
  answerRequest,
  '/newpay/app/share/shareInfo?goods_id={goodsId}&sku_id={skuId}&user_id={userId}',
).gives<TeamShare>(teamShare);
export const getPurchaseRecord = get(answerRequest, '/newpay/appSafe/order/getPurchaseRecord?goods_id={goodsId}').gives<
  PurchaseRecord[]
>([{}]);

/** `newLink` leads to the goods' customer service. */
export const getChatUrl = translated(
  get(goodsRequest, '/goodsService?goods_id={good_id}&type={type}'),
  'newLink',
).gives<{
  newLink: string;
}>({});

export interface BoughtGoods {
  id: Id;
  name: string;
  expire_time: string;
  /** The codes of the systems for which it is sold; "2" is iOS. */
  platform?: unknown;
}

export const Getmygoods = post<'user_id'>(teachGoodsRequest, '/app/goods/getmygoods').gives<BoughtGoods[]>([{}]);
/** Whether the user may still appraise what he has bought. */
export const GetisSendLearn = post<'user_id' | 'goods_id'>(
  teachGoodsRequest,
  '/app/goods/isexitappraise',
).gives<Outcome>({});
/** `score` 1 to 5, `image_url` joins addresses by ","; code 0: taken. */
export const postAddGoodSapPraise = post<'user_id' | 'goods_id' | 'score' | 'content' | 'image_url'>(
  answerRequest,
  '/newpay/app/goods/addgoodsappraise',
).gives<Outcome>({});
