import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { os } from '../platform/os';

interface CardProps {
  color?: string;
  radius?: number;
  /** How far the shadow reaches. */
  elevation?: number;
  /** Of an iPhone's shadow. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A rounded panel, with the phone's own kind of shadow where one is asked for. */
export function Card({ color, radius, elevation, opacity, style, children }: CardProps) {
  const shadow: ViewStyle =
    os === 'ios'
      ? {
          shadowColor: color,
          shadowRadius: elevation,
          shadowOpacity: opacity,
          shadowOffset: { width: 0, height: 0 },
        }
      : { elevation };
  return <View style={[{ backgroundColor: color, borderRadius: radius }, shadow, style]}>{children}</View>;
}
