import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

/** Whether the student answers the questions or reads them with their answers. */
export const modeName = (isExercising: boolean) => (isExercising ? '刷题模式' : '背题模式');

export const ModeMenu = ({ onChoose }: { onChoose(isExercising: boolean): void }) => (
  <View accessibilityRole="menu" style={styles.menu}>
    {[true, false].map((isExercising) => (
      <PressArea
        accessibilityRole="menuitem"
        key={String(isExercising)}
        onPress={() => onChoose(isExercising)}
        style={styles.item}
      >
        <Label style={styles.text}>{modeName(isExercising)}</Label>
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: size(6),
    right: size(12),
    width: size(110),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  item: { height: Math.max(40, size(44)), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font(14), color: colors.text },
});
