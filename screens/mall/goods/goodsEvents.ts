import { useEffect, useEffectEvent, useRef } from 'react';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { useParams } from '../../../core/navigation';
import { isGranted } from '../../../models/app/rights';
import type { GoodsDetail } from '../../../services/goodsDetail';
import type { GoodsDetailParams } from './params';

const campaigns: Record<string, string> = { 1: '限时', 2: '限量', 3: '折扣', 4: '团购', 5: '分享免费领' };

const about = ({ goodsId, originalPage }: GoodsDetailParams, { name }: GoodsDetail) => ({
  original_page: originalPage,
  goods_name: name,
  goods_id: goodsId,
});

function priced(params: GoodsDetailParams, goods: GoodsDetail) {
  const sku = goods.min_sku;
  const goods_type = sku && isGranted(sku.is_market) ? campaigns[String(sku.market_type)] : '常规商品';
  return { ...about(params, goods), goods_type, goods_price: sku?.after_discount_price || 0 };
}

type GoodsEvent = 'GoodsConsult' | 'GoodsAuditionList' | 'GoodsAppraise';

export const tellGoods = (event: GoodsEvent, params: GoodsDetailParams, goods: GoodsDetail) =>
  rnSensorsAnalytics(event, about(params, goods));

export const tellShared = (share_type: string, params: GoodsDetailParams, goods: GoodsDetail) =>
  rnSensorsAnalytics('GoodsShare', { ...priced(params, goods), share_type });

/** A visit counts from the last time that the goods were loaded. */
export function useGoodsVisit(goods: GoodsDetail) {
  const params = useParams<'newGoodsDetail'>();
  const loadedAt = useRef(performance.now());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load begins anew.
  useEffect(() => {
    loadedAt.current = performance.now();
  }, [goods]);
  const tell = useEffectEvent(() => {
    const duration = Math.round((performance.now() - loadedAt.current) / 1000);
    if (params.goodsId && params.originalPage)
      rnSensorsAnalytics('ViewGoodsDetail', { ...priced(params, goods), duration });
  });
  useEffect(() => () => tell(), []);
}
