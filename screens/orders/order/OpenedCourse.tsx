import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { OrderDetail } from '../../../services/orders';
import { Block, Divider } from './Block';
import { isActivated, orderTime, waysIn } from './blocks';
import { Row } from './Row';
import { useWayIn } from './useWayIn';

/** What an activated order has opened, and the ways in. */
export function OpenedCourse({ order }: { order: OrderDetail }) {
  const { coming, enter } = useWayIn();
  const { snap_name, series_info: series } = order;
  if (!isActivated(order)) return null;
  return (
    <Block>
      <Label style={styles.title}>感谢您对Tarvel的信任</Label>
      <Divider />
      <Row name="激活课程" value={snap_name} />
      <Row name="激活到期时间" value={orderTime(series?.expire_time)} />
      {series && waysIn(series).length > 0 && <Divider />}
      {series &&
        waysIn(series).map(({ tab, name, button }) => (
          <View key={tab} style={styles.way}>
            <Label numberOfLines={1} style={styles.name}>
              {name}
            </Label>
            <PressArea accessibilityLabel={button} onPress={() => void enter(series, tab)} style={styles.button}>
              {coming === tab ? <Spinner says="正在加载..." /> : <Label style={styles.buttonText}>{button}</Label>}
            </PressArea>
          </View>
        ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  way: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  button: { minHeight: 40, justifyContent: 'center' },
  buttonText: { fontSize: font(14), color: colors.brand },
});
