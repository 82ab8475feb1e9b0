/*
 * Shows the recipient, phone number and address of an order, or a prompt to add an address when
 * there is none. In both cases the whole block is one press area, and the parent decides where a
 * tap leads.
 */
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { Address } from '../../../services/records';
import { addressText } from '../addresses/addressText';
import { panel } from './panel';

/** Who gets the goods, and where; a tap changes that. */
export const OrderAddressBlock = ({ address, onPress }: { address?: Address; onPress: () => void }) => (
  <PressArea onPress={onPress} style={[panel.card, styles.block]}>
    <View style={styles.texts}>
      {address && (
        <View style={panel.row}>
          <Label numberOfLines={1} style={styles.name}>
            {address.username}
          </Label>
          <Label style={styles.phone}>{address.telnumber}</Label>
        </View>
      )}
      <View style={panel.row}>
        <Image source={require('../../../app/assets/images/order/order_adress.png')} style={styles.icon} />
        <Label numberOfLines={2} style={address ? styles.address : styles.add}>
          {address ? addressText(address) : '添加收货地址'}
        </Label>
      </View>
    </View>
    <IconFont color={colors.textFaintest} name="you" size={16} />
  </PressArea>
);

/**
 * `name` may shrink and is held to one line, so a long name is cut and the phone number beside it
 * keeps its room. The block has a minimum height rather than a fixed one, which lets it grow when
 * the address needs its second line.
 */
const styles = StyleSheet.create({
  block: { minHeight: size(56), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  texts: { flex: 1, gap: size(8) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  phone: { fontSize: font(14), color: colors.textSoft },
  icon: { width: size(18), height: size(18) },
  address: { flex: 1, fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  add: { flex: 1, fontSize: font(15), color: colors.text },
});
