import { StyleSheet } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface HeadLinkProps {
  text: string;
  icon: IconName;
  isIconLast?: boolean;
  onPress: () => void;
}

/** A way on, at the right of a block's head. */
export const HeadLink = ({ text, icon, isIconLast, onPress }: HeadLinkProps) => (
  <PressArea accessibilityRole="link" onPress={onPress} style={[styles.link, isIconLast && styles.iconLast]}>
    <IconFont color={colors.textFaint} name={icon} size={isIconLast ? 10 : 14} />
    <Label style={styles.text}>{text}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  link: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(4) },
  iconLast: { flexDirection: 'row-reverse' },
  text: { fontSize: font(13), color: colors.textFaint },
});
