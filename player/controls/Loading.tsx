import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSaid } from '../../components/useSaid';
import { patience } from '../../components/useWaitingSign';

const overshoot = Easing.back(1);

const move = (value: Animated.Value, toValue: number, duration: number, easing?: typeof overshoot) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: false });

/** Shows that a video loads. */
export const Loading = ({ theme, loading = true }: { theme: string; loading?: boolean }) =>
  loading && <MovingBar theme={theme} />;

function MovingBar({ theme }: { theme: string }) {
  const [width] = useState(() => new Animated.Value(10));
  const [shift] = useState(() => new Animated.Value(-50));
  useEffect(() => {
    const loops = [
      Animated.sequence([move(width, 75, 750, overshoot), move(width, 10, 250)]),
      Animated.sequence([move(shift, 50, 1000, overshoot), move(shift, -50, 1000, overshoot)]),
    ].map((turn) => Animated.loop(turn));
    for (const loop of loops) loop.start();
    return () => {
      for (const loop of loops) loop.stop();
    };
  }, [width, shift]);
  useSaid('视频加载中', patience);
  return (
    <View accessibilityLabel="视频加载中" accessible style={styles.room}>
      <Animated.View style={[styles.bar, { width, backgroundColor: theme, transform: [{ translateX: shift }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { height: 5, borderRadius: 2.5 },
});
