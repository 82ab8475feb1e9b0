import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { FadeProps } from './Fade';

const fadeTime = 200;
const fade = (from: number, to: number) =>
  ({
    opacity: to,
    animationDuration: `${fadeTime}ms`,
    animationKeyframes: { from: { opacity: from }, to: { opacity: to } },
  }) as ViewStyle;

/** The browser's own animation: the phones' library would be a tenth of what the page loads at the start. */
export function Fade({ visible, onGone, style, ...rest }: FadeProps) {
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(onGone, fadeTime);
    return () => clearTimeout(timer);
  }, [visible, onGone]);
  return <View {...rest} style={[style, visible ? fade(0, 1) : fade(1, 0)]} />;
}
