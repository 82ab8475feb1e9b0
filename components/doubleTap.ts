import type { GestureResponderEvent } from 'react-native';
import { getActiveRoute } from '../core/navigation';
import { getState } from '../core/store';

interface Tap {
  time: number;
  x: number;
  y: number;
  front: string | undefined;
}

let last: Tap | undefined;

/**
 * Whether a tap is the second of a double tap whose first has changed the page: what lies there now, another back arrow
 * for instance, was not meant.
 */
export function isMeantForLastPage({ nativeEvent }: GestureResponderEvent) {
  const { pageX: x, pageY: y } = nativeEvent ?? {};
  const before = last;
  last = { time: Date.now(), x, y, front: getActiveRoute(getState().router)?.key };
  if (!before || before.front === last.front || last.time - before.time > 400) return false;
  return Math.hypot(x - before.x, y - before.y) < 20;
}
