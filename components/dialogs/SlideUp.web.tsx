import { View, type ViewProps, type ViewStyle } from 'react-native';

const rising = {
  animationDuration: '300ms',
  animationTimingFunction: 'ease-in-out',
  animationKeyframes: { from: { transform: 'translateY(100vh)' }, to: { transform: 'none' } },
} as ViewStyle;

/** The browser's own animation stays smooth while a long list is being drawn. */
export const SlideUp = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, rising]} />;
