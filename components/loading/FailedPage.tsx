import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellReason } from '../../core/messages';
import { isNobodyIn, signInVisitor } from '../../core/startUp/visitor';
import { useSelector } from '../../core/store';
import { DefContents } from '../defaultPages';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { useSaid } from '../useSaid';

/** What the picture takes with its text and button, and room around them. */
const enough = size(370);

/**
 * In place of what could not be loaded, with a way to try again. Without anybody signed in the school gives nothing: then
 * the page waits for a visitor's sign-in, and loads by itself.
 */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  const isWaiting = useSelector(({ app }) => isNobodyIn(app));
  // A page has room for the picture, a block of one hasn't. Until that is known, and behind another tab, it is 0.
  const [room, setRoom] = useState(0);
  function retry() {
    if (isWaiting) signInVisitor().catch((error) => tellReason(undefined, error));
    onRetry();
  }
  const note = isWaiting ? '正在连接学校，请稍候…' : '加载失败了，请稍候重试!';
  useSaid(note, 0);
  return (
    <View
      role="status"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={[styles.place, room === 0 && styles.unseen]}
    >
      {room >= enough ? (
        <View style={styles.whole}>
          <DefContents btnName="重试" goShoppingMall={retry} msg={note} type="failed" />
        </View>
      ) : (
        <View style={styles.block}>
          <Label style={styles.note}>{note}</Label>
          <PressArea onPress={retry} style={styles.retry}>
            <Label style={styles.retryText}>重试</Label>
          </PressArea>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, minHeight: size(120) },
  // Neither form is seen to give way to the other.
  unseen: { opacity: 0 },
  // In the middle: a short message that says why it has failed covers the picture, not the button.
  whole: { flex: 1, justifyContent: 'center', paddingBottom: size(73) },
  block: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: font(12), color: colors.textFaint },
  retry: { marginTop: size(20), minHeight: 40, paddingHorizontal: size(30), justifyContent: 'center' },
  retryText: { fontSize: font(14), color: colors.brand },
});
