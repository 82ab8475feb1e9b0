import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';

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

  const { panHandlers } = PanResponder.create({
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
      } else if (!start.distance) {
        place = { x: start.place.x + dx, y: start.place.y + dy };
        shift.setValue(place);
      }
    },
    onPanResponderRelease() {
      if (zoom === 1) {
        place = { x: 0, y: 0 };
        Animated.spring(shift, { toValue: place, useNativeDriver: false }).start();
      }
      onZoom(zoom > 1);
    },
  });
  return { handlers: panHandlers, transform: [...shift.getTranslateTransform(), { scale }] };
}
