import { useShare } from '../../../components/share/useShare';
import { useParams } from '../../../core/navigation';
import { appConfig } from '../../../core/settings';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { tellShared } from './goodsEvents';

/** The goods' page in the web; with an open group, the one on which friends join it. */
export const sharedAddress = ({ id, activity }: GoodsDetail) =>
  appConfig.goodsDetailActivity +
  (activity ? `?groupId=${activity.group_id}&goodId=${activity.goods_id}` : `?goodId=${id}`);

const isGroupBuy = ({ min_sku }: GoodsDetail) =>
  !!min_sku && isGranted(min_sku.is_market) && sameId(min_sku.market_type, 4);

export function useGoodsShare(goods: GoodsDetail | null | undefined) {
  const params = useParams<'newGoodsDetail'>();
  return useShare({
    page() {
      const { share_title = '', share_desc = '', share_image = '' } = goods?.share ?? {};
      const url = goods ? sharedAddress(goods) : '';
      return { title: share_title, description: share_desc, thumbnail: share_image, url };
    },
    withoutWeChat: '未安装微信,暂无法分享!',
    onShared: () => goods && tellShared(isGroupBuy(goods) ? '团购分享' : '常规分享', params, goods),
  });
}
