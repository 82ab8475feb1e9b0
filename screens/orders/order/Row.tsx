import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

/** A name with what belongs to it at the right. */
export const Row = ({ name, value, style }: { name: string; value?: string; style?: StyleProp<TextStyle> }) => (
  <View style={styles.row}>
    <Label style={styles.name}>{name}</Label>
    <Label style={[styles.value, style]}>{value}</Label>
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: size(28), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  name: { flexShrink: 0, fontSize: font(13), color: colors.textFaint },
  value: { flex: 1, minWidth: 0, fontSize: font(13), color: colors.text, textAlign: 'right' },
});
