import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { LessonAppraisal } from '../../../services/besideLessons';

/** What one student wrote about a lesson, with the teacher's answer. */
export const AppraisalRow = ({ appraisal }: { appraisal: LessonAppraisal }) => (
  <View style={styles.row}>
    <Avatar address={appraisal.image_icon} width={36} />
    <View style={styles.texts}>
      <View style={styles.head}>
        <Label numberOfLines={1} style={styles.name}>
          {appraisal.user_nicename || 'Tarvel'}
        </Label>
        <Label style={styles.time}>{appraisal.add_time}</Label>
      </View>
      <Label style={styles.content}>{appraisal.content}</Label>
      {!!appraisal.reply_info && (
        <View style={styles.reply}>
          <View style={styles.head}>
            <Label numberOfLines={1} style={styles.name}>
              {appraisal.nickname || 'Tarvel老师'}
            </Label>
            <Label style={styles.tag}>授课老师</Label>
          </View>
          <Label style={styles.content}>{appraisal.reply_info}</Label>
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(10),
    paddingVertical: size(14),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  texts: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { flexShrink: 1, fontSize: font(13), color: colors.textSoft },
  time: { flexShrink: 0, marginLeft: 'auto', fontSize: font(11), color: colors.textFaint },
  content: { fontSize: font(14), lineHeight: size(21), color: colors.text },
  reply: { padding: size(10), gap: size(6), borderRadius: size(8), backgroundColor: colors.field },
  tag: {
    flexShrink: 0,
    paddingHorizontal: size(6),
    lineHeight: size(16),
    borderRadius: size(4),
    fontSize: font(10),
    color: colors.brand,
    backgroundColor: colors.brandSoft,
    overflow: 'hidden',
  },
});
