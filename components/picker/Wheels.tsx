import WheelPicker from '@quidone/react-native-wheel-picker';
import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { font } from '../theme';
import type { Column } from './columns';
import { standAt } from './standAt';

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
export const Wheels = ({ columns, onTurn, onPass, onStop, onTap }: WheelsProps) => (
  <View style={styles.row}>
    <View style={styles.band} />
    {columns.map((shown, column) => (
      <Wheel
        // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its place.
        key={column}
        {...shown}
        onPass={(place) => onPass(column, place)}
        onStop={(place) => onStop(column, place)}
        onTap={(place) => onTap(column, place)}
        onTurn={() => onTurn(column)}
      />
    ))}
  </View>
);

interface WheelProps extends Column {
  onTurn: () => void;
  onPass: (place: number) => void;
  onStop: (place: number) => void;
  onTap: (place: number) => void;
}

function Wheel({ labels, place, onTurn, onPass, onStop, onTap }: WheelProps) {
  const wheel = useRef<HostInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it appears at its place, later it turns there
  useLayoutEffect(() => standAt(wheel.current, place * itemHeight), []);
  return (
    <View ref={wheel} {...turning(onTurn)} style={styles.wheel}>
      <WheelPicker
        data={labels.map((label, value) => ({ value, label }))}
        itemHeight={itemHeight}
        onValueChanged={({ index }) => onStop(index)}
        onValueChanging={({ index }) => onPass(index)}
        renderItem={({ item }) => (
          <Label
            accessibilityRole="radio"
            aria-checked={item.value === place}
            onPress={() => onTap(item.value)}
            style={styles.item}
          >
            {item.label}
          </Label>
        )}
        renderOverlay={null}
        value={place}
        width="100%"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12 },
  /** Behind what is chosen. */
  band: {
    position: 'absolute',
    top: '50%',
    left: 12,
    right: 12,
    height: itemHeight,
    marginTop: -itemHeight / 2,
    borderRadius: 8,
    backgroundColor: '#F2F2F2',
  },
  wheel: { flex: 1 },
  item: { fontSize: font(18), lineHeight: itemHeight, textAlign: 'center', color: '#1F1F1F' },
});
