import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Dialog, type DialogProps } from '../../components/dialogs/Dialog';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';

interface LoadingModalProps {
  modalVisible?: boolean;
  msg?: string;
  /** Android's back button. */
  onRequestClose?: () => void;
  animationType?: DialogProps['animation'];
}

/** Says that something is under way, and lets no tap through meanwhile. */
export const LoadingModal = ({
  modalVisible = false,
  msg = '正在加载...',
  onRequestClose,
  animationType,
}: LoadingModalProps) => (
  <Dialog animation={animationType} dim={0.7} onBack={onRequestClose} visible={modalVisible}>
    <View role="status" style={styles.box}>
      <ActivityIndicator color={colors.brand} size="small" />
      <Label style={styles.text}>{msg}</Label>
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  box: {
    width: size(150),
    height: size(80),
    borderRadius: 12,
    backgroundColor: '#F8F8F8',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  text: { fontSize: font(12), color: '#696969' },
});
