import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FadeProps } from './Fade';

const fadeTime = 200;

/** The browser's own animation: the phones' library would be a tenth of what the page loads at the start. */
export function Fade({ visible, onGone, style, ...rest }: FadeProps) {
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(onGone, fadeTime);
    return () => clearTimeout(timer);
  }, [visible, onGone]);
  return <View {...rest} style={[style, visible ? styles.coming : styles.going]} />;
}

const fade = (from: number, to: number) =>
  ({
    opacity: to,
    animationDuration: `${fadeTime}ms`,
    animationKeyframes: { from: { opacity: from }, to: { opacity: to } },
  }) as ViewStyle;

const styles = StyleSheet.create({ coming: fade(0, 1), going: fade(1, 0) });
