import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface Props {
  text: string;
  onPress: () => void;
  /** Behind the text. */
  children?: ReactNode;
}

/** The quiet button of a row. */
export const SoftPill = ({ text, onPress, children }: Props) => (
  <PressArea hitSlop={reach(size(30))} onPress={onPress} style={styles.pill}>
    <Label style={styles.text}>{text}</Label>
    {children}
  </PressArea>
);

const styles = StyleSheet.create({
  pill: {
    height: size(30),
    paddingHorizontal: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    borderRadius: size(15),
    backgroundColor: colors.brandSoft,
  },
  text: { fontSize: font(13), color: colors.brand },
});
