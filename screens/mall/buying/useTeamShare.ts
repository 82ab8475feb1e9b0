import { type Loaded, nothing, useLoaded } from '../../../components/loading/useLoaded';
import { tellFailure } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { getNewPayGoodsShareInfo } from '../../../services/goods';
import type { GoodsDetail, TeamShare } from '../../../services/goodsDetail';
import { campaignOf } from './buyButtons';

const rules = { onReturn: true, onFailure: tellFailure('获取分享数据失败！', '获取分享数据失败！--') } as const;

/** What a student sends to his friends, where one of the skus is free for a team. */
export function useTeamShare({ sku_group, min_sku }: GoodsDetail): Loaded<TeamShare | undefined> {
  const { goodsId } = useParams<'newGoodsDetail'>();
  const userId = useSelector((state) => state.app.user.id);
  const team = sku_group.flatMap(({ sku }) => sku).find((sku) => campaignOf(sku) === 5);
  const skuId = (min_sku ?? team)?.id;
  return useLoaded<TeamShare | undefined>(
    async () => (team ? getNewPayGoodsShareInfo({ goodsId, skuId, userId }) : nothing()),
    [goodsId, skuId, userId, !!team],
    rules,
  );
}
