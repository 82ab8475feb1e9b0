import { Image, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../components/buttons';
import { Card } from '../../components/Card';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';
import { filterDataisNull } from '../../core/checks';
import { picture } from '../../core/settings';
import type { Flag } from '../../services/records';

interface CurrentLesson {
  /** How far the course is. */
  update_status: string;
  lesson_name?: string | null;
  start_time?: string | null;
  teachers: { teacher_name: string; face_url?: string | null }[];
}

interface CurrentCourse {
  course_name: string;
  year_name?: string | null;
  can_download?: Flag;
  current_lesson: CurrentLesson;
}

interface CoursePageProps {
  courseData: { data: { course: CurrentCourse[] } };
  filterTime: (start: string) => string;
  enterClass: (course: CurrentCourse) => void;
}

/** Courses, each with its current lesson and its teachers. */
export const CoursePage = ({ courseData, filterTime, enterClass }: CoursePageProps) =>
  courseData.data.course.map((course, place) => {
    const { course_name, year_name, can_download, current_lesson: lesson } = course;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a course may be listed for several years.
      <Card color={colors.card} elevation={4} key={place} opacity={0.1} radius={8} style={styles.card}>
        <View style={styles.row}>
          <Label style={styles.name}>{course_name}</Label>
          {filterDataisNull(year_name) && <Label style={styles.year}>{year_name}</Label>}
        </View>
        <Label numberOfLines={1} style={styles.text}>
          {lesson.lesson_name ? `${lesson.update_status}：${lesson.lesson_name}` : lesson.update_status}
        </Label>
        {lesson.start_time && Number(can_download) === 0 && (
          <Label style={styles.text}>{filterTime(lesson.start_time)}</Label>
        )}
        <View style={styles.row}>
          {lesson.teachers.map(({ teacher_name, face_url }) => (
            <View key={teacher_name} style={styles.teacher}>
              <Image source={{ uri: face_url || picture('/rn/app/course/teacher.png') }} style={styles.portrait} />
              <Label style={styles.text}>{teacher_name}</Label>
            </View>
          ))}
          <GradientButton btnText="去听课" customBtnStyle={styles.button} onClickBtn={() => enterClass(course)} />
        </View>
      </Card>
    );
  });

const styles = StyleSheet.create({
  card: { margin: size(16), marginBottom: 0, padding: size(16), gap: size(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  year: {
    paddingHorizontal: size(6),
    fontSize: font(12),
    color: colors.orange,
    backgroundColor: 'rgba(255, 78, 0, 0.1)',
  },
  text: { fontSize: font(12), color: colors.textFaint },
  teacher: { alignItems: 'center', gap: size(4) },
  portrait: { width: size(36), height: size(36), borderRadius: size(18) },
  button: { width: size(72), marginLeft: 'auto' },
});
