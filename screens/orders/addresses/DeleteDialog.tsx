import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../../components/dialogs/CardButton';
import { Dialog } from '../../../components/dialogs/Dialog';
import { CardTitle, MessageCard } from '../../../components/dialogs/MessageCard';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

const looks = {
  stay: { fill: colors.brandSoft, color: colors.brand },
  go: { fill: '#FFEEE6', color: '#FF5207' },
};

interface DeleteDialogProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before an address is deleted; a tap on anything but "确认" keeps it. */
export const DeleteDialog = ({ visible, onClose, onConfirm }: DeleteDialogProps) => (
  <Dialog animation="slide" onBack={onClose} onOutside={onClose} visible={visible}>
    <PressArea activeOpacity={1} holdsButtons onPress={onClose}>
      <MessageCard>
        <View style={styles.card}>
          <CardTitle style={styles.title} text="温馨提示" />
          <Label style={styles.text}>确认要删除该地址吗？</Label>
          <View style={styles.buttons}>
            <CardButton look={looks.stay} onPress={onClose} style={styles.button} text="取消" />
            <CardButton look={looks.go} onPress={onConfirm} style={styles.button} text="确认" />
          </View>
        </View>
      </MessageCard>
    </PressArea>
  </Dialog>
);

const styles = StyleSheet.create({
  card: { padding: size(20) },
  title: { fontSize: font(17) },
  text: { marginVertical: size(22), fontSize: font(14), color: colors.text, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: size(16) },
  button: { flex: 1 },
});
