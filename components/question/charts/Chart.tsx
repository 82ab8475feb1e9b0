import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { Drawing } from './draw';
import type { ChartOption } from './options';

interface Props {
  option: ChartOption;
  width: number;
  height: number;
}

/** Draws a chart, and again for each other record. */
export function Chart({ option, width, height }: Props) {
  const [drawing, setDrawing] = useState<Drawing | null>(null);
  const [touched, setTouched] = useState<number | null>(null);

  useEffect(() => {
    let wanted = true;
    // The drawing library is large: it is loaded with the first chart.
    import('./draw')
      .then(({ drawChart }) => {
        if (!wanted) return;
        setDrawing(drawChart(option, width, height));
        setTouched(null);
      })
      .catch((error: unknown) => console.warn('图表绘制失败', error));
    return () => {
      wanted = false;
    };
  }, [option, width, height]);

  const columns = drawing?.columns ?? [];
  const touch = ({ nativeEvent }: GestureResponderEvent) => setTouched(nearest(columns, nativeEvent.locationX));
  const values = touched === null ? undefined : option.touch?.[touched];

  return (
    <View
      style={{ width, height }}
      onStartShouldSetResponder={() => columns.length > 0}
      onResponderGrant={touch}
      onResponderMove={touch}
    >
      <View style={styles.untouchable}>
        {drawing && <SvgXml xml={drawing.svg} width={width} height={height} />}
        {touched !== null && values && <TouchedColumn x={columns[touched] ?? 0} width={width} values={values} />}
      </View>
    </View>
  );
}

/** The place of the column next to a point; null without columns. */
function nearest(columns: number[], x: number) {
  const distances = columns.map((column) => Math.abs(column - x));
  return distances.length ? distances.indexOf(Math.min(...distances)) : null;
}

function TouchedColumn({
  x,
  width,
  values,
}: {
  x: number;
  width: number;
  values: NonNullable<ChartOption['touch']>[0];
}) {
  // On the side with more room, so that the box stays inside the chart.
  const side = x > width / 2 ? { right: width - x + 8 } : { left: x + 8 };
  return (
    <>
      <View style={[styles.pointer, { left: x }]} />
      <View style={[styles.values, side]}>
        {values.map(({ color, text }) => (
          <View key={color} style={styles.value}>
            <View style={[styles.marker, { backgroundColor: color }]} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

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
