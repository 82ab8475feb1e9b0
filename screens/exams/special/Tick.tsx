import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { colors } from '../../../components/theme';

/** The circle before what can be chosen. */
export const Tick = ({ isOn }: { isOn: boolean }) =>
  isOn ? <IconFont color={colors.brand} name="zu40471" size={20} /> : <View style={styles.ring} />;

const styles = StyleSheet.create({
  ring: { width: 18, height: 18, margin: 1, borderRadius: 9, borderWidth: 1, borderColor: colors.textFaintest },
});
