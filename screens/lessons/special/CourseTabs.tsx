/*
 * Shows the contents of a special course under three tabs, one at a time. The chosen tab's name is
 * the state kept here, and the same name is the key of the contents, so a press changes what is
 * drawn below the row. Presses on a lesson's button pass through to the caller by onAct.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import type { LessonAction } from '../../../components/live/publicLesson';
import { MarkedTab } from '../../../components/MarkedTab';
import { colors, size } from '../../../components/theme';
import type { PublicLesson, SpecialCourse } from '../../../services/publicLessons';
import { SpecialCourseIntroduce, SpecialCourseList, SpecialCourseTeacherList } from './SpecialCourseParts';

interface CourseTabsProps {
  course: SpecialCourse;
  onAct: (action: LessonAction, lesson: PublicLesson) => void;
}

/** The three tabs of a special course. */
export function CourseTabs({ course: { special_content, teacher_list, course_list }, onAct }: CourseTabsProps) {
  // Holds a tab's name, which must be spelled exactly as a key of tabs below; another text would
  // mark no tab and show the empty message.
  const [chosen, setChosen] = useState('课程介绍');
  // The order of the keys is the order of the tabs. A part without content leaves a falsy value
  // here: its tab can still be chosen, and DefContents then takes the place of the content.
  const tabs: Record<string, ReactNode> = {
    课程介绍: special_content && <SpecialCourseIntroduce specialContent={special_content} />,
    授课老师: teacher_list.length > 0 && <SpecialCourseTeacherList teacherList={teacher_list} />,
    课程目录: course_list.length > 0 && <SpecialCourseList courseList={course_list} goPaly={onAct} />,
  };
  return (
    <View style={styles.box}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {Object.keys(tabs).map((name) => (
          <MarkedTab
            chosenStyle={styles.chosen}
            isChosen={name === chosen}
            key={name}
            markStyle={styles.mark}
            name={name}
            onPress={() => setChosen(name)}
          />
        ))}
      </View>
      {tabs[chosen] || <DefContents msg="当前暂无内容！" />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: size(343),
    minHeight: size(300),
    paddingBottom: size(20),
    borderRadius: size(12),
    gap: size(12),
    backgroundColor: colors.card,
  },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(16), height: size(4) },
});
