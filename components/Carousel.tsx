import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFront } from '../core/navigation';
import { screenW } from '../core/screen';
import { outOfReach } from '../platform/outOfReach';

interface CarouselProps {
  count: number;
  /** Draws a page by its number, from 0. */
  draw: (page: number) => ReactNode;
  /** Seconds that each page stays; left out, it turns only by hand. */
  turnsAfter?: number;
  isBackwards?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The marks of the pages, and that of the one shown. */
  marksStyle?: StyleProp<ViewStyle>;
  markStyle?: StyleProp<ViewStyle>;
  currentMarkStyle?: StyleProp<ViewStyle>;
}

/**
 * Pages without ends: the last one stands once more before the first, and the first after the last. Whoever arrives
 * there is put where the original stands.
 */
export function Carousel({
  count,
  draw,
  turnsAfter = 0,
  isBackwards = false,
  style,
  marksStyle,
  markStyle,
  currentMarkStyle,
}: CarouselProps) {
  const numbers = Array.from({ length: count }, (_, number) => number);
  const pages = count > 1 ? [count - 1, ...numbers, 0] : numbers;
  const list = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(screenW);
  /** Where in `pages`. */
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

  const turn = useEffectEvent(() => show(place + (isBackwards ? -1 : 1), true));
  const turning = front && !held && count > 1 && turnsAfter > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every page gets its full time, however it came.
  useEffect(() => {
    if (!turning) return;
    const timer = setInterval(() => turn(), turnsAfter * 1000);
    return () => clearInterval(timer);
  }, [turning, turnsAfter, place]);

  const start = useEffectEvent(() => {
    const inside = Math.min(place, count);
    setPlace(inside || 1);
    show(inside, false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone, another list and one that came while the screen was covered begin at a whole page.
  useLayoutEffect(() => start(), [width, count, front]);

  return (
    <View
      onLayout={({ nativeEvent }) => nativeEvent.layout.width && setWidth(nativeEvent.layout.width)}
      style={[styles.box, style]}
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
        {pages.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the first and the last page stand there twice.
          <View {...outOfReach(count > 1 && index !== place)} key={index} style={{ width }}>
            {draw(page)}
          </View>
        ))}
      </ScrollView>
      <View pointerEvents="none" style={[styles.marks, marksStyle]}>
        {count > 1 &&
          numbers.map((number) => (
            <View
              key={number}
              style={[styles.mark, markStyle, number === place - 1 && (currentMarkStyle ?? styles.current)]}
            />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  pages: { flexGrow: 0 },
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: -10 },
  mark: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  current: { backgroundColor: '#FFFFFF' },
});
