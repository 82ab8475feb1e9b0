import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { ToggleButton } from '../../../components/switches';
import { colors, font, size } from '../../../components/theme';
import { type BookSetup, removals } from './book';
import { Chip } from './Chip';

/** When a question leaves the book, and whether the book names knowledge points. */
export const BookSettings = ({ setup, onSave }: { setup: BookSetup; onSave(setup: BookSetup): void }) => (
  <View style={styles.panel}>
    <Label style={styles.title}>做对几次移除错题</Label>
    <View style={styles.chips}>
      {removals.map((removal) => (
        <Chip
          isChosen={removal === setup.removal}
          key={removal}
          onPress={() => onSave({ ...setup, removal })}
          style={styles.chip}
          text={removal}
        />
      ))}
    </View>
    <View style={styles.line}>
      <Label style={styles.title}>展示错题知识点</Label>
      <ToggleButton
        accessibilityLabel="展示错题知识点"
        changeCheckedStatus={(showsPoints) => onSave({ ...setup, showsPoints })}
        defaultStatus={setup.showsPoints}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    width: '100%',
    padding: size(15),
    borderBottomLeftRadius: size(8),
    borderBottomRightRadius: size(8),
    backgroundColor: colors.card,
    gap: size(15),
  },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  chip: { width: size(107) },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
