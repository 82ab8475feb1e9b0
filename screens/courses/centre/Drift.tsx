import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

export interface DriftProps extends ViewProps {
  /** How far it moves to the left before it begins anew. */
  distance: number;
  /** In points a second. */
  speed: number;
}

/** Moves what it holds to the left, over and over. */
export function Drift({ distance, speed, style, ...rest }: DriftProps) {
  const [x] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!distance) return;
    const duration = (distance / speed) * 1000;
    const way = { toValue: -distance, duration, easing: Easing.linear, useNativeDriver: true };
    const moving = Animated.loop(Animated.timing(x, way));
    moving.start();
    return () => moving.stop();
  }, [distance, speed, x]);
  return <Animated.View {...rest} style={[style, { transform: [{ translateX: x }] }]} />;
}
