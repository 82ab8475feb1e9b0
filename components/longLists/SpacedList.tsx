import { FlatList, type FlatListProps, View } from 'react-native';

interface SpacedListProps<T> extends FlatListProps<T> {
  /** Between its rows, its header and its footer. */
  space: number;
}

/**
 * A `FlatList` whose rows stand apart. The space is part of the rows: where it lies between them, as with `gap`, the list
 * doesn't know where it is scrolled to whenever that is a gap, and may draw all rows from the first on at once.
 */
export const SpacedList = <T,>({ space, renderItem, ...list }: SpacedListProps<T>) => (
  <FlatList
    {...list}
    ListFooterComponentStyle={{ paddingTop: space }}
    ListHeaderComponentStyle={{ paddingBottom: space }}
    renderItem={(row) => <View style={row.index > 0 && { paddingTop: space }}>{renderItem?.(row)}</View>}
  />
);
