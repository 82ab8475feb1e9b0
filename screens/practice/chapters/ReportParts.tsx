import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';

export const Avatar = ({ address }: { address?: string }) => (
  <Image source={{ uri: address || picture('/tvl_we_app/teacher/33.jpg') }} style={styles.avatar} />
);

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
  avatar: { width: size(48), height: size(48), borderRadius: size(24), backgroundColor: colors.brandSoft },
  section: { gap: size(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
