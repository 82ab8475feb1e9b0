import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';

interface EditFootProps {
  /** What the button that marks all files says. */
  markAll: string;
  onMarkAll: () => void;
  onDelete: () => void;
}

export const EditFoot = ({ markAll, onMarkAll, onDelete }: EditFootProps) => (
  <View style={styles.foot}>
    <PressArea onPress={onMarkAll} style={styles.half}>
      <Label style={styles.text}>{markAll}</Label>
    </PressArea>
    <PressArea onPress={onDelete} style={[styles.half, styles.right]}>
      <Label style={[styles.text, styles.delete]}>删除</Label>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  foot: { height: size(50), flexDirection: 'row', backgroundColor: colors.card },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  right: { borderLeftWidth: 1, borderLeftColor: colors.line },
  text: { fontSize: font(16), color: colors.text },
  delete: { color: colors.wrong },
});
