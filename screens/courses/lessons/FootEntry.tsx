import { StyleSheet } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { Count } from '../../../services/records';

interface Props {
  icon: IconName;
  text: string;
  /** How many are right, of how many. */
  count?: [Count | undefined, Count | undefined];
  color?: string;
  onPress: () => void;
}

/** One of the things to do with a lesson, at the foot of its card. */
export const FootEntry = ({ icon, text, count, color = colors.text, onPress }: Props) => (
  <PressArea onPress={onPress} style={styles.entry}>
    <IconFont color={colors.text} name={icon} size={14} />
    <Label style={styles.text}>{text}</Label>
    {count && <Label style={[styles.count, { color }]}>{count.map((part) => part ?? 0).join('/')}</Label>}
  </PressArea>
);

const styles = StyleSheet.create({
  entry: { height: size(46), flexDirection: 'row', alignItems: 'center', gap: size(4) },
  text: { fontSize: font(12), color: colors.text },
  count: { fontSize: font(10) },
});
