import { StyleSheet, View } from 'react-native';
import { tellReason } from '../../core/messages';
import { isNobodyIn, signInVisitor } from '../../core/startUp/visitor';
import { useSelector } from '../../core/store';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

/**
 * In place of what could not be loaded, with a way to try again. Without anybody signed in the school gives nothing: then
 * the page waits for a visitor's sign-in, and loads by itself.
 */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  const isWaiting = useSelector(({ app }) => isNobodyIn(app));
  function retry() {
    if (isWaiting) signInVisitor().catch((error) => tellReason(undefined, error));
    onRetry();
  }
  return (
    <View style={styles.page}>
      <Label style={styles.note}>{isWaiting ? '正在连接学校，请稍候…' : '加载失败了，请稍候重试!'}</Label>
      <PressArea onPress={retry} style={styles.retry}>
        <Label style={styles.retryText}>重试</Label>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: size(120), alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: font(12), color: colors.textFaint },
  retry: { marginTop: size(20), minHeight: 40, paddingHorizontal: size(30), justifyContent: 'center' },
  retryText: { fontSize: font(14), color: colors.brand },
});
