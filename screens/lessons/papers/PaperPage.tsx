import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

/** What a paper says about itself, and its questions. */
export const PaperPage = ({ desc, children }: { desc: string; children: ReactNode }) => (
  <View style={styles.page}>
    {!!desc && <Label style={styles.text}>{desc}</Label>}
    {children}
  </View>
);

/** Questions under their heading. */
export const PaperGroup = ({ name, children }: { name?: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Label style={styles.name}>{name}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { alignSelf: 'stretch', gap: size(20) },
  text: { fontSize: font(14), color: colors.text },
  group: { gap: size(12) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
});
