import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { DriftProps } from './Drift';

/** The browser's own animation moves it by its own width; what it holds reaches beyond that. */
export const Drift = ({ distance, speed, style, ...rest }: DriftProps) => (
  <View
    {...rest}
    style={[
      style,
      distance > 0 && [styles.moving, { width: distance, animationDuration: `${distance / speed}s` } as ViewStyle],
    ]}
  />
);

const styles = StyleSheet.create({
  moving: {
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
    animationKeyframes: { from: { transform: 'none' }, to: { transform: 'translateX(-100%)' } },
  } as ViewStyle,
});
