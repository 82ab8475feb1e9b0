/*
 * Shows a text on a card with a button under it that leads to customer service. The press hands
 * `service` on to `contactAboutOrder`, which answers a missing one with a toast, so the button is
 * drawn either way.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { ServiceContact } from '../../../services/goodsDetail';
import { contactAboutOrder } from './contact';

/** In place of parcels and materials that aren't in print yet. */
export const PresaleNotice = ({ text, service }: { text: string; service?: ServiceContact }) => (
  <View style={styles.page}>
    <View style={styles.card}>
      <Label style={styles.text}>{text}</Label>
    </View>
    <Button
      onPress={() => contactAboutOrder(service)}
      style={styles.button}
      text="联系客服"
      textStyle={styles.buttonText}
    />
  </View>
);

/**
 * The button's radius is half its height, size(20) for size(40), which makes its ends round;
 * change the two together.
 */
const styles = StyleSheet.create({
  page: { padding: size(16), alignItems: 'center', gap: size(30) },
  card: { width: '100%', padding: size(20), borderRadius: size(8), backgroundColor: colors.card },
  text: { fontSize: font(14), lineHeight: font(22), textAlign: 'center', color: colors.text },
  button: { width: size(234), height: size(40), borderRadius: size(20), backgroundColor: colors.brand },
  buttonText: { fontSize: font(16), color: '#FFFFFF' },
});
