import { StyleSheet } from 'react-native';
import { Button } from '../../../components/buttons';
import { colors, font, size } from '../../../components/theme';

interface PillButtonProps {
  text: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
  width?: number;
}

/** The one button of a page. */
export const PillButton = ({ text, onPress, color = colors.brand, disabled, width = 284 }: PillButtonProps) => (
  <Button
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, { width: size(width), backgroundColor: disabled ? '#D7D7D7' : color }]}
    text={text}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  button: { height: size(44), alignSelf: 'center', borderRadius: size(22) },
  text: { fontSize: font(16), color: '#FFFFFF' },
});
