import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { useSaid } from '../useSaid';
import { patience } from '../useWaitingSign';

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
  // Most pages come by themselves while the student reads: then nothing is said.
  const [isAsked, setAsked] = useState(false);
  if (isAsked && state === 'loaded') setAsked(false);
  const isLoading = state === 'loading';
  useSaid(isAsked && isLoading ? texts.loading : undefined, patience);
  useSaid(isAsked && state === 'failed' ? texts.failed : undefined, 0);
  if (isLoading)
    return (
      <View style={styles.foot}>
        <ActivityIndicator color={colors.textFaint} size="small" />
        <Label style={styles.text}>{texts.loading}</Label>
      </View>
    );
  const [text, press] = state === 'failed' ? [texts.failed, retry] : isEnd ? [texts.end] : [texts.more, more];
  if (!text) return null;
  function ask() {
    press?.();
    setAsked(true);
  }
  return (
    <PressArea disabled={!press} onPress={ask} style={styles.foot}>
      <Label style={styles.text}>{text}</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(8) },
  text: { fontSize: font(14), color: colors.textFaint },
});
