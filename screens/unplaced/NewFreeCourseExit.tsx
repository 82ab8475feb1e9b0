import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../../components/Label';
import { pictured } from '../../components/named';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { picture } from '../../core/settings';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';

interface CourseRecord {
  /** `is_finish` 0: lessons are still to come. */
  shift: { shift_name: string; is_finish: Id };
  /** How many learn it. */
  join_count: Id;
  /** `has_update` 1: it is new to the student. */
  last_update_lesson: { has_update: Id; lesson_name: string };
  last_read_lesson: { teacher_id: Id; lesson_name: string };
}

interface CourseCardProps {
  recordInfo: CourseRecord;
  subName: string;
  goCurriculum: () => void;
}

/** A student's course: what is new in it, and how far he has got. */
export function NewFreeCourseExit({ recordInfo, subName, goCurriculum }: CourseCardProps) {
  const { width: w } = useWindowDimensions();
  const { shift, join_count, last_update_lesson: update, last_read_lesson: read } = recordInfo;
  const columns = [
    {
      title: '课程更新',
      text: sameId(shift.is_finish, 0) ? `更新至${update.lesson_name}` : '课程更新完成',
      isNew: sameId(update.has_update, 1),
    },
    { title: '听课进度', text: read.lesson_name, isNew: false },
  ];
  return (
    <View>
      <Image
        resizeMode="stretch"
        source={require('../../app/assets/images/course/coursebg.png')}
        style={[styles.background, { height: 0.57 * w }]}
      />
      <View style={[styles.card, { width: 0.94 * w, height: 0.564 * w, marginTop: 0.12 * w }]}>
        <View style={[styles.head, { paddingRight: 0.3 * w }]}>
          <Label numberOfLines={1} style={styles.subject}>
            {subName}
          </Label>
          <Label numberOfLines={1} style={styles.shift}>
            {shift.shift_name}
          </Label>
          <Label numberOfLines={1} style={styles.small}>
            已有{join_count}人加入学习
          </Label>
        </View>
        <View style={styles.columns}>
          {columns.map(({ title, text, isNew }) => (
            <View key={title} style={styles.column}>
              <View>
                <Label style={styles.columnTitle}>{title}</Label>
                {isNew && <View {...pictured('有更新')} style={styles.dot} />}
              </View>
              <Label numberOfLines={1} style={styles.small}>
                {text}
              </Label>
            </View>
          ))}
        </View>
        <PressArea onPress={goCurriculum} style={[styles.button, { height: 0.11 * w }]}>
          <Label style={styles.buttonText}>立即学习</Label>
        </PressArea>
      </View>
      <Image
        source={{ uri: picture(`/tvl_we_app/teacher/${read.teacher_id}.png`) }}
        style={{ position: 'absolute', right: 0.1 * w, top: 0.0405 * w, width: 0.27 * w, height: 0.405 * w }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%' },
  card: { alignSelf: 'center', borderRadius: 10, backgroundColor: colors.card },
  head: { padding: size(16), gap: size(4) },
  subject: { fontSize: font(24), fontWeight: 'bold', color: colors.text },
  shift: { fontSize: font(18), color: colors.text },
  small: { fontSize: font(12), color: colors.textFaint },
  columns: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: size(8), gap: size(4) },
  columnTitle: { fontSize: font(14), color: colors.text },
  dot: { position: 'absolute', top: 0, right: -8, width: 6, height: 6, borderRadius: 3, backgroundColor: colors.wrong },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: font(14), color: '#FFFFFF' },
});
