import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

/** A part of the report under its title. */
export const ReportBlock = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Label accessibilityRole="header" style={styles.title}>
      {title}
    </Label>
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { width: size(345), alignSelf: 'center', gap: size(12) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  card: { borderRadius: 8, backgroundColor: colors.card, overflow: 'hidden' },
});
