import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

/** A thin line with the played share, from 0 to 1. */
export function ProgressBar({ progress, theme }: { progress: number; theme: string }) {
  const [played] = useState(() => new Animated.Value(progress));
  useEffect(() => {
    const slide = Animated.timing(played, { toValue: progress, duration: 250, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [played, progress]);
  const width = played.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View style={styles.line}>
      <Animated.View style={[styles.played, { width, backgroundColor: theme }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 3, backgroundColor: 'rgba(255, 255, 255, 0.25)' },
  played: { height: 3 },
});
