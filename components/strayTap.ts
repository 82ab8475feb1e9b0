import type { GestureResponderEvent } from 'react-native';

/** How soon and how near the second tap of a double tap follows, in ms and points. */
const [soon, near] = [300, 20];

let last = { time: 0, x: 0, y: 0, area: '' };

/**
 * Whether a tap is the second of a double tap whose first went to another touch area: it was not meant for what now lies
 * under the finger, be it on another page, in a window, or where something has been closed.
 */
export function isStray(event: GestureResponderEvent | undefined, area: string) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  // When the finger was there: a phone that draws the next page meanwhile tells of it late.
  const time = event?.timeStamp || Date.now();
  // What a keyboard or a screen reader presses has no place.
  const hasPlace = x !== 0 || y !== 0;
  const isSecond = hasPlace && time - last.time < soon && Math.hypot(x - last.x, y - last.y) < near;
  const isElsewhere = isSecond && area !== last.area;
  last = { time, x, y, area: isElsewhere ? last.area : area };
  return isElsewhere;
}
