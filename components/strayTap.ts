import type { GestureResponderEvent } from 'react-native';

/** How soon and how near the second tap of a double tap follows, in ms and points. */
const [soon, near] = [300, 20];

/** When something on a page last moved by itself. */
let movedAt = Number.NEGATIVE_INFINITY;

/** Something has moved away from under the finger, or to it. */
export const noteMove = () => {
  movedAt = performance.now();
};

let last = { time: 0, x: 0, y: 0, area: '' };

/**
 * Whether a tap was not meant for what now lies under the finger. That has just moved there, or the tap is the second of a
 * double tap whose first went to another touch area, be it on another page, in a window, or where something was closed.
 * What `leadsOut` of the client takes no second tap at all.
 */
export function isStray(event: GestureResponderEvent | undefined, area: string, leadsOut = false) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  // When the finger was there: a phone that draws the next page meanwhile tells of it late.
  const time = event?.timeStamp || performance.now();
  // What a keyboard or a screen reader presses has no place.
  const hasPlace = x !== 0 || y !== 0;
  const isSecond = hasPlace && time - last.time < soon && Math.hypot(x - last.x, y - last.y) < near;
  if (hasPlace && performance.now() - movedAt < soon) return true;
  const isElsewhere = isSecond && area !== last.area;
  last = { time, x, y, area: isElsewhere ? last.area : area };
  return isElsewhere || (isSecond && leadsOut);
}
