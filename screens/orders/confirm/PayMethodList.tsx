/*
 * Lists the payment channels as radio rows and marks the chosen one. The caller holds the choice:
 * a tap only hands the row's channel to onChoose, and the mark moves once that channel comes back
 * as a prop.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, size } from '../../../components/theme';
import { panel } from './panel';
import type { Channel } from './paying';

/**
 * The order here is the order on the screen. The assertion keeps each channel as the literal 1 or
 * 2; widened to number it wouldn't fit Channel.
 */
const methods = [
  { channel: 1, name: '微信支付', logo: require('../../../app/assets/images/order/wechat.png') },
  { channel: 2, name: '支付宝支付', logo: require('../../../app/assets/images/order/alipay.png') },
] as const;

interface PayMethodListProps {
  channel: Channel;
  onChoose: (channel: Channel) => void;
}

/**
 * The prop is renamed to chosen because channel is the row's own inside the map. The row at place
 * 0 gets no top border, so lines stand only between rows.
 */
export const PayMethodList = ({ channel: chosen, onChoose }: PayMethodListProps) => (
  <View style={[panel.card, styles.card]}>
    {methods.map(({ channel, name, logo }, place) => (
      <PressArea
        accessibilityRole="radio"
        aria-checked={channel === chosen}
        key={channel}
        onPress={() => onChoose(channel)}
        style={[panel.row, styles.row, place > 0 && styles.next]}
      >
        <Image source={logo} style={styles.logo} />
        <Label style={[panel.text, styles.name]}>{name}</Label>
        {channel === chosen && (
          <Image source={require('../../../app/assets/images/my/switch_icon.png')} style={styles.mark} />
        )}
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  row: { height: size(52) },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.divider },
  logo: { width: size(24), height: size(24) },
  name: { flex: 1 },
  mark: { width: size(18), height: size(18) },
});
