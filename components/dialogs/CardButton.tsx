import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../Gradient';
import { Label } from '../Label';
import { Spinner } from '../loading/Spinner';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

export interface ButtonLook {
  /** Without it, the gradient. */
  fill?: string;
  border?: string;
  color: string;
  bold?: boolean;
}

export const looks = {
  gradient: { color: '#FFFFFF', bold: true },
  outline: { fill: colors.card, border: colors.brand, color: colors.brand, bold: true },
  grey: { fill: '#F6F6F7', color: colors.text },
  green: { fill: colors.brand, color: '#FFFFFF' },
  red: { fill: colors.wrong, color: '#FFFFFF' },
} satisfies Record<string, ButtonLook>;

interface CardButtonProps {
  text: string;
  onPress?: () => void;
  look?: ButtonLook;
  /** In units of the design; the touch area never gets lower than 40. */
  height?: number;
  fontSize?: number;
  disabled?: boolean;
  /** What it has asked for is on its way. */
  isSending?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A fully rounded button of a dialog, as wide as its row or `style` makes it. */
export function CardButton({
  text,
  onPress,
  look = looks.gradient,
  height = 36,
  fontSize = 15,
  disabled,
  isSending,
  style,
}: CardButtonProps) {
  const { fill, border, color, bold }: ButtonLook = look;
  const pill = [styles.pill, { height: size(height) }];
  const label = isSending ? (
    <Spinner color={color} says="正在提交" />
  ) : (
    <Label numberOfLines={1} style={{ color, fontSize: font(fontSize), fontWeight: bold ? 'bold' : 'normal' }}>
      {text}
    </Label>
  );
  return (
    <PressArea disabled={disabled} onPress={onPress} style={[styles.touch, style]}>
      {fill ? (
        <View style={[pill, { backgroundColor: fill, borderColor: border, borderWidth: border ? 1 : 0 }]}>{label}</View>
      ) : (
        <Gradient style={pill}>{label}</Gradient>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  touch: { minHeight: 40, justifyContent: 'center' },
  pill: { borderRadius: 99, paddingHorizontal: 6, alignItems: 'center', justifyContent: 'center' },
});
