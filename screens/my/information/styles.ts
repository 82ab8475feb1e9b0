import { StyleSheet } from 'react-native';
import { colors, font, size } from '../../../components/theme';

export const { page, card } = StyleSheet.create({
  page: { padding: size(16), gap: size(12) },
  card: { padding: size(16), gap: size(10), borderRadius: 8, backgroundColor: colors.card },
});

export const text = StyleSheet.create({
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  bold: { fontSize: font(13), lineHeight: font(21), fontWeight: 'bold', color: colors.text },
  plain: { fontSize: font(13), lineHeight: font(21), fontWeight: 'normal', color: colors.textSoft },
  link: { color: colors.brand, textDecorationLine: 'underline' },
});
