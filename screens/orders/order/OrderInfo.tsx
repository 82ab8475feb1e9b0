import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { useParams } from '../../../core/navigation';
import type { OrderDetail } from '../../../services/orders';
import { skuLine } from '../labels';
import { Block, Divider } from './Block';
import { orderRows } from './blocks';
import { Row } from './Row';
import { isOnOrderServer } from './useOrder';

/** What was ordered, when, and what it has cost. */
export function OrderInfo({ order }: { order: OrderDetail }) {
  const params = useParams<'OrderDetails'>();
  const sku = isOnOrderServer(params) && skuLine(order.snap_items);
  return (
    <Block>
      <Label style={styles.name}>{order.snap_name}</Label>
      {sku ? <Label style={styles.sku}>{sku}</Label> : null}
      <Label style={styles.about}>{order.snap_title}</Label>
      <Divider />
      {orderRows(order).map(({ name, value, isPrice }) => (
        <Row key={name} name={name} style={isPrice && styles.price} value={value} />
      ))}
      <Divider />
      <View style={styles.total}>
        <Label style={styles.paid}>实付款</Label>
        {filterDataisNull(order.total_price) && (
          <Label style={styles.currency}>
            ¥<Label style={styles.amount}>{order.total_price}</Label>
          </Label>
        )}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  sku: { marginTop: size(8), fontSize: font(13), color: colors.textSoft },
  about: { marginTop: size(6), fontSize: font(12), color: colors.textFaint },
  price: { color: colors.alert },
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: size(8) },
  paid: { fontSize: font(14), color: colors.text },
  currency: { fontSize: font(13), fontWeight: 'bold', color: colors.alert },
  amount: { fontSize: font(20) },
});
