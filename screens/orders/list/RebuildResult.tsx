import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { Count } from '../../../services/records';

interface RebuildResultProps {
  /** As a text "0" or "1"; whatever else it is, the student may study again. */
  status?: Count;
  msg?: string;
  onClose: () => void;
}

const waiting = { title: '审核中,请耐心等待', color: '#FF9914' };
const refused = { title: '审核拒绝！', color: '#FF1717' };
const granted = { title: '审核通过！', color: '#01CC99' };

/** What has become of the wish to study a course again. */
export function RebuildResult({ status, msg, onClose }: RebuildResultProps) {
  const { title, color } = status === '0' ? waiting : status === '1' ? refused : granted;
  return (
    <Dialog onBack={onClose}>
      <View style={styles.box}>
        <Label style={[styles.title, { color }]}>{title}</Label>
        <Label style={styles.text}>{msg}</Label>
        <CloseIcon color="#656565" name="lujing1052" onPress={onClose} size={18} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: {
    width: size(300),
    minHeight: size(150),
    paddingHorizontal: size(24),
    paddingVertical: size(44),
    borderRadius: size(12),
    gap: size(14),
    backgroundColor: colors.card,
  },
  title: { fontSize: font(18), fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: font(14), lineHeight: font(20), color: colors.text, textAlign: 'center' },
});
