import { StyleSheet } from 'react-native';
import { Gradient } from '../../components/Gradient';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';
import { TopicCard } from '../../components/topics/TopicCard';
import { TopicStrip } from '../../components/topics/TopicStrip';
import { useNow } from '../../components/useNow';
import { getTimeStamp } from '../../core/dates';
import type { SpecialCourseTopic } from '../../services/publicLessons';

interface SpecialSubjectCourseProps {
  specialCourseList: readonly SpecialCourseTopic[];
  /** Without a course, all of them are asked for. */
  goToSpecialCourseListPage: (course?: SpecialCourseTopic) => void;
}

const upcoming = { label: '预约中', color: '#FF9B37', button: '预约', colors: ['#FFBF63', '#FFAD3A'] as const };
const over = { label: '查看回放', color: colors.brand, button: '回放', colors: ['#27E5B5', colors.brand] as const };

/** 专题课 */
export function XueSpecialSubjectCourse({ specialCourseList, goToSpecialCourseListPage }: SpecialSubjectCourseProps) {
  const now = useNow();
  return (
    <TopicStrip onAll={() => goToSpecialCourseListPage()} title="专题课">
      {specialCourseList.map((course) => {
        const { id, special_title, cover_img, last_lesson: lesson } = course;
        if (!lesson) return null;
        const state = getTimeStamp(lesson.end_time ?? '') > now ? upcoming : over;
        return (
          <TopicCard
            button={
              <Gradient colors={state.colors} end={{ x: 0, y: 0 }} start={{ x: 0, y: 1 }} style={styles.button}>
                <Label style={styles.buttonText}>{state.button}</Label>
              </Gradient>
            }
            cover={cover_img}
            key={id}
            label={state.label}
            labelColor={state.color}
            onPress={() => goToSpecialCourseListPage(course)}
            startTime={lesson.start_time}
            title={special_title}
          />
        );
      })}
    </TopicStrip>
  );
}

const styles = StyleSheet.create({
  button: {
    width: size(56),
    height: size(24),
    borderRadius: size(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(12), color: '#FFFFFF' },
});
