import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { size } from '../../../components/theme';
import { picture } from '../../../core/settings';

/** A scale whose needle runs from its start to the angle, 180 degrees being the scale's end. */
export function Gauge({ angle }: { angle: number }) {
  const [degrees] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = Animated.timing(degrees, {
      toValue: angle,
      duration: 3000,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    sweep.start();
    return () => sweep.stop();
  }, [degrees, angle]);
  const rotate = degrees.interpolate({ inputRange: [0, 180], outputRange: ['0deg', '180deg'] });
  return (
    <View style={styles.gauge}>
      <Image source={{ uri: picture('/rn/app/tiku/forecast/dashboard.png') }} style={StyleSheet.absoluteFill} />
      <Animated.Image
        source={{ uri: picture('/rn/app/tiku/forecast/pointer.png') }}
        style={[styles.needle, { transform: [{ rotate }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { width: size(176), height: size(94) },
  // Its right end lies on the middle of the scale's base, about which it turns.
  needle: {
    position: 'absolute',
    left: size(11),
    bottom: 0,
    width: size(80),
    height: size(21),
    transformOrigin: 'right',
  },
});
