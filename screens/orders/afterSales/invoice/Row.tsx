/*
 * Lays out a label and whatever is given as children in one line, and shares its styles, so that
 * the form and the finished invoice look alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

/** A line of the page's card. */
export const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={rowStyles.row}>
    <Label style={rowStyles.label}>{label}</Label>
    {children}
  </View>
);

/**
 * The label grows and pushes the value to the right edge. A long value shrinks and wraps, and
 * `minHeight` lets its row grow with it.
 */
export const rowStyles = StyleSheet.create({
  card: { paddingHorizontal: size(15), borderRadius: size(8), backgroundColor: colors.card },
  row: { minHeight: size(48), flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { flexGrow: 1, paddingRight: size(16), fontSize: font(14), color: colors.text },
  value: { flexShrink: 1, textAlign: 'right', fontSize: font(14), color: colors.text },
});
