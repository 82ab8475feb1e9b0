import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../dialogs/Dialog';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import { useWaitingSign } from '../../useWaitingSign';

interface DeleteNoteDialogProps {
  visible: boolean;
  onCancel(): void;
  onConfirm(): void;
  isDeleting: boolean;
}

export function DeleteNoteDialog({ visible, onCancel, onConfirm, isDeleting }: DeleteNoteDialogProps) {
  useWaitingSign(visible && isDeleting);
  return (
    <Dialog dim={0.8} onBack={onCancel} visible={visible}>
      <View style={styles.box}>
        <Label style={styles.title}>提醒</Label>
        <Label style={styles.question}>确定删除笔记吗</Label>
        <View style={styles.row}>
          <PressArea onPress={onCancel} style={styles.button}>
            <Label style={styles.text}>取消</Label>
          </PressArea>
          <PressArea disabled={isDeleting} onPress={onConfirm} style={[styles.button, styles.second]}>
            <Label style={[styles.text, styles.confirm]}>确定</Label>
          </PressArea>
        </View>
      </View>
    </Dialog>
  );
}

const line = '#D9D9D9';
const styles = StyleSheet.create({
  box: { width: size(298), borderRadius: size(8), backgroundColor: colors.card, alignItems: 'center' },
  title: { marginTop: size(24), fontSize: font(18), fontWeight: 'bold', color: colors.text },
  question: { marginTop: size(12), marginBottom: size(24), fontSize: font(14), color: colors.textFaint },
  row: { alignSelf: 'stretch', flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: line },
  button: { flex: 1, height: size(50), alignItems: 'center', justifyContent: 'center' },
  second: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: line },
  text: { fontSize: font(18), color: colors.text },
  confirm: { color: colors.brand },
});
