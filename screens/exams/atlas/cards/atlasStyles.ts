import { StyleSheet } from 'react-native';
import { colors, font, size } from '../../../../components/theme';

/** What the atlas's reports share. */
export const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: size(16), paddingVertical: size(20) },
  next: { marginTop: size(16) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: font(14), fontWeight: '500', color: colors.text },
  soft: { color: colors.textSoft },
  legend: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  legendText: { fontSize: font(12), fontWeight: '500', color: colors.textSoft },
});
