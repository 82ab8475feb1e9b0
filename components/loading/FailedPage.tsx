import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

/** In place of what could not be loaded, with a way to try again. */
export const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <Label style={styles.note}>加载失败了，请稍候重试!</Label>
    <PressArea onPress={onRetry} style={styles.retry}>
      <Label style={styles.retryText}>重试</Label>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: size(120), alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: font(12), color: colors.textFaint },
  retry: { marginTop: size(20), minHeight: 40, paddingHorizontal: size(30), justifyContent: 'center' },
  retryText: { fontSize: font(14), color: colors.brand },
});
