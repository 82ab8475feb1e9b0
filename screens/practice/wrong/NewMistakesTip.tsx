import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../../components/dialogs/CardButton';
import { Dialog } from '../../../components/dialogs/Dialog';
import { CardTitle, MessageCard } from '../../../components/dialogs/MessageCard';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { Count } from '../../../services/records';

interface NewMistakesTipProps {
  new_add: Count;
  total_add: Count;
  onClose(): void;
}

export const NewMistakesTip = ({ new_add, total_add, onClose }: NewMistakesTipProps) => (
  <Dialog onBack={onClose}>
    <MessageCard>
      <View style={styles.card}>
        <CardTitle text="温馨提示" />
        <View>
          <Label style={styles.text}>
            最新添加<Label style={styles.count}>{new_add}</Label>道错题！
          </Label>
          <Label style={styles.text}>累计添加{total_add}道错题！</Label>
        </View>
        <CardButton onPress={onClose} text="我知道了" />
      </View>
    </MessageCard>
  </Dialog>
);

const styles = StyleSheet.create({
  card: { padding: size(24), gap: size(20) },
  text: { fontSize: font(16), lineHeight: size(28), color: colors.text, textAlign: 'center' },
  count: { color: colors.brand },
});
