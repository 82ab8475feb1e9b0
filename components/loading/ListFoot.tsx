import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

interface Words {
  /** Left out where the list asks for the next page by itself. */
  more?: string;
  loading?: string;
  end?: string;
  failed?: string;
}

interface ListFootProps {
  list: { state: 'loading' | 'loaded' | 'failed'; isEnd: boolean; more: () => unknown; retry: () => unknown };
  words?: Words;
}

const usual: Words = { more: '加载更多...', loading: '正在加载...', failed: '加载失败了，点击重试' };

/** Stands below a list that grows: what is going on, and what a tap does. */
export function ListFoot({ list: { state, isEnd, more, retry }, words }: ListFootProps) {
  const texts = { ...usual, ...words };
  if (state === 'loading')
    return (
      <View accessibilityLiveRegion="polite" style={styles.foot}>
        <ActivityIndicator color={colors.textFaint} size="small" />
        <Label style={styles.text}>{texts.loading}</Label>
      </View>
    );
  const [text, press] = state === 'failed' ? [texts.failed, retry] : isEnd ? [texts.end] : [texts.more, more];
  if (!text) return null;
  return (
    <PressArea disabled={!press} onPress={() => void press?.()} style={styles.foot}>
      <Label style={styles.text}>{text}</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(8) },
  text: { fontSize: font(14), color: colors.textFaint },
});
