/*
 * Shows what goods cost, along with their delivery and the number of learners. Goods whose min_sku
 * has its is_market granted get the campaign's picture, name and price; the others get a plain
 * price. The campaign's number then decides on the background, the struck price and the countdown.
 * Both forms share the line of facts.
 */
import { StyleSheet, View } from 'react-native';
import { GroupCountDown } from '../../../components/groupBuy/GroupCountDown';
import { Label } from '../../../components/Label';
import { OnPicture } from '../../../components/OnPicture';
import { colors, font, size } from '../../../components/theme';
import { getTimeStamp } from '../../../core/dates';
import { endsSoon, filterGoodsMarketName, priceOf } from '../../../core/goods';
import { picture } from '../../../core/settings';
import { isGranted } from '../../../models/app/rights';
import type { GoodsDetail, Sku } from '../../../services/goodsDetail';
import { campaignOf } from './buyButtons';

const deliveries: Record<number, string> = { 1: '全国包邮', 2: '部分地区邮费自付' };

/** What is said of the delivery; nothing for goods that aren't sent. */
export function deliveryOf({ express_type }: GoodsDetail) {
  // A missing type counts as 0 and, like 4, gives no text. A type of '1' gives 快递 | 全国包邮, while 3,
  // which deliveries doesn't know, gives 快递 | 统一邮费.
  const type = Number(express_type ?? 0);
  return type === 0 || type === 4 ? undefined : `快递 | ${deliveries[type] ?? '统一邮费'}`;
}

/**
 * The delivery's Label is drawn even without a text: the row spreads its children, so the number
 * would move to the left if it stood alone. A buy_count that is missing, 0 or not a number gives
 * way to the fixed number.
 */
const Facts = ({ goods }: { goods: GoodsDetail }) => (
  <View style={styles.row}>
    <Label style={styles.fact}>{deliveryOf(goods)}</Label>
    <Label style={styles.fact}>已有{Number(goods.buy_count) || 124139}人加入学习</Label>
  </View>
);

/** What the goods cost, with their campaign, if any. */
export function MarketingBlock({ goods }: { goods: GoodsDetail }) {
  const { min_sku: sku, sku_count } = goods;
  if (sku && isGranted(sku.is_market)) return <Campaign goods={goods} sku={sku} />;
  // Without a known price the line is left out. 起 is added when there is more than one SKU, since
  // the price is then that of min_sku alone.
  const price = priceOf(sku?.price);
  return (
    <View style={styles.plain}>
      <Facts goods={goods} />
      {price !== undefined && (
        <Label style={styles.red}>
          ¥{price}
          {Number(sku_count) > 1 && <Label style={styles.from}> 起</Label>}
        </Label>
      )}
    </View>
  );
}

/**
 * Expects a sku that is on the market, which MarketingBlock checks first. The countdown needs a
 * campaign other than 2 and an end that endsSoon accepts.
 */
function Campaign({ goods, sku }: { goods: GoodsDetail; sku: Sku }) {
  const campaign = campaignOf(sku);
  const isGroup = campaign === 1 || campaign === 4;
  // pays is what the student pays now, price what the SKU costs without the campaign. Either may
  // be undefined and is then not drawn.
  const [pays, price] = [priceOf(sku.after_discount_price), priceOf(sku.price)];
  // Campaigns 3 and 4 set the old price beside the new one. If the two are 80 and 100, campaign 3
  // shows ¥80 and a struck ¥100, and a screen reader says ¥80，原价¥100, since the line through a
  // price can't be heard. Campaign 1 shows ¥80 alone.
  const isReduced = (campaign === 3 || campaign === 4) && price !== undefined;
  const background = `/rn/app/mall/${isGroup ? 'groupCampaign' : 'campaign'}.png`;
  return (
    <OnPicture source={{ uri: picture(background) }} style={styles.campaign}>
      <View style={styles.row}>
        <Label accessibilityLabel={isReduced ? `¥${pays ?? ''}，原价¥${price}` : undefined} style={styles.red}>
          {pays !== undefined && `¥${pays}`}
          {isReduced && <Label style={styles.struck}> ¥{price}</Label>}
        </Label>
        <View style={styles.time}>
          <Label style={styles.label}>{filterGoodsMarketName(campaign, sku)}</Label>
          {campaign !== 2 && endsSoon(sku) && <GroupCountDown isPlain until={getTimeStamp(sku.end_date)} />}
        </View>
      </View>
      <Facts goods={goods} />
    </OnPicture>
  );
}

const styles = StyleSheet.create({
  plain: { paddingHorizontal: size(15), paddingBottom: size(12), gap: size(8) },
  campaign: { padding: size(15), gap: size(10), backgroundColor: '#FFF6F1' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fact: { fontSize: font(12), color: colors.textFaint },
  red: { fontSize: font(22), fontWeight: 'bold', color: colors.alert },
  from: { fontSize: font(12), fontWeight: 'normal' },
  struck: {
    fontSize: font(13),
    fontWeight: 'normal',
    color: colors.textFaint,
    textDecorationLine: 'line-through',
  },
  time: { alignItems: 'flex-end', gap: size(4) },
  label: { fontSize: font(13), fontWeight: 'bold', color: '#957B5B' },
});
