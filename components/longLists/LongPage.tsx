import { createContext, type Ref, useContext, useDeferredValue, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';

/** So many screens above and below the one that is looked at are drawn: at once, and as soon as there is time. */
const [near, around] = [0.5, 3];

/** Whether a row is to be drawn. */
const NearContext = createContext<(row: LayoutRectangle) => boolean>(() => true);

/** A page that scrolls and draws those of its `LongPageRow`s that are near. */
export function LongPage(props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const { height } = useWindowDimensions();
  /** Where it is scrolled to, to the nearest screen; in points, as a screen has another height on a phone that is turned. */
  const [top, setTop] = useState(0);
  const settled = useDeferredValue(top);
  const lies = (row: LayoutRectangle, from: number, reach: number) =>
    row.y < from + (1 + reach) * height && row.y + row.height > from - reach * height;
  const isNear = (row: LayoutRectangle) => lies(row, top, near) || lies(row, settled, around);
  return (
    <NearContext value={isNear}>
      <ScrollView
        {...props}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // In a browser it still tells of its last movement when another page covers it, and has no place then.
          if (layoutMeasurement.height) setTop(Math.round(contentOffset.y / height) * height);
        }}
        scrollEventThrottle={50}
      />
    </NearContext>
  );
}

/** A row right in a `LongPage`: far from what is looked at it is an empty room, as high as it was. */
export function LongPageRow({ onLayout, style, children, ...rest }: ViewProps) {
  const isNear = useContext(NearContext);
  const [room, setRoom] = useState<LayoutRectangle>();
  /** Then it stays: a window of it may be open. */
  const [isTouched, setTouched] = useState(false);
  const isDrawn = !room || isTouched || isNear(room);
  function measure(event: LayoutChangeEvent) {
    const { layout } = event.nativeEvent;
    // Behind another page nothing has a height or a place.
    if (!layout.height) return;
    setRoom(layout);
    onLayout?.(event);
  }
  return (
    <View
      {...rest}
      onLayout={measure}
      onStartShouldSetResponderCapture={() => {
        setTouched(true);
        return false;
      }}
      style={[style, !isDrawn && { height: room.height }]}
    >
      {isDrawn && children}
    </View>
  );
}
