import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** The browser's own animation stays smooth while a long list is being drawn. */
export const SlideUp = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, styles.rising]} />;

const styles = StyleSheet.create({
  rising: {
    animationDuration: '300ms',
    animationTimingFunction: 'ease-in-out',
    animationKeyframes: { from: { transform: 'translateY(100vh)' }, to: { transform: 'none' } },
  } as ViewStyle,
});
