import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../../components/dialogs/Sheet';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

export interface Choice {
  name: string;
  /** Below the name. */
  note?: string;
  onPress: () => void;
}

interface ChoiceSheetProps {
  visible: boolean;
  choices: readonly Choice[];
  onClose: () => void;
}

/** Where a file comes from. */
export const ChoiceSheet = ({ visible, choices, onClose }: ChoiceSheetProps) => (
  <Sheet dim={0.7} onBack={onClose} onOutside={onClose} style={styles.sheet} visible={visible}>
    {choices.map(({ name, note, onPress }) => (
      <PressArea accessibilityLabel={name} key={name} onPress={onPress} style={styles.row}>
        <Label style={styles.name}>{name}</Label>
        {note && <Label style={styles.note}>{note}</Label>}
      </PressArea>
    ))}
    <View style={styles.gap} />
    <PressArea onPress={onClose} style={styles.row}>
      <Label style={styles.name}>取消</Label>
    </PressArea>
  </Sheet>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.card },
  row: {
    height: size(60),
    gap: size(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: colors.line,
  },
  name: { fontSize: font(16), color: colors.text },
  note: { fontSize: font(11), color: colors.textFaint },
  gap: { height: size(8), backgroundColor: colors.page },
});
