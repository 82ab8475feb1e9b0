/*
 * Lays out one reader comment as a row: the avatar at the left and beside it a column with the
 * name and date above the text, all taken from the comment passed in.
 */
import { StyleSheet, View } from 'react-native';
import { currencyDate } from '../../core/dates';
import type { ReaderComment } from '../../services/articles';
import { Avatar } from '../Avatar';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

export const CommentRow = ({ comment }: { comment: ReaderComment }) => (
  <View style={styles.row}>
    <Avatar address={comment.image_icon} width={36} />
    <View style={styles.texts}>
      <View style={styles.head}>
        <Label numberOfLines={1} style={styles.name}>
          {comment.nick_name}
        </Label>
        <Label style={styles.date}>{currencyDate(comment.create_time, 1)}</Label>
      </View>
      <Label selectable style={styles.text}>
        {comment.comment_content}
      </Label>
    </View>
  </View>
);

/**
 * The name may shrink and is cut to one line, while the date keeps its full width, so a long
 * nickname cannot push the date out. `flex: 1` gives the column the width that the avatar leaves,
 * within which the text wraps.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: size(12), flexDirection: 'row', gap: size(10) },
  texts: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(10) },
  name: { flexShrink: 1, fontSize: font(13), color: colors.textSoft },
  date: { flexShrink: 0, fontSize: font(12), color: colors.textFaint },
  text: { fontSize: font(14), lineHeight: size(21), color: colors.text },
});
