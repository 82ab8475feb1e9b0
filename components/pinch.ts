import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import type { Size } from './usePictureSize';

const closest = 4;

function distance({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other] = touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

/** Two fingers make a picture larger, then one moves it. Tells when it leaves its own size and when it is back. */
export function createPinch(onZoom: (isZoomed: boolean) => void) {
  const scale = new Animated.Value(1);
  const shift = new Animated.ValueXY();
  let zoom = 1;
  let place = { x: 0, y: 0 };
  let start = { distance: 0, zoom, place };
  let screen: Size = { width: 0, height: 0 };
  /** The picture at its own size. */
  let drawn = screen;

  /** Only as far as there is more of the picture on that side: else nothing might be left on the screen. */
  function move(x: number, y: number) {
    const kept = (side: keyof Size, way: number) => {
      const most = Math.max(0, (zoom * drawn[side] - screen[side]) / 2);
      return Math.max(-most, Math.min(most, way));
    };
    place = { x: kept('width', x), y: kept('height', y) };
    shift.setValue(place);
  }

  const tell = () => onZoom(zoom > 1);

  const { panHandlers } = PanResponder.create({
    // At once, so that the picture grows as far as the fingers spread, and none of them presses long.
    onStartShouldSetPanResponderCapture: (_, { numberActiveTouches }) => numberActiveTouches > 1,
    // One finger on a picture of its own size is left to the list, the tap and the long press.
    onMoveShouldSetPanResponderCapture: (_, { numberActiveTouches, dx, dy }) =>
      numberActiveTouches > 1 || (zoom > 1 && Math.hypot(dx, dy) > 5),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(event) {
      start = { distance: distance(event), zoom, place };
    },
    onPanResponderMove(event, { dx, dy }) {
      const apart = distance(event);
      if (apart) {
        if (!start.distance) start = { distance: apart, zoom, place };
        zoom = Math.min(closest, Math.max(1, (start.zoom * apart) / start.distance));
        scale.setValue(zoom);
        move(place.x, place.y);
      } else if (!start.distance) move(start.place.x + dx, start.place.y + dy);
    },
    onPanResponderRelease: tell,
    // The list may take the fingers while it doesn't know of the pinch yet.
    onPanResponderTerminate: tell,
  });
  return {
    handlers: panHandlers,
    transform: [...shift.getTranslateTransform(), { scale }],
    /** Takes how large the screen is and, once that is known, the picture, which may be enlarged by then. */
    measure(window: Size, picture: Size | null | undefined) {
      screen = window;
      const { width, height } = picture ?? window;
      const part = Math.min(window.width / width, window.height / height);
      drawn = { width: width * part, height: height * part };
      move(place.x, place.y);
    },
  };
}
