import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

export const chapterHeight = size(46);

export const ChapterHeader = ({ name, isOpen, onPress }: { name: string; isOpen: boolean; onPress: () => void }) => (
  <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.row}>
    <View style={styles.dot} />
    <Label numberOfLines={1} style={styles.name}>
      {name}
    </Label>
    <IconFont color={colors.textFaint} name={isOpen ? 'xia' : 'you'} size={16} />
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    width: size(343),
    height: chapterHeight,
    paddingHorizontal: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
  },
  dot: { width: size(6), height: size(6), borderRadius: size(3), backgroundColor: colors.brand },
  name: { flex: 1, fontSize: font(14), fontWeight: 'bold', color: colors.text },
});
