import { ScrollView, StyleSheet, View } from 'react-native';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';

interface ChapterEntry {
  id: Id;
  chapter_name: string;
}

interface SelectTabProps {
  info: ChapterEntry;
  isSelect: boolean;
  isShow(): void;
  data?: ChapterEntry[];
  choice(chapter: ChapterEntry): void;
}

/** A bar with the chosen chapter, from which the others drop down over what lies below. */
export const SelectTab = ({ info, isSelect, isShow, data, choice }: SelectTabProps) => (
  <View style={[styles.above, isSelect && styles.opened]}>
    <PressArea aria-expanded={isSelect} onPress={isShow} style={styles.bar}>
      <Label numberOfLines={1} style={styles.chosen}>
        {info.chapter_name}
      </Label>
      <IconFont color="#6B6B6B" name={isSelect ? 'san-zhedie' : 'san-zhankai'} size={20} style={styles.arrow} />
    </PressArea>
    {isSelect && (
      <ScrollView style={styles.panel}>
        {data?.map((chapter) => (
          <PressArea key={chapter.id} onPress={() => choice(chapter)} style={styles.line}>
            <Label numberOfLines={1} style={[styles.name, sameId(chapter.id, info.id) && styles.current]}>
              {chapter.chapter_name}
            </Label>
          </PressArea>
        ))}
      </ScrollView>
    )}
  </View>
);

const line = {
  height: size(45),
  justifyContent: 'center',
  borderBottomWidth: 1,
  borderBottomColor: '#F2F2F2',
} as const;
const styles = StyleSheet.create({
  above: { zIndex: 1, elevation: 1 },
  // Android scrolls a list only within its parents.
  opened: { paddingBottom: size(200), marginBottom: -size(200) },
  bar: { ...line, backgroundColor: colors.card },
  chosen: {
    marginHorizontal: size(45),
    fontSize: font(16),
    fontWeight: 'bold',
    color: colors.brand,
    textAlign: 'center',
  },
  arrow: { position: 'absolute', right: size(15) },
  panel: {
    position: 'absolute',
    top: size(45),
    width: '100%',
    height: size(200),
    backgroundColor: colors.card,
  },
  line,
  name: { marginHorizontal: size(15), fontSize: font(14), color: '#6B6B6B', textAlign: 'center' },
  current: { color: colors.brand },
});
