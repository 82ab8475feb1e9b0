import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { font } from '../theme';
import type { Column } from './columns';

const itemHeight = 40;

interface WheelsProps {
  columns: readonly Column[];
  /** The user begins to turn a wheel, perhaps. */
  onTurn: (column: number) => void;
  /** A turning wheel passes it. */
  onPass: (column: number, place: number) => void;
  /** A wheel has stopped there; in a slow browser it may only seem so. */
  onStop: (column: number, place: number) => void;
  onTap: (column: number, place: number) => void;
}

/** By a finger, and in a browser by the mouse or the keyboard, which phones do not know. */
const turning = (onTurn: () => void) => ({ onTouchStart: onTurn, onWheel: onTurn, onKeyDown: onTurn });

/** A wheel for each column, side by side. */
export default function Wheels({ columns, onTurn, onPass, onStop, onTap }: WheelsProps) {
  // A wheel that is drawn with a later place stands at its first in the browser; moved there, it turns everywhere.
  const [drawn, setDrawn] = useState(false);
  useEffect(() => setDrawn(true), []);
  return (
    <View style={styles.row}>
      {columns.map(({ labels, place }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its place.
        <View key={column} {...turning(() => onTurn(column))} style={styles.wheel}>
          <WheelPicker
            data={labels.map((label, value) => ({ value, label }))}
            itemHeight={itemHeight}
            onValueChanged={({ index }) => onStop(column, index)}
            onValueChanging={({ index }) => onPass(column, index)}
            renderItem={({ item }) => (
              <Label onPress={() => onTap(column, item.value)} style={styles.item}>
                {item.label}
              </Label>
            )}
            value={drawn ? place : 0}
            width="100%"
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12 },
  wheel: { flex: 1 },
  item: { fontSize: font(18), lineHeight: itemHeight, textAlign: 'center', color: '#1F1F1F' },
});
