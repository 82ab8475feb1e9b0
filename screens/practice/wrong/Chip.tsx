import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface ChipProps {
  text: string;
  isChosen?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export const Chip = ({ text, isChosen, onPress, style }: ChipProps) => (
  <PressArea
    aria-selected={isChosen}
    hitSlop={4}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen, style]}
  >
    <Label numberOfLines={1} style={[styles.text, isChosen && styles.chosenText]}>
      {text}
    </Label>
  </PressArea>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: 34,
    maxWidth: '100%',
    paddingHorizontal: size(12),
    borderWidth: 1,
    borderColor: '#F3F6F8',
    borderRadius: size(4),
    backgroundColor: '#F3F6F8',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.brand, backgroundColor: '#E4FBF5' },
  text: { fontSize: font(14), color: colors.textSoft },
  chosenText: { color: colors.brand },
});
