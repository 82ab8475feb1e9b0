import { createContext, type Ref, startTransition, useContext, useState } from 'react';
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

/** So many screens above and below the one that is looked at are drawn. */
const reach = 3;

/** Whether a place on the page is near what is looked at. */
const NearContext = createContext<(row: LayoutRectangle) => boolean>(() => true);

/** A page that scrolls and draws those of its `LongPageRow`s that are near. */
export function LongPage(props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const { height } = useWindowDimensions();
  const [screen, setScreen] = useState(0);
  const isNear = (row: LayoutRectangle) =>
    row.y < (screen + 1 + reach) * height && row.y + row.height > (screen - reach) * height;
  return (
    <NearContext value={isNear}>
      <ScrollView
        {...props}
        onScroll={({ nativeEvent }) =>
          startTransition(() => setScreen(Math.round(nativeEvent.contentOffset.y / height)))
        }
        scrollEventThrottle={50}
      />
    </NearContext>
  );
}

/** A row right in a `LongPage`: far from what is looked at it is an empty room, as high as it was. */
export function LongPageRow({ onLayout, style, children, ...rest }: ViewProps) {
  const isNear = useContext(NearContext);
  const [room, setRoom] = useState<LayoutRectangle>();
  const isDrawn = !room || isNear(room);
  function measure(event: LayoutChangeEvent) {
    const { layout } = event.nativeEvent;
    // Behind another page nothing has a height.
    if (layout.height) setRoom(layout);
    onLayout?.(event);
  }
  return (
    <View {...rest} onLayout={measure} style={[style, !isDrawn && { height: room.height }]}>
      {isDrawn && children}
    </View>
  );
}
