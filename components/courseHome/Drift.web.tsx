/*
 * Moves its content to the left without end by handing keyframes to the browser through the style;
 * a distance of zero or less leaves it still.
 */
import { View, type ViewStyle } from 'react-native';
import type { DriftProps } from './Drift';

/**
 * Distance over speed gives the seconds of one round: 300 at a speed of 30 takes 10s. Each round
 * then jumps back to 0.
 */
const drift = (distance: number, speed: number) =>
  ({
    animationDuration: `${distance / speed}s`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
    animationKeyframes: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: -distance }] },
    },
  }) as ViewStyle;

/** The browser's own animation, as in `Fade`. */
export const Drift = ({ distance, speed, style, ...rest }: DriftProps) => (
  <View {...rest} style={[style, distance > 0 && drift(distance, speed)]} />
);
