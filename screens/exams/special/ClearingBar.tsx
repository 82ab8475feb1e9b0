import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { Tick } from './Tick';

interface Props {
  isAll: boolean;
  onAll: () => void;
  onClear: () => void;
}

/** Stands below the sections while the student chooses what to clear. */
export const ClearingBar = ({ isAll, onAll, onClear }: Props) => (
  <View style={styles.bar}>
    <PressArea accessibilityRole="checkbox" aria-checked={isAll} onPress={onAll} style={styles.all}>
      <Tick isOn={isAll} />
      <Label style={styles.text}>全选</Label>
    </PressArea>
    <PressArea hitSlop={reach(size(32))} onPress={onClear} style={styles.clear}>
      <Label style={styles.clearText}>删除</Label>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: size(56),
    paddingHorizontal: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.card,
  },
  all: { height: 44, paddingHorizontal: size(15), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  text: { fontSize: font(14), color: colors.text },
  clear: {
    width: size(96),
    height: size(32),
    borderRadius: size(16),
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  clearText: { fontSize: font(14), color: '#FFFFFF' },
});
