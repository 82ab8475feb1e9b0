import type { ReactNode } from 'react';
import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { ListFoot } from '../../../components/loading/ListFoot';
import type { usePages } from '../../../components/loading/usePages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';

interface TabContentProps<T> {
  list: Pick<ReturnType<typeof usePages<unknown, T>>, 'loaded' | 'state' | 'isEnd' | 'more' | 'retry'>;
  /** What there is in place of nothing. */
  nothing: { picture: ImageSourcePropType; text: string };
  children: (entries: readonly T[]) => ReactNode;
}

const words = { more: '更多精彩点击继续…', loading: '正在加载更多...', end: '我是有底线的~' };

/** What one tab of a teacher's page lists. What can't be had reads as none. */
export const TabContent = <T,>({ list, nothing, children }: TabContentProps<T>) => (
  <WhenLoaded
    empty={
      <View style={styles.centre}>
        <Image resizeMode="contain" source={nothing.picture} style={styles.picture} />
        <Label style={styles.text}>{nothing.text}</Label>
      </View>
    }
    failedIsEmpty
    loaded={list.loaded}
    loading={
      <View style={styles.centre}>
        <ActivityIndicator color={colors.brand} size="small" />
        <Label style={styles.text}>正在加载...</Label>
      </View>
    }
  >
    {(entries) => (
      <>
        {children(entries)}
        <ListFoot list={list} words={words} />
      </>
    )}
  </WhenLoaded>
);

const styles = StyleSheet.create({
  centre: { alignItems: 'center', paddingTop: size(40), gap: size(16) },
  picture: { width: size(210), height: size(134) },
  text: { fontSize: font(13), color: colors.textFaint },
});
