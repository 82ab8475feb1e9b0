import { os } from '../../../platform/os';
import type { Sku } from '../../../services/goodsDetail';
import type { Id } from '../../../services/records';
import { colors } from '../../theme';

/** The features that ask for a membership where the user lacks the right to them. */
export type LockedFeature =
  'OftenError' | 'SpecialPractice' | 'PapertestlistJX' | 'PapertestlistMX' | 'TaskListView' | 'IntelligentAtlasView';

interface Membership {
  goodsId: number;
  picture: string;
  /** Of the picture, which is 329 wide. */
  height: number;
  buttonColors: readonly [string, string];
}

const isIos = os === 'ios';
const vip: Membership = {
  goodsId: isIos ? 486 : 488,
  picture: '/rn/app/tiku/vip.png',
  height: 301,
  buttonColors: colors.gradient,
};
const svip: Membership = {
  goodsId: isIos ? 332 : 331,
  picture: '/rn/app/tiku/svip.png',
  height: 396,
  buttonColors: ['#FF972E', '#FF6D2C'],
};

const memberships: Record<LockedFeature, Membership> = {
  OftenError: vip,
  SpecialPractice: vip,
  PapertestlistJX: vip,
  PapertestlistMX: svip,
  TaskListView: svip,
  IntelligentAtlasView: svip,
};

/** What opens a feature; the user's rights may name another membership: 1 VIP, 2 SVIP. */
export function membershipFor(feature: LockedFeature, popType: Id | undefined) {
  if (Number(popType) === 1) return vip;
  return Number(popType) === 2 ? svip : memberships[feature];
}

/** The text of the purchase button; without goods, what it offers. */
export function offerText(sku: Partial<Sku> | undefined) {
  const friends = Number(sku?.share_target_count);
  const price = Number(sku?.after_discount_price);
  if (Number(sku?.market_type) === 5 && friends > 0) return `分享${friends}人免费领VIP题库`;
  return price > 0 ? `¥${price}  升级SVIP题库` : '升级智能题库';
}
