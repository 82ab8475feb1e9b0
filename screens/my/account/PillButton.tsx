import { StyleSheet } from 'react-native';
import { Button } from '../../../components/buttons';
import { Spinner } from '../../../components/loading/Spinner';
import { colors, font, size } from '../../../components/theme';

interface PillButtonProps {
  text: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
  /** What it asks for is on its way. */
  isSending?: boolean;
  width?: number;
}

/** The one button of a page. */
export const PillButton = ({
  text,
  onPress,
  color = colors.brand,
  disabled,
  isSending,
  width = 284,
}: PillButtonProps) => (
  <Button
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, { width: size(width), backgroundColor: disabled ? '#D7D7D7' : color }]}
    text={isSending ? undefined : text}
    textStyle={styles.text}
  >
    <Spinner color="#FFFFFF" says="正在提交" />
  </Button>
);

const styles = StyleSheet.create({
  button: { height: size(44), alignSelf: 'center', borderRadius: size(22) },
  text: { fontSize: font(16), color: '#FFFFFF' },
});
