import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconFont } from '../../components/IconFont';
import type { IconName } from '../../components/iconNames';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';

interface UserInfoListProps {
  leftIcon: IconName;
  name: string;
  msg?: string;
  color?: string;
  /** It leads nowhere. */
  onlyRead?: boolean;
  /** What its right part has besides, such as `ruled`. */
  bor?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A row about the user, with an icon. */
export const UserInfoList = ({ leftIcon, name, msg, color, onlyRead, bor, onPress }: UserInfoListProps) => (
  <PressArea onPress={() => onPress?.()} style={styles.row}>
    <IconFont color={colors.muted} name={leftIcon} size={18} />
    <View style={[styles.right, bor]}>
      <Label style={styles.name}>{name}</Label>
      <Label style={[styles.msg, { color }]}>{msg}</Label>
      {!onlyRead && <IconFont color={colors.textFaintest} name="san-jinru" size={12} />}
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  row: { height: size(54), paddingLeft: size(20), gap: size(12), flexDirection: 'row', alignItems: 'center' },
  right: { flex: 1, height: '100%', paddingRight: size(20), gap: size(8), flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  msg: { fontSize: font(14) },
});

export const { ruled } = StyleSheet.create({ ruled: { borderBottomWidth: 1, borderBottomColor: '#F2F2F2' } });
