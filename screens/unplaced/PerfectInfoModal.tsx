import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Dialog } from '../../components/dialogs/Dialog';
import { colors, size } from '../../components/theme';

interface PerfectInfoModalProps {
  modalVisible?: boolean;
  infoModalClose?: () => void;
  infoModalConfirm?: () => void;
}

/** Asks for the missing personal data; the picture has the texts and both buttons on it. */
export const PerfectInfoModal = ({ modalVisible = false, infoModalClose, infoModalConfirm }: PerfectInfoModalProps) => (
  <Dialog animation="none" visible={modalVisible}>
    <View style={styles.card}>
      <Image resizeMode="stretch" source={require('../../app/assets/images/perfectInfo.png')} style={styles.picture} />
      <Pressable
        accessibilityLabel="去完善"
        accessibilityRole="button"
        onPress={infoModalConfirm}
        style={styles.confirm}
      />
      <Pressable accessibilityLabel="关闭" accessibilityRole="button" onPress={infoModalClose} style={styles.close} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  card: { width: size(296), borderRadius: 8, backgroundColor: colors.card, overflow: 'hidden', alignItems: 'center' },
  picture: { width: size(295), height: size(258.5) },
  close: { position: 'absolute', top: 0, right: 0, width: size(50), height: size(50) },
  confirm: { position: 'absolute', left: 0, right: 0, bottom: 0, height: size(129.25) },
});
