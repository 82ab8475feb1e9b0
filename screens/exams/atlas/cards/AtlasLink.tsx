import { StyleSheet } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea, reach } from '../../../../components/PressArea';
import { colors, size } from '../../../../components/theme';
import { styles } from './atlasStyles';

interface AtlasLinkProps {
  text: string;
  isLocked?: boolean;
  onPress(): void;
}

/** The way from a line of a report to what helps. */
export const AtlasLink = ({ text, isLocked, onPress }: AtlasLinkProps) => (
  <PressArea hitSlop={reach(size(20))} onPress={onPress} style={own.link}>
    <Label style={[styles.text, own.text]}>{text}</Label>
    <IconFont
      accessibilityLabel={isLocked ? '未解锁' : undefined}
      color={colors.brand}
      name={isLocked ? 'suoding' : 'san-jinru'}
      size={14}
    />
  </PressArea>
);

const own = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  text: { color: colors.brand },
});
