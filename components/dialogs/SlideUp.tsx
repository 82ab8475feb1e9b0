import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { screenH } from '../../core/screen';

/** Rises from below the screen when it is first drawn. */
export function SlideUp({ style, ...rest }: ViewProps) {
  const [translateY] = useState(() => new Animated.Value(screenH));
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const slide = Animated.timing(translateY, { toValue: 0, duration: 300, easing, useNativeDriver: true });
    slide.start();
    return () => slide.stop();
  }, [translateY]);
  return <Animated.View {...rest} style={[style, { transform: [{ translateY }] }]} />;
}
