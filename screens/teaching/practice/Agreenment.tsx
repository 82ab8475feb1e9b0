import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

/** No page leads here. */
export const Agreenment = () => <Label style={styles.text}>试讲协议</Label>;

const styles = StyleSheet.create({ text: { padding: size(15), fontSize: font(14), color: colors.text } });
