import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface ChoiceProps {
  text: string;
  isChosen: boolean;
  /** Without it there is no other choice. */
  onChoose?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Behind the text. */
  children?: ReactNode;
}

/** One of several answers, of which one holds. */
export const Choice = ({ text, isChosen, onChoose, style, children }: ChoiceProps) => (
  <PressArea
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={!onChoose}
    onPress={onChoose}
    style={[styles.choice, style]}
  >
    <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
    <Label style={styles.text}>{text}</Label>
    {children}
  </PressArea>
);

const styles = StyleSheet.create({
  choice: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  ring: {
    width: size(16),
    height: size(16),
    borderRadius: size(8),
    borderWidth: 1,
    borderColor: colors.textFaintest,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.brand },
  dot: { width: size(8), height: size(8), borderRadius: size(4), backgroundColor: colors.brand },
  text: { fontSize: font(14), color: colors.text },
});
