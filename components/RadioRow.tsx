import { StyleSheet, View } from 'react-native';
import { Label } from './Label';
import type { ChooserProps } from './option';
import { PressArea } from './PressArea';
import { colors, font, size } from './theme';

export const RadioRow = <T,>({ options, chosen, onChoose }: ChooserProps<T>) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {options.map(({ id, name }) => (
      <PressArea
        accessibilityRole="radio"
        aria-checked={id === chosen}
        key={name}
        onPress={() => onChoose(id)}
        style={styles.option}
      >
        <View style={[styles.ring, id === chosen && styles.chosen]}>
          {id === chosen && <View style={styles.dot} />}
        </View>
        <Label style={styles.name}>{name}</Label>
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(24) },
  option: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(6) },
  ring: {
    width: size(16),
    height: size(16),
    borderWidth: 1,
    borderRadius: size(8),
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.brand },
  dot: { width: size(8), height: size(8), borderRadius: size(4), backgroundColor: colors.brand },
  name: { fontSize: font(14), color: colors.text },
});
