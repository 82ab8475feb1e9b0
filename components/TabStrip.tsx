import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';
import { sameId } from '../models/ids';
import type { Id } from '../services/records';
import { MarkedTab, type MarkedTabProps } from './MarkedTab';

interface TabStripProps<T> {
  entries: readonly T[];
  chosenId: Id | null | undefined;
  /** How an entry's tab looks, and what a tap on it does. */
  tab: (entry: T) => Omit<MarkedTabProps, 'isChosen' | 'onLayout'>;
  style?: StyleProp<ViewStyle>;
  /** Of the row itself. */
  rowStyle?: StyleProp<ViewStyle>;
}

/** Tabs in a row that keeps the chosen one in its middle. */
export function TabStrip<T extends { id: Id }>({ entries, chosenId, tab, style, rowStyle }: TabStripProps<T>) {
  const strip = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  /** Where the middle of each tab lies, by its id. */
  const [middles, setMiddles] = useState<Record<string, number>>({});
  const middle = middles[String(chosenId)];
  useEffect(() => {
    if (width && middle) strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [width, middle]);
  return (
    <ScrollView
      contentContainerStyle={rowStyle}
      horizontal
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      ref={strip}
      showsHorizontalScrollIndicator={false}
      style={style}
    >
      {entries.map((entry) => (
        <MarkedTab
          {...tab(entry)}
          isChosen={sameId(entry.id, chosenId)}
          key={entry.id}
          onLayout={({ nativeEvent: { layout } }) =>
            setMiddles((known) => ({ ...known, [entry.id]: layout.x + layout.width / 2 }))
          }
        />
      ))}
    </ScrollView>
  );
}
