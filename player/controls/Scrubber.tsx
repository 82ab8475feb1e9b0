import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '../../components/Slider';
import { os } from '../../platform/os';
import type { PlayerTheme } from './theme';

export interface ScrubberProps {
  /** The played share, from 0 to 1, as are the values that it tells. */
  progress: number;
  /** Of the video, in seconds; 0 while it is unknown, when there is no place to choose. */
  duration: number;
  theme: Pick<PlayerTheme, 'scrubberThumb' | 'scrubberBar'>;
  /** While the thumb moves. */
  onSeek: (progress: number) => void;
  /** Once it is let go. */
  onSeekRelease: (progress: number) => void;
}

/** An Android phone's slider has 128 steps by itself, each a minute of a long lesson. */
const fewestSteps = 128;

/** Seeks in a video, by a second at most. */
export function Scrubber({ progress, duration, theme, onSeek, onSeekRelease }: ScrubberProps) {
  const played = Number.isFinite(progress) ? progress : 0;
  // What plays on meanwhile would pull the thumb from under the finger.
  const [held, setHeld] = useState<number>();
  const isTouched = useRef(false);
  return (
    <View style={styles.room}>
      <Slider
        accessibilityLabel="播放进度"
        disabled={!duration}
        maximumTrackTintColor="rgba(255, 255, 255, 0.5)"
        minimumTrackTintColor={theme.scrubberBar}
        onSlidingComplete={(value) => {
          isTouched.current = false;
          setHeld(undefined);
          onSeekRelease(value);
        }}
        onSlidingStart={() => {
          isTouched.current = true;
          setHeld(played);
        }}
        // A step of a screen reader or a keyboard is all there is of it.
        onValueChange={(value) => (isTouched.current ? onSeek(value) : onSeekRelease(value))}
        step={1 / Math.max(duration, fewestSteps)}
        style={styles.slider}
        tapToSeek
        thumbSize={os === 'ios' ? 15 : undefined}
        thumbTintColor={theme.scrubberThumb}
        value={held ?? played}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  slider: { height: 30, marginHorizontal: os === 'ios' ? 0 : -6 },
});
