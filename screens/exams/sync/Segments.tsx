import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Label } from '../../../components/Label';
import type { ChooserProps } from '../../../components/option';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface Props<T> extends ChooserProps<T> {
  style?: StyleProp<ViewStyle>;
  chosenStyle?: StyleProp<TextStyle>;
}

/** Options side by side in a grey capsule; the chosen one is white. */
export const Segments = <T,>({ options, chosen, onChoose, style, chosenStyle = styles.chosenName }: Props<T>) => (
  <View accessibilityRole="tablist" style={[styles.capsule, style]}>
    {options.map(({ id, name }) => (
      <PressArea
        accessibilityRole="tab"
        aria-selected={id === chosen}
        hitSlop={reach(size(28))}
        key={name}
        onPress={() => onChoose(id)}
        style={[styles.segment, id === chosen && styles.chosen]}
      >
        <Label style={[styles.name, id === chosen && chosenStyle]}>{name}</Label>
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  capsule: { padding: size(2), borderRadius: size(16), flexDirection: 'row', backgroundColor: '#F0F2F7' },
  segment: { flex: 1, height: size(28), borderRadius: size(14), alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.card },
  name: { fontSize: font(14), color: colors.textFaint },
  chosenName: { color: colors.brand },
});
