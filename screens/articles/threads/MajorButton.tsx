import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface MajorButtonProps {
  name: string;
  /** Of the name, in units of the design. */
  fontSize?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The major that a page of questions is about; a tap leads to the others. */
export const MajorButton = ({ name, fontSize = 14, onPress, style }: MajorButtonProps) => (
  <PressArea accessibilityLabel="切换专业" aria-valuetext={name} onPress={onPress} style={[styles.button, style]}>
    <Label numberOfLines={1} style={[styles.name, { fontSize: font(fontSize) }]}>
      {name}
    </Label>
    <IconFont color={colors.textSoft} name="san-xiala" size={10} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { flexShrink: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(4) },
  name: { flexShrink: 1, color: colors.textSoft },
});
