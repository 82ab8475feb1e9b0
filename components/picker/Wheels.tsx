import WheelPicker from '@quidone/react-native-wheel-picker';
import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { font } from '../theme';
import type { Column } from './columns';

const itemHeight = 40;

interface WheelsProps {
  columns: readonly Column[];
  onChoose: (column: number, place: number) => void;
}

/** A wheel for each column, side by side. */
export default function Wheels({ columns, onChoose }: WheelsProps) {
  return (
    <View style={styles.row}>
      {columns.map(({ labels, place }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its place.
        <View key={column} style={styles.wheel}>
          <WheelPicker
            data={labels.map((label, value) => ({ value, label }))}
            enableScrollByTapOnItem
            itemHeight={itemHeight}
            // While it turns, so that what is confirmed is what stands in the middle.
            onValueChanging={({ index }) => onChoose(column, index)}
            renderItem={({ item }) => <Label style={styles.item}>{item.label}</Label>}
            value={place}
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
