/*
 * Holds the contents of a special course's tabs: its text, its teachers and its catalogue of
 * lessons. The first two just draw what they are given. The catalogue also follows the clock: at
 * each drawing it works out the action of each lesson, which sets the button's look and is handed
 * to the caller on a press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { type ButtonLook, buttonLooks, LessonButton } from '../../../components/live/LessonButton';
import { type LessonAction, lessonAction, reservations } from '../../../components/live/publicLesson';
import { colors, font, size } from '../../../components/theme';
import { useNow } from '../../../components/useNow';
import { currencyDate } from '../../../core/dates';
import { picture } from '../../../core/settings';
import { os } from '../../../platform/os';
import type { CourseTeacher, PublicLesson } from '../../../services/publicLessons';

export const SpecialCourseIntroduce = ({ specialContent }: { specialContent: string }) => (
  <Label style={styles.text}>{specialContent}</Label>
);

/**
 * A teacher without a face_url, or with an empty one, gets the common portrait. teacher_id is the
 * key, so it has to be unique within a course.
 */
export const SpecialCourseTeacherList = ({ teacherList }: { teacherList: readonly CourseTeacher[] }) => (
  <View style={styles.teachers}>
    {teacherList.map(({ teacher_id, teacher_name, face_url, desc }) => (
      <View key={teacher_id} style={styles.teacher}>
        <Image source={{ uri: face_url || picture('/rn/app/course/portrait.png') }} style={styles.face} />
        <View style={styles.about}>
          <Label style={styles.name}>{teacher_name}</Label>
          <Label numberOfLines={3} style={styles.faint}>
            {desc}
          </Label>
        </View>
      </View>
    ))}
  </View>
);

const green = { color: colors.brand, fill: '#DDF9F2' };

/**
 * Typed as a full Record, so a new LessonAction doesn't compile until it has a look here. The look
 * of live comes from the shared buttonLooks; the others are this catalogue's own flat colours.
 */
const looks: Record<LessonAction, ButtonLook> = {
  reserve: { text: '预约', color: '#FF8A42', fill: '#FFF1D6' },
  cancel: { text: '已预约', color: colors.textFaint, fill: colors.line },
  live: buttonLooks.live,
  replay: { text: '回放', ...green },
  play: { text: '播放', ...green },
};

interface CatalogueProps {
  courseList: readonly PublicLesson[];
  /**
   * Gets the action that was on the button when it was drawn, together with its lesson, so the
   * caller needn't work it out again.
   */
  goPaly: (action: LessonAction, lesson: PublicLesson) => void;
}

/** The lessons, each with the button that fits its time. */
export function SpecialCourseList({ courseList, goPaly }: CatalogueProps) {
  // One clock serves the whole catalogue: the rows of a drawing are judged by the same moment, and
  // a new now moves the buttons on without another load.
  const now = useNow();
  return (
    <View style={styles.lessons}>
      {courseList.map((lesson) => {
        // Worked out once per row and used for both look and press, so a press does what the
        // button says even if the time has moved on since the drawing.
        const action = lessonAction(lesson, now, 'play');
        return (
          <View key={lesson.lesson_id} style={styles.lesson}>
            <Image resizeMode="stretch" source={{ uri: picture('/rn/app/course/timeline.png') }} style={styles.line} />
            <View style={styles.about}>
              <View style={styles.head}>
                <Label style={styles.time}>{currencyDate(lesson.start_time, 8)}</Label>
                <Label style={styles.faint}>{reservations(lesson)}</Label>
              </View>
              <View style={styles.box}>
                <View style={styles.about}>
                  <Label numberOfLines={2} style={styles.name}>
                    {lesson.course_name}
                  </Label>
                  <Label numberOfLines={1} style={styles.faint}>
                    授课老师: {lesson.teacher_name}
                  </Label>
                </View>
                <LessonButton look={looks[action]} onPress={() => goPaly(action, lesson)} />
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * A lesson and its timeline picture are both 142 high, and the lessons have no gap between them,
 * so the pieces of the line meet. Change the two heights together. The text box has a minimum
 * height of 90 and must fit in that row below the line with the time.
 */
const styles = StyleSheet.create({
  text: { marginHorizontal: size(16), fontSize: font(14), lineHeight: size(25), color: colors.text },
  teachers: { paddingHorizontal: size(16), gap: size(24) },
  teacher: { flexDirection: 'row', gap: size(12) },
  face: { width: size(84), height: size(86), borderRadius: size(os === 'ios' ? 12 : 6) },
  about: { flex: 1, gap: size(8) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(12), lineHeight: size(18), color: colors.textFaint },
  lessons: { paddingHorizontal: size(16) },
  lesson: { height: size(142), flexDirection: 'row', gap: size(7) },
  line: { width: size(4), height: size(142) },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: font(12), color: colors.textSoft },
  box: {
    width: size(300),
    minHeight: size(90),
    padding: size(12),
    borderRadius: size(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    backgroundColor: colors.page,
  },
});
