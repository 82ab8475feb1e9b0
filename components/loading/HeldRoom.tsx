import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from '../../core/store';
import { noteMove } from '../strayTap';
import { colors, size } from '../theme';
import { heightOf, keepHeight } from './rooms';
import type { Loaded } from './useLoaded';

interface HeldRoomProps {
  /** The block's own: by it its height is known again. */
  name: string;
  /** What brings it. */
  loaded: Pick<Loaded<unknown>, 'state' | 'data'>;
  /** As high as it is for most students, in the design: it stands for those who haven't been here. */
  usual: number;
  /** Nothing where the school has nothing, and then no room stays. */
  children: ReactNode;
}

/**
 * Keeps a block's place on a page while its answer is out, as high as this student last saw it for this major: what stands
 * below stays under the finger.
 */
export function HeldRoom({ name, loaded: { state, data }, usual, children }: HeldRoomProps) {
  const userId = useSelector(({ app }) => app.user.id);
  const majorId = useSelector(({ app }) => app.currentMajor.majorId);
  const key = `${userId} ${majorId} ${name}`;
  const start = () => ({ key, height: heightOf(key) ?? size(usual), isOut: true });
  const [held, setHeld] = useState(start);
  const room = held.key === key ? held : start();
  const isOut = room.isOut && state === 'loading' && data === undefined;
  // Once its answer, or a failure, is here, the room never opens again by itself.
  if (room !== held || isOut !== room.isOut) setHeld({ ...room, isOut });

  const isNone = !isOut && !children;
  const isKnown = state === 'loaded';
  const placed = useRef('');
  const stand = (height: number) => {
    // What changes later is what the student does there.
    if (placed.current !== key && Math.abs(height - room.height) > 1) noteMove();
    placed.current = key;
    if (isKnown) keepHeight(key, height);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when it has gone.
  useEffect(() => {
    if (isNone) stand(0);
  }, [isNone, isKnown, key]);

  if (isOut) {
    if (room.height === 0) return null;
    return <View style={{ height: room.height, borderRadius: size(8), backgroundColor: colors.waiting }} />;
  }
  return isNone ? null : <View onLayout={({ nativeEvent }) => stand(nativeEvent.layout.height)}>{children}</View>;
}
