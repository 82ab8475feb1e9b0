import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Label } from './Label';
import { PressArea, type PressAreaProps } from './PressArea';
import { colors, font, size } from './theme';

export interface MarkedTabProps extends Omit<PressAreaProps, 'children'> {
  name: string | undefined;
  isChosen: boolean;
  nameStyle?: StyleProp<TextStyle>;
  chosenStyle?: StyleProp<TextStyle>;
  markStyle?: StyleProp<ViewStyle>;
  /** In place of the green bar. */
  mark?: ReactNode;
  /** Beside the name. */
  children?: ReactNode;
}

/** A tab known by its name; the chosen one has a short green bar below it. */
export const MarkedTab = ({
  name,
  isChosen,
  nameStyle,
  chosenStyle,
  markStyle,
  mark = <View style={[styles.mark, markStyle]} />,
  style,
  children,
  ...press
}: MarkedTabProps) => (
  <PressArea accessibilityRole="tab" aria-selected={isChosen} {...press} style={[styles.tab, style]}>
    <Label style={[styles.name, nameStyle, isChosen && chosenStyle]}>{name}</Label>
    {children}
    {isChosen && mark}
  </PressArea>
);

const styles = StyleSheet.create({
  tab: { height: Math.max(40, size(44)), paddingHorizontal: size(12), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(14), color: colors.textFaint },
  mark: {
    position: 'absolute',
    bottom: size(4),
    width: size(20),
    height: size(3),
    borderRadius: size(2),
    backgroundColor: colors.brand,
  },
});
