import { StyleSheet } from 'react-native';
import { colors, font, size } from '../../../components/theme';

/** The look that the page's blocks share. */
export const panel = StyleSheet.create({
  card: { padding: size(15), borderRadius: size(8), backgroundColor: colors.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  text: { fontSize: font(14), color: colors.text },
  price: { fontSize: font(14), color: colors.alert },
});
