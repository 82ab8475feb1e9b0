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

export const placesLeft = ({ total, saled }: Goods) => Number(total ?? 0) - Number(saled ?? 0);

const sevenDays = 7 * 24 * 3600_000;

const endsSoon = ({ end_date }: Goods) => !!end_date && getTimeStamp(end_date) - Date.now() < sevenDays;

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
  if (!goods) return '分享免费领';
  if (Number(goods.has_free_order) > 0) return '已领取';
  const { share_target_count, share_user_count } = goods;
  return Number(share_target_count) === Number(share_user_count)
    ? '立即免费领取'
    : `邀${share_target_count}人组队免费领`;
}
