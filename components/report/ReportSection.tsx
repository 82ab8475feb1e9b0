import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../IconFont';
import type { IconName } from '../iconNames';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

/** A part of a report, under its icon and title. */
export const ReportSection = (props: { icon: IconName; title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <IconFont color={colors.brand} name={props.icon} size={18} />
      <Label style={styles.title}>{props.title}</Label>
    </View>
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
