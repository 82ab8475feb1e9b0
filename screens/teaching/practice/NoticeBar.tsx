import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

/** What the school has to say about handing in. */
export const NoticeBar = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.bar}>
      <Label style={styles.text}>{text}</Label>
    </View>
  ) : null;

const styles = StyleSheet.create({
  bar: { paddingVertical: size(8), paddingHorizontal: size(15), backgroundColor: '#FFF4EC' },
  text: { fontSize: font(12), lineHeight: font(18), color: colors.orange },
});
