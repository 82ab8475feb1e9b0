import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

/** A choice below its title. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Label style={styles.title}>{title}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: size(8) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
