import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors, size } from '../../../components/theme';

/** A white card of the page. */
export const Block = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.block, style]} />;

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  block: { width: size(343), padding: size(16), borderRadius: size(8), backgroundColor: colors.card },
  divider: { height: 1, marginVertical: size(14), backgroundColor: colors.line },
});
