/*
 * Draws the goods of an order as a card: the name, then category and sku with the price, then the
 * fee, the coupon and the total. The amounts arrive ready in prices, so nothing is added up here.
 * The fee and the coupon have a line only where their amount isn't undefined, which means that a
 * discount of 0 still shows. Without an order the names stay empty.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { OrderConfirmation } from '../../../services/ordering';
import type { Prices } from './choices';
import { panel } from './panel';

/**
 * The name takes the free width, which keeps the price at the right edge. The price comes as
 * finished text, because its sign differs.
 */
const Line = ({ name, price }: { name: string; price: string }) => (
  <View style={styles.line}>
    <Label style={styles.name}>{name}</Label>
    <Label style={panel.price}>{price}</Label>
  </View>
);

/** The goods, and how their price comes about. */
export const OrderGoodsCard = ({ order, prices }: { order?: OrderConfirmation; prices: Prices }) => (
  <View style={[panel.card, styles.card]}>
    <Label style={styles.title}>{order?.name}</Label>
    <Line name={[order?.category_name, order?.sku_name].filter(Boolean).join(' | ')} price={`¥${prices.price}`} />
    {prices.express !== undefined && <Line name="快递" price={`¥${prices.express}`} />}
    {prices.discount !== undefined && <Line name="优惠券" price={`-￥${prices.discount}`} />}
    <View style={styles.rule} />
    <Label style={styles.total}>
      合计<Label style={styles.amount}> ¥{prices.total}</Label>
    </Label>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: size(12) },
  title: { fontSize: font(16), lineHeight: font(23), fontWeight: 'bold', color: colors.text },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: size(12) },
  name: { flex: 1, fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: colors.divider },
  total: { textAlign: 'right', fontSize: font(14), color: colors.text },
  amount: { fontSize: font(16), fontWeight: 'bold', color: colors.alert },
});
