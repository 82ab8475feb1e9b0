import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '../../../../components/dialogs/CloseIcon';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

export const SheetHead = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.head}>
    <Label accessibilityRole="header" style={styles.title}>
      {title}
    </Label>
    <CloseIcon color={colors.textFaint} name="chahao" onPress={onClose} size={14} style={styles.close} />
  </View>
);

const styles = StyleSheet.create({
  head: { height: size(50), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  close: { right: size(-10) },
});
