import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useSelector } from '../../core/store';
import { createMoves, MovesContext } from '../strayTap';
import { colors, size } from '../theme';
import { heightOf, keepHeight } from './rooms';
import type { Loaded } from './useLoaded';

/** A move so short, in points, leaves everything under the finger that was there. */
const slight = 4;

/** Nobody has aimed yet at what has stood no longer, in ms. */
const glance = 300;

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

/** Around the content of a page whose blocks keep their room: a tap there doesn't land on what has just moved. */
export function HeldRooms({ children }: { children: ReactNode }) {
  const [moves] = useState(() => createMoves());
  return <MovesContext value={moves}>{children}</MovesContext>;
}

/**
 * Keeps a block's place on a page while its answer is out, as high as this student last saw it for this major: what stands
 * below stays under the finger.
 */
export function HeldRoom({ name, loaded: { state, data }, usual, children }: HeldRoomProps) {
  const userId = useSelector(({ app }) => app.user.id);
  // Without a subject the school isn't asked for what the major has.
  const majorId = useSelector(({ app: { currentMajor } }) => (currentMajor.subjectId ? currentMajor.majorId : ''));
  const key = `${userId} ${majorId} ${name}`;
  const start = () => ({ key, height: heightOf(key) ?? size(usual), isOut: true });
  const [held, setHeld] = useState(start);
  const room = held.key === key ? held : start();
  const isOut = room.isOut && state === 'loading' && data === undefined;
  // Once its answer, or a failure, is here, the room never opens again by itself.
  if (room !== held || isOut !== room.isOut) setHeld({ ...room, isOut });

  const isNone = !isOut && !children;
  const answer = data ?? state === 'loaded';
  const [told, setTold] = useState({ answer, turn: 0 });
  if (told.answer !== answer) setTold({ answer, turn: told.turn + 1 });

  const moves = useContext(MovesContext);
  const foot = useRef<ViewInstance>(null);
  const stood = useRef<{ since: number; height: number; answer?: unknown }>({ since: 0, height: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each room begins once.
  useLayoutEffect(() => {
    stood.current = { since: performance.now(), height: room.height };
  }, [key]);
  const stand = (height: number) => {
    const { since, ...before } = stood.current;
    // What changes without a new answer is what the student does there.
    if (before.answer === answer) return;
    stood.current = { since, height, answer };
    const hasMoved = Math.abs(height - before.height) > slight;
    if (hasMoved && performance.now() - since > glance) {
      moves?.note();
      // What stands above the block has not moved.
      foot.current?.measureInWindow((_, bottom) => moves?.note(bottom - height));
    }
    if (answer) keepHeight(key, height);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when it has gone.
  useEffect(() => {
    if (isNone) stand(0);
  }, [isNone, answer, key]);

  if (isOut) return room.height > 0 && <View style={[styles.room, { height: room.height }]} />;
  if (isNone) return null;
  return (
    <View key={key}>
      {children}
      {/* Laid out with each answer, also where the block stays as high as it was. Behind another tab nothing has a height. */}
      <View
        key={told.turn}
        onLayout={({ nativeEvent: { layout } }) => layout.y > 0 && stand(layout.y)}
        ref={foot}
        testID="foot"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    width: size(343),
    maxWidth: '100%',
    alignSelf: 'center',
    borderRadius: size(8),
    backgroundColor: colors.waiting,
  },
});
