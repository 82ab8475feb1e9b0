import { StyleSheet, View } from 'react-native';
import { SendButton } from '../../../components/SendButton';
import { size } from '../../../components/theme';

interface FootButtonProps {
  text: string;
  isSending?: boolean;
  onPress: () => void;
}

/** What a page of questions leads to, below what it shows. */
export const FootButton = ({ text, isSending = false, onPress }: FootButtonProps) => (
  <View style={styles.foot}>
    <SendButton isSending={isSending} onPress={onPress} style={styles.button} text={text} />
  </View>
);

const styles = StyleSheet.create({
  foot: { paddingVertical: size(10), alignItems: 'center' },
  button: { width: size(343) },
});
