import { createContext } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** The window in which a control lies; none on a page itself. */
export const TapWindow = createContext<string | undefined>(undefined);

/** How soon and how near the second tap of a double tap follows, in ms and points. */
const [soon, near] = [300, 20];

let last = { time: 0, x: 0, y: 0, place: '' };

/**
 * Whether a tap is the second of a double tap whose first has brought another page or window to the front, or closed one:
 * it was not meant for what now lies under the finger.
 */
export function isStray(event: GestureResponderEvent | undefined, place: string) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  const time = Date.now();
  // What a keyboard or a screen reader presses has no place.
  const hasPlace = x !== 0 || y !== 0;
  const isSecond = hasPlace && time - last.time < soon && Math.hypot(x - last.x, y - last.y) < near;
  const isElsewhere = isSecond && place !== last.place;
  last = { time, x, y, place: isElsewhere ? last.place : place };
  return isElsewhere;
}
