import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

interface BlockProps {
  title: string;
  /** Beside the title. */
  right?: ReactNode;
  children: ReactNode;
}

/** A part of the study report. */
export const Block = ({ title, right, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Label accessibilityRole="header" style={styles.title}>
        {title}
      </Label>
      {right}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { padding: size(15), gap: size(15), borderRadius: 8, backgroundColor: colors.card },
  head: { minHeight: size(28), flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
