import { FlatList, StyleSheet, View } from 'react-native';
import { Sheet } from '../../../components/dialogs/Sheet';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { Progress } from '../../../components/question/chapters/ChapterCard';
import { colors, font, size } from '../../../components/theme';
import type { Chapter, Section } from '../../../services/questions';

interface Props {
  /** Open while there is one. */
  chapter?: Chapter;
  onOpen: (section: Section) => void;
  onClose: () => void;
}

/** The sections of a chapter, one below the other. */
export const SectionSheet = ({ chapter, onOpen, onClose }: Props) => (
  <Sheet dim={0.7} onBack={onClose} onOutside={onClose} style={styles.sheet} visible={!!chapter}>
    <Label style={styles.heading}>{chapter?.chapter_name}</Label>
    <FlatList
      contentContainerStyle={styles.rows}
      data={chapter?.sections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <PressArea onPress={() => onOpen(item)} style={styles.row}>
          <View style={styles.line} />
          <View style={styles.dot} />
          <Label numberOfLines={1} style={styles.name}>
            {item.section_name}
          </Label>
          <Progress done={item.does_count} total={item.total_count} />
          <IconFont color={colors.textFaint} name="san-jinru" size={14} />
        </PressArea>
      )}
    />
  </Sheet>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: '75%' },
  rows: { paddingBottom: size(24) },
  heading: {
    margin: size(20),
    fontSize: font(16),
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
  row: { height: size(50), paddingHorizontal: size(20), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  line: { position: 'absolute', top: 0, bottom: 0, left: size(24), width: 1, backgroundColor: colors.line },
  dot: { width: size(9), height: size(9), borderRadius: size(5), backgroundColor: colors.brand },
  name: { flex: 1, fontSize: font(14), color: colors.text },
});
