import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientButton } from './buttons';
import { Spinner } from './loading/Spinner';
import { size } from './theme';

interface SendButtonProps {
  text: string;
  isSending: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Sends a form, and shows that it is on its way. */
export const SendButton = ({ text, isSending, onPress, style }: SendButtonProps) => (
  <GradientButton btnText={text} customBtnStyle={[styles.button, style]} onClickBtn={onPress}>
    {isSending ? <Spinner color="#FFFFFF" says="正在提交" /> : undefined}
  </GradientButton>
);

const styles = StyleSheet.create({ button: { height: size(44) } });
