import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type ImageProps, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useFront } from '../core/navigation';
import { screenW } from '../core/screen';
import { PressArea } from './PressArea';
import { size } from './theme';

interface Banner {
  img?: string;
  url?: string;
}

interface SwipeimgProps<B extends Banner> {
  imgList: readonly B[];
  /** "tk": a banner's picture is its `img`; else its `url`. */
  istype?: string;
  /** Seconds that each picture stays. */
  autoTime?: number;
  /** Turns forwards, or backwards. */
  isloop?: boolean;
  imgResizeMode?: ImageProps['resizeMode'];
  onDetail?: (banner: B) => void;
  marginTop?: number;
}

/**
 * A picture carousel without ends: the last picture stands once more before the first, and the first after the last.
 * Whoever arrives there is put where the original stands.
 */
export function Swipeimg<B extends Banner>({
  imgList,
  istype,
  autoTime = 3,
  isloop = false,
  imgResizeMode = 'cover',
  onDetail,
  marginTop = 0,
}: SwipeimgProps<B>) {
  const count = imgList.length;
  const pages = count > 1 ? [...imgList.slice(-1), ...imgList, ...imgList.slice(0, 1)] : imgList;
  const list = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(screenW);
  /** The place in `pages`. */
  const [place, setPlace] = useState(1);
  const [held, setHeld] = useState(false);
  const front = useFront();

  const show = (next: number, animated: boolean) => list.current?.scrollTo({ x: next * width, animated });
  function follow(x: number) {
    const next = x / width;
    if (count < 2 || Math.abs(next - Math.round(next)) > 0.01) return;
    const original = next < 0.5 ? count : next > count + 0.5 ? 1 : Math.round(next);
    if (original !== Math.round(next)) show(original, false);
    setPlace(original);
  }

  const turn = useEffectEvent(() => show(place + (isloop ? 1 : -1), true));
  const turning = front && !held && count > 1;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every picture gets its full time, however it came.
  useEffect(() => {
    if (!turning) return;
    const timer = setInterval(() => turn(), autoTime * 1000);
    return () => clearInterval(timer);
  }, [turning, autoTime, place]);

  const start = useEffectEvent(() => show(place, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone or another list begins at a whole page.
  useEffect(() => start(), [width, count]);

  return (
    <View
      onLayout={({ nativeEvent }) => nativeEvent.layout.width && setWidth(nativeEvent.layout.width)}
      style={[styles.box, { marginTop }]}
    >
      <ScrollView
        horizontal
        // An iPhone may keep the last step of a movement to itself.
        onMomentumScrollEnd={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        onTouchCancel={() => setHeld(false)}
        onTouchEnd={() => setHeld(false)}
        onTouchStart={() => setHeld(true)}
        pagingEnabled
        ref={list}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
      >
        {pages.map((banner, index) => (
          <PressArea
            accessibilityLabel={`图片${((index - 1 + count) % count) + 1}`}
            activeOpacity={0.5}
            // biome-ignore lint/suspicious/noArrayIndexKey: two pages may show the same banner.
            key={index}
            onPress={() => onDetail?.(banner)}
            style={[styles.page, { width }]}
          >
            <Image
              resizeMode={imgResizeMode}
              source={{ uri: istype === 'tk' ? banner.img : banner.url }}
              style={styles.picture}
            />
          </PressArea>
        ))}
      </ScrollView>
      <View pointerEvents="none" style={styles.dots}>
        {count > 1 &&
          imgList.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
            <View key={index} style={[styles.dot, index === place - 1 && styles.current]} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: size(90), borderRadius: 8, overflow: 'hidden' },
  pages: { flexGrow: 0 },
  page: { alignItems: 'center' },
  picture: { width: size(345), height: size(90), borderRadius: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: -10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  current: { backgroundColor: '#FFFFFF' },
});
