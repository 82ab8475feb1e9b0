import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { withCharacters } from '../../../components/richText/entities';
import { colors, font, size } from '../../../components/theme';
import type { Note } from '../../../services/notes';

/** Rich text without its marks. */
const plain = (html: string) => withCharacters(html.replace(/<\/?[a-z][^>]*>/gi, ''));

interface NoteCardProps {
  note: Note;
  /** Shows what the note is about. */
  onOpen(): void;
  onDelete(): void;
}

export const NoteCard = ({ note, onOpen, onDelete }: NoteCardProps) => (
  <View style={styles.card}>
    <Label numberOfLines={3} style={styles.content}>
      {note.content}
    </Label>
    <PressArea onPress={onOpen} style={styles.source}>
      <Label numberOfLines={1} style={styles.sourceText}>
        来源：{note.knowledge_name || plain(note.test_title)}
      </Label>
      <IconFont color={colors.brand} name="san-jinru" size={12} />
    </PressArea>
    <PressArea accessibilityLabel="删除笔记" onPress={onDelete} style={styles.bottom}>
      <Label style={styles.time}>创建于 {note.update_time}</Label>
      <IconFont color={colors.textSoft} name="shanchu" size={18} />
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(15), paddingTop: size(15), borderRadius: size(8), backgroundColor: colors.card },
  content: { fontSize: font(14), lineHeight: 22, color: colors.text },
  source: {
    minHeight: 40,
    marginVertical: size(12),
    paddingHorizontal: size(10),
    borderRadius: size(4),
    backgroundColor: colors.brandSoft,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  sourceText: { flexShrink: 1, fontSize: font(14), color: colors.brand },
  bottom: {
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.divider,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  time: { fontSize: font(12), color: colors.textFaint },
});
