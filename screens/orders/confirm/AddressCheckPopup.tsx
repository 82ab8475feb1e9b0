/*
 * Asks for a last look at the delivery address, with ways to close, to change it or to go on to
 * paying. It keeps no state: the parent decides on `visible`, and no tap hides the popup by
 * itself. The picture lies on top but lets touches through to the press areas below, so their
 * places have to match what is drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';

interface AddressCheckPopupProps {
  visible: boolean;
  /**
   * Called by the dialog's way back and by a tap anywhere on the head, which is one large press
   * area.
   */
  onClose: () => void;
  onChange: () => void;
  onPay: () => void;
}

/** Has the address looked at before goods are sent there. Its buttons are part of a picture, and plain words until that is there. */
export const AddressCheckPopup = ({ visible, onClose, onChange, onPay }: AddressCheckPopupProps) => (
  <Dialog onBack={onClose} visible={visible}>
    <View accessibilityViewIsModal style={styles.card}>
      <View style={styles.head}>
        <Label accessibilityRole="header" style={styles.title}>
          请核对收货地址
        </Label>
        <PressArea accessibilityLabel="关闭" onPress={onClose} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.buttons}>
        <PressArea onPress={onChange} style={styles.button}>
          <Label style={styles.name}>修改地址</Label>
        </PressArea>
        <PressArea onPress={onPay} style={styles.button}>
          <Label style={styles.name}>确认支付</Label>
        </PressArea>
      </View>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Image
          resizeMode="stretch"
          source={{ uri: picture('/rn/app/order/addressCheck.png') }}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </View>
  </Dialog>
);

/**
 * The shares follow the picture and scale with the card. A card 300 wide is 300 × 0.97 = 291 high;
 * the head takes 30% of that, about 87, and the two buttons halve the width of the rest.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    aspectRatio: 1 / 0.97,
    borderRadius: size(12),
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  head: { height: '30%', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  buttons: { flex: 1, flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(16), color: colors.brand },
});
