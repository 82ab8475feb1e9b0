import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from './Label';
import { colors, font, size } from './theme';

interface BlockHeaderProps {
  title: string;
  /** In grey beside the title, in place of the green mark before it. */
  subtitle?: string;
  /** At the end of the row. */
  children?: ReactNode;
}

/** The title above a block of a tab page. */
export const BlockHeader = ({ title, subtitle, children }: BlockHeaderProps) => (
  <View style={styles.header}>
    {!subtitle && <View style={styles.mark} />}
    <Label accessibilityRole="header" style={styles.title}>
      {title}
    </Label>
    {subtitle && <Label style={styles.subtitle}>{subtitle}</Label>}
    <View style={styles.end}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: size(24) },
  mark: { width: size(2), height: size(14), marginRight: size(8), backgroundColor: colors.brand },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  subtitle: { marginLeft: size(10), fontSize: font(12), color: colors.textFaint },
  end: { flex: 1, alignItems: 'flex-end' },
});
