import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { fieldInUse, onKeyboard } from '../platform/keyboard';

/** An iPhone leaves a field of several lines where it is, be it below the list's end. */
function showField(list: ScrollViewInstance | null, scrolled: number) {
  fieldInUse()?.measureInWindow((_x, y, _width, height) =>
    list?.measureInWindow((_left, top, _room, room) => {
      const hidden = Math.min(y - top, y + height - (top + room));
      if (hidden > 0) list.scrollTo({ y: scrolled + hidden });
    }),
  );
}

/** Fields that scroll in what the keyboard makes less high. The one that is written in stays in sight. */
export function FieldList(props: Omit<ScrollViewProps, 'onLayout' | 'onScroll'>) {
  const list = useRef<ScrollViewInstance>(null);
  const scrolled = useRef(0);
  const hasKeyboard = useRef(false);
  useEffect(
    () =>
      onKeyboard({
        shown() {
          hasKeyboard.current = true;
          showField(list.current, scrolled.current);
        },
        hidden() {
          hasKeyboard.current = false;
        },
      }),
    [],
  );
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      onLayout={() => hasKeyboard.current && showField(list.current, scrolled.current)}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
      ref={list}
      scrollEventThrottle={16}
    />
  );
}
