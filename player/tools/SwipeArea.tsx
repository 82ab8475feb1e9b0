import { type ReactNode, useId, useRef, useState } from 'react';
import { type GestureResponderEvent, type HostInstance, StyleSheet, View } from 'react-native';
import { isStray } from '../../components/strayTap';
import { brightness } from '../../platform/brightness';
import type { Level } from '../../platform/level';
import { allWays, undoDrag } from '../../platform/mouse';
import { volume } from '../../platform/volume';
import { timeText } from '../controls/timeText';
import type { VideoHandle } from '../videoProps';
import { type Indicated, Indicator } from './Indicator';
import { type Point, stepped, swipeFrom } from './swipes';

interface SwipeAreaProps {
  video: Pick<VideoHandle, 'currentTime' | 'duration' | 'seekTo' | 'play'>;
  onTap?: () => void;
  children: ReactNode;
}

const pointOf = ({ nativeEvent }: GestureResponderEvent): Point => ({ x: nativeEvent.pageX, y: nativeEvent.pageY });

/**
 * Over a video: swipes up and down change the volume at the right and the brightness at the left, and go on doing so while
 * the finger moves. Those to the side seek, from where the video was when the finger came down.
 */
export function SwipeArea({ video, onTap, children }: SwipeAreaProps) {
  const id = useId();
  const view = useRef<HostInstance>(null);
  const start = useRef<Point>({ x: 0, y: 0 });
  const place = useRef({ x: 0, y: 0, width: 0, height: 0 });
  /** Where the video was, and the share of it by which the finger has moved it since. */
  const sought = useRef({ from: 0, share: 0 });
  /** A finger lies on it, and whether it has moved. */
  const touch = useRef<'still' | 'moving'>(undefined);
  /** What the finger has made of each level: a phone has few steps, and what it took of a short move would be lost. */
  const levels = useRef<{ volume?: Promise<number>; brightness?: Promise<number> }>({});
  const [shown, setShown] = useState<Indicated>();

  const wayOf = (event: GestureResponderEvent) => {
    const { x, y } = pointOf(event);
    return { x: x - start.current.x, y: y - start.current.y };
  };
  async function change(kind: 'volume' | 'brightness', level: Level, step: number) {
    const changed = (levels.current[kind] ?? level.get()).then((before) => stepped(before, step, 1));
    levels.current[kind] = changed;
    try {
      const next = await changed;
      await level.set(next);
      if (touch.current) setShown({ kind, text: `${Math.round(100 * next)}%` });
    } catch (error) {
      console.log(error);
    }
  }
  const hasMoved = (event: GestureResponderEvent) => {
    const { x, y } = wayOf(event);
    return Math.max(Math.abs(x), Math.abs(y)) > 5;
  };
  function move(event: GestureResponderEvent) {
    if (hasMoved(event)) touch.current = 'moving';
    const { x, y, ...area } = place.current;
    const began = { x: start.current.x - x, y: start.current.y - y };
    const swipe = swipeFrom(began, area, wayOf(event));
    if (swipe.volume) void change('volume', volume, swipe.volume);
    if (swipe.brightness) void change('brightness', brightness, swipe.brightness);
    const { position: share = sought.current.share } = swipe;
    if (share !== sought.current.share && video.duration) {
      sought.current.share = share;
      const target = stepped(sought.current.from, share * video.duration, video.duration);
      // In this order: who plays a video at its end begins it anew.
      video.play();
      video.seekTo(target);
      setShown({ kind: 'position', text: timeText(target) });
    }
  }
  function end() {
    if (touch.current === 'moving') undoDrag();
    touch.current = undefined;
    levels.current = {};
    setShown(undefined);
  }
  return (
    <View
      onMoveShouldSetResponder={hasMoved}
      onResponderGrant={() => {
        touch.current = 'still';
        // Nothing else scrolls meanwhile.
        return true;
      }}
      onResponderMove={move}
      onResponderRelease={(event) => {
        // The second tap on a button that the first has taken away lands here.
        if (touch.current === 'still' && !isStray(event, id)) onTap?.();
        end();
      }}
      onResponderTerminate={end}
      onStartShouldSetResponder={() => true}
      onStartShouldSetResponderCapture={(event) => {
        start.current = pointOf(event);
        sought.current = { from: video.currentTime, share: 0 };
        view.current?.measureInWindow((x, y, width, height) => {
          place.current = { x, y, width, height };
        });
        return false;
      }}
      ref={view}
      style={[StyleSheet.absoluteFill, allWays]}
    >
      {/* Not the whole area: an iPhone would take the buttons on it for parts of one. */}
      {onTap && <View accessibilityLabel="视频" accessible style={StyleSheet.absoluteFill} />}
      {/* What is written there takes its place. */}
      <View pointerEvents="box-none" style={shown ? styles.aside : StyleSheet.absoluteFill}>
        {children}
      </View>
      {shown && <Indicator {...shown} />}
    </View>
  );
}

const styles = StyleSheet.create({ aside: { display: 'none' } });
