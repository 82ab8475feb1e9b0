/*
 * Shows a finished SVG drawing and, over it, the values of one category. A touch or a drag is
 * turned into the place of the nearest column, which is kept here and also reported to the page.
 * The page may set the place itself through chosen, and then its choice wins over the touch kept
 * here.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Label } from '../../Label';
import type { Column, Drawing } from './draw';

export interface ChosenColumn {
  /** The place of the category whose values show, where the page says that. */
  chosen?: number;
  onChoose?: (place: number) => void;
}

/** A drawn chart; a touch shows the values of the nearest category, where the chart has them. */
export function DrawnChart({ drawing, chosen, onChoose }: { drawing: Drawing } & ChosenColumn) {
  const { svg, width, height, columns } = drawing;
  const [touched, setTouched] = useState<number>();
  // With ?? a place of 0 counts as a choice. With neither a choice nor a touch the index is -1,
  // which finds no column, so no values show.
  const column = columns[chosen ?? touched ?? -1];
  function touch({ nativeEvent }: GestureResponderEvent) {
    const place = nearest(columns, nativeEvent.locationX);
    setTouched(place);
    onChoose?.(place);
  }

  // Without columns the view doesn't ask for the touch, so nearest never gets an empty list from
  // here, for which it would return -1.
  return (
    <View
      testID="chart"
      style={{ width, height }}
      onStartShouldSetResponder={() => columns.length > 0}
      onResponderGrant={touch}
      onResponderMove={touch}
    >
      <View style={styles.untouchable}>
        <SvgXml xml={svg} width={width} height={height} />
        {column && <ColumnValues column={column} width={width} />}
      </View>
    </View>
  );
}

/**
 * For columns at 0, 150 and 300, an x of 140 gives the distances 140, 10 and 160, so place 1. Of
 * two equally near columns the left one wins, as indexOf finds the first.
 */
function nearest(columns: Column[], x: number) {
  const distances = columns.map((column) => Math.abs(column.x - x));
  return distances.indexOf(Math.min(...distances));
}

function ColumnValues({ column: { x, values }, width }: { column: Column; width: number }) {
  // On the side with more room, so that the box stays inside the chart.
  const side = x > width / 2 ? { right: width - x + 8 } : { left: x + 8 };
  // The colour is the key, so the values of one column need different colours. In a chart 300
  // wide, x 290 puts the box 18 from the right edge, and x 100 puts it 108 from the left.
  return (
    <>
      <View style={[styles.pointer, { left: x }]} />
      <View style={[styles.values, side]}>
        {values.map(({ color, text }) => (
          <View key={color} style={styles.value}>
            <View style={[styles.marker, { backgroundColor: color }]} />
            <Label style={styles.text}>{text}</Label>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The drawing and the value box take no touches, so locationX is measured from the chart's own
 * view and not from a child under the finger.
 */
const styles = StyleSheet.create({
  untouchable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  pointer: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: '#999999' },
  values: {
    position: 'absolute',
    top: 8,
    padding: 8,
    gap: 4,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  marker: { width: 10, height: 10, borderRadius: 5 },
  text: { fontSize: 14, color: '#666666' },
});
