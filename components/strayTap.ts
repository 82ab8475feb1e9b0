import { createContext } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** How soon and how near the second tap of a double tap follows, in ms and points. */
export const soon = 300;
const near = 20;

/** Remembers what has just moved by itself on a page: all that lies below a height of the window. */
export function createMoves(time = Number.NEGATIVE_INFINITY) {
  let last = { time, top: 0 };
  return {
    note(top = 0) {
      last = { time: performance.now(), top };
    },
    isUnder: (y: number) => performance.now() - last.time < soon && y > last.top,
  };
}
export type Moves = ReturnType<typeof createMoves>;

/** For what moves with the content around it; all else, and what lies over the page, stands still. */
export const MovesContext = createContext<Moves | undefined>(undefined);

let last = { time: 0, x: 0, y: 0, area: '' };

/**
 * Whether a tap was not meant for what now lies under the finger. That has just moved there, or the tap is the second of a
 * double tap whose first went to another touch area, be it on another page, in a window, or where something was closed.
 * What `leadsOut` of the client takes no second tap at all.
 */
export function isStray(
  event: GestureResponderEvent | undefined,
  area: string,
  { leadsOut = false, moves }: { leadsOut?: boolean; moves?: Moves } = {},
) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  // When the finger was there: a phone that draws the next page meanwhile tells of it late.
  const time = event?.timeStamp || performance.now();
  // What a keyboard or a screen reader presses has no place.
  const hasPlace = x !== 0 || y !== 0;
  const isSecond = hasPlace && time - last.time < soon && Math.hypot(x - last.x, y - last.y) < near;
  if (hasPlace && moves?.isUnder(y)) return true;
  const isElsewhere = isSecond && area !== last.area;
  last = { time, x, y, area: isElsewhere ? last.area : area };
  return isElsewhere || (isSecond && leadsOut);
}
