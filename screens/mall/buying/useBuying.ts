import { useState } from 'react';
import type { Loaded } from '../../../components/loading/useLoaded';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { showToast } from '../../../core/messages';
import { navigate, useParams } from '../../../core/navigation';
import { routerNavigate, routerNavigateLogin } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { network } from '../../../platform/network';
import type { GoodsDetail, TeamShare } from '../../../services/goodsDetail';
import type { Id } from '../../../services/records';
import { type BuyAction, getSkuType } from './buyButtons';
import { type Choice, chooseType, chosenOf, findSku } from './choice';

interface Ways {
  /** Invites others to the group that is still open. */
  invite: () => void;
  team: Loaded<TeamShare | undefined>;
}

/** What the student chooses of the goods, and how he buys it. */
export function useBuying(goods: GoodsDetail, { invite, team }: Ways) {
  const { goodsId, originalPage } = useParams<'newGoodsDetail'>();
  const [choice, setChoice] = useState<Choice>();
  /** What the button in the open sheet buys at. */
  const [sheet, setSheet] = useState<'offer' | 'originalPrice'>();
  const [isTeamOpen, setTeamOpen] = useState(false);
  const hasNoTeam = team.state === 'failed' && !team.data;
  if (hasNoTeam && isTeamOpen) setTeamOpen(false);
  useOnReturn(!sheet, () => setChoice(undefined));
  const groups = goods.sku_group.filter(({ sku }) => sku.length > 0);
  const chosen = chosenOf(groups, choice);
  const goodsName = goods.name;
  const goodsEvent = { original_page: originalPage, goods_name: goodsName, goods_id: goodsId };

  const isOnline = () => {
    if (network.isOnline()) return true;
    showToast({ msg: '购买失败，当前无网络状态，请检查网络' });
    return false;
  };

  /** The sheet comes first, whatever button was pressed. What it shows as chosen stays, also when the goods load anew. */
  function openSheet(next: 'offer' | 'originalPrice', wanted = chosen) {
    if (!isOnline()) return;
    if (goods.activity) return invite();
    if (!isSignedIn(getState().app)) return void routerNavigateLogin();
    setChoice(wanted && { type: wanted.type, sku: wanted.sku.id });
    setSheet(next);
  }

  function order(isOriginal: boolean) {
    if (!sheet) return openSheet(isOriginal ? 'originalPrice' : 'offer');
    if (!chosen || !isOnline()) return;
    const { sku } = chosen;
    rnSensorsAnalytics('GoodsBuyButton', goodsEvent);
    setSheet(undefined);
    const about = { goodsId: goods.id, goodsName, originalPage, skuInfoId: sku.id, skuGoodId: sku.goods_id };
    routerNavigate(
      'OrderConfirm',
      { ...about, isOriginalPrice: isOriginal ? 1 : 0, ...getSkuType(sku, isOriginal) },
      '订单确认',
    );
  }

  function openTeam() {
    if (!isOnline()) return;
    rnSensorsAnalytics('GoodsBuyButton', goodsEvent);
    if (!isSignedIn(getState().app)) return void routerNavigateLogin();
    if (Number(chosen?.sku.has_free_order ?? 0) > 0) return showToast({ msg: '您已成功领取，请至我的订单查看' });
    if (!hasNoTeam) return setTeamOpen(true);
    showToast({ msg: '获取分享信息失败' });
    team.reload();
  }

  const actions: Record<BuyAction, () => void> = {
    buy: () => order(false),
    buyAtOriginalPrice: () => order(true),
    study: () => dispatch(navigate('SVipIndex')),
    share: openTeam,
  };

  return {
    /** The types of which there is something to choose. */
    groups,
    chosen,
    isOpen: !!sheet,
    isOriginal: sheet === 'originalPrice',
    isTeamOpen,
    closeSheet: () => setSheet(undefined),
    closeTeam: () => setTeamOpen(false),
    chooseType: (type: number) => type !== chosen?.type && setChoice(chooseType(groups, type)),
    chooseSku: (sku: Id) => chosen && setChoice({ type: chosen.type, sku }),
    act: (action: BuyAction) => actions[action](),

    /** Leads to what a coupon is for; without a sku, to what is chosen. */
    spendCoupon(sku?: Id) {
      openSheet('offer', sku === undefined ? chosen : chosenOf(groups, findSku(groups, sku)));
    },

    /** What a complete team has earned. */
    claim() {
      if (!chosen) return showToast({ msg: '获取sku购买信息失败' });
      const { id, goods_id } = chosen.sku;
      setTeamOpen(false);
      const names = { goods_type: '分享免费领', sku_name: '分享免费领-分享领取' };
      const sold = { goodsId: goods_id, skuGoodId: goods_id, skuInfoId: id };
      routerNavigate('OrderConfirm', { ...sold, goodsName, originalPage, isOriginalPrice: 0, ...names }, '订单确认');
    },
  };
}

export type BuyingState = ReturnType<typeof useBuying>;
