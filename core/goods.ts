import { filterDataisNull } from './checks';
import { getTimeStamp } from './dates';

type Count = number | string | null | undefined;

interface Goods {
  total?: Count;
  saled?: Count;
  end_date?: string | null;
  has_free_order?: Count;
  share_target_count?: Count;
  share_user_count?: Count;
}

/** A price as a number, where there is one: goods without a price aren't free. */
export const priceOf = (price: Count) => (filterDataisNull(price) ? Number(price) : undefined);

export const placesLeft = ({ total, saled }: Goods) => Number(total ?? 0) - Number(saled ?? 0);

const sevenDays = 7 * 24 * 3600_000;

/** Within seven days, or over. */
export const endsSoon = ({ end_date }: Goods) => !!end_date && getTimeStamp(end_date) - Date.now() < sevenDays;

/** What draws the eye to goods on sale, by their marketing type. */
export function filterGoodsMarketName(marketType: Count, goods: Goods) {
  switch (Number(marketType)) {
    case 1:
      return '限时报名';
    case 2:
      return `剩余${placesLeft(goods)}个名额`;
    case 3:
      return endsSoon(goods) ? '限时折扣' : '折扣报名';
    case 4:
      return endsSoon(goods) ? '限时团购' : '团购报名';
    case 5:
      return '分享免费领';
    default:
      return '';
  }
}

/** The text of the button that buys goods. */
export function filterGoodsBuyName(marketType: Count, goods?: Goods | null) {
  if (Number(marketType) === 4) return '发起拼团';
  if (Number(marketType) !== 5) return '立即购买';
  const { has_free_order, share_target_count, share_user_count } = goods ?? {};
  if (Number(has_free_order) > 0) return '已领取';
  if (!filterDataisNull(share_target_count)) return '分享免费领';
  return Number(share_target_count) === Number(share_user_count)
    ? '立即免费领取'
    : `邀${share_target_count}人组队免费领`;
}

interface CouponValue {
  type?: Count;
  reduce_price?: Count;
  meet_price?: Count;
  rate?: Count;
}

/** A number of yuan, or of tenths of a price, without a remainder of the arithmetic. */
const figure = (value: Count) => Number((Number(value) || 0).toFixed(2));

/** What a coupon is worth, and under which condition. */
export function couponLabel(
  { type, reduce_price, meet_price, rate }: CouponValue,
  { sign = '￥', most = reduce_price }: { sign?: '￥' | '¥'; most?: Count } = {},
) {
  const reduced = { sign, worth: String(figure(reduce_price)), unit: '' };
  switch (Number(type ?? 1)) {
    case 1:
      return { ...reduced, condition: '无门槛券' };
    case 2:
      return { ...reduced, condition: `满${figure(meet_price)}元可用` };
    case 3:
      return { sign: '', worth: String(figure(10 * Number(rate))), unit: '折', condition: `最高折扣${figure(most)}元` };
  }
}
