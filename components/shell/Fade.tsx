import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

export interface FadeProps extends ViewProps {
  visible: boolean;
  /** It has faded away. */
  onGone: () => void;
}

const fadeTime = 200;

/** Fades in when drawn, and away when no longer visible. */
export function Fade({ visible, onGone, style, ...rest }: FadeProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: visible ? 1 : 0, duration: fadeTime, useNativeDriver: true });
    fading.start(({ finished }) => finished && !visible && onGone());
    return () => fading.stop();
  }, [visible, opacity, onGone]);
  return <Animated.View {...rest} style={[style, { opacity }]} />;
}
