/*
 * Shows a card for each mailing already asked for, with its time, its groups of materials sorted
 * by id, and a link to its parcel. It keeps no state and opens no page itself, but hands the order
 * number to the caller. Without mailings, one card says so.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import type { Mailing } from '../../../../services/afterSales';
import { listGroups } from './groups';
import { materialStyles, NamedMaterials } from './Materials';

interface AlreadyApplyForProps {
  mailings: readonly Mailing[];
  /** Gets the number of the mailing's parcel. */
  onOpen: (orderNo: string) => void;
}

/**
 * The link is drawn only where there is an order_no, so onOpen does not get an empty one. The key
 * joins the time and the group ids: freights with 3 and 5 end it in "3,5".
 */
export const AlreadyApplyFor = ({ mailings, onOpen }: AlreadyApplyForProps) =>
  mailings.length ? (
    mailings.map(({ create_time, order_no, freights }) => (
      <View key={`${create_time} ${Object.keys(freights ?? {})}`} style={[materialStyles.card, styles.card]}>
        <View style={styles.head}>
          <Label style={styles.time}>申请时间：{create_time}</Label>
          {order_no ? (
            <PressArea hitSlop={14} onPress={() => onOpen(order_no)}>
              <Label style={styles.link}>查看物流</Label>
            </PressArea>
          ) : null}
        </View>
        {listGroups(freights).map((group) => (
          <NamedMaterials group={group} key={group.id} />
        ))}
      </View>
    ))
  ) : (
    <View style={materialStyles.card}>
      <Label style={materialStyles.nothing}>没有已申请的资料</Label>
    </View>
  );

const styles = StyleSheet.create({
  card: { gap: size(14) },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: font(13), color: colors.textFaint },
  link: { fontSize: font(13), color: colors.brand },
});
