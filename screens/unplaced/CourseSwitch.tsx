import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { PressArea, reach } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { filterDataWithNull } from '../../core/checks';

interface SelectedCourse {
  courseName: string;
  courseDesc?: string | null;
  videoUrl?: string | null;
  /** The year and the class. */
  now: readonly [year: string, className: string];
}

interface CourseSwitchProps {
  selectCourse: SelectedCourse;
  showCourseSwitch: () => void;
  onCourseIntroduction: (course: SelectedCourse) => void;
}

/** The selected course, and the way to another one. */
export function CourseSwitch({ selectCourse, showCourseSwitch, onCourseIntroduction }: CourseSwitchProps) {
  const { courseName, courseDesc, videoUrl, now } = selectCourse;
  const [year, className] = now;
  return (
    <View style={styles.bar}>
      <View style={styles.course}>
        <Label numberOfLines={1} style={styles.name}>
          {courseName}
        </Label>
        {(filterDataWithNull(courseDesc) || filterDataWithNull(videoUrl)) && (
          <PressArea accessibilityLabel="课程特色" hitSlop={11} onPress={() => onCourseIntroduction(selectCourse)}>
            <IconFont color={colors.text} name="help" size={18} />
          </PressArea>
        )}
      </View>
      <PressArea hitSlop={reach(size(26))} onPress={showCourseSwitch} style={styles.now}>
        <Label style={styles.nowText}>{year}</Label>
        <View style={styles.divider} />
        <Label style={styles.nowText}>{className.slice(0, 6)}</Label>
        <IconFont color={colors.brand} name="san-zhedie" size={12} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  course: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  name: { maxWidth: size(170), fontSize: font(18), fontWeight: 'bold', color: colors.text },
  now: {
    height: size(26),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6),
    paddingHorizontal: size(10),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: size(13),
    backgroundColor: colors.brandSoft,
  },
  nowText: { fontSize: font(12), color: colors.brand },
  divider: { width: 1, height: size(10), backgroundColor: colors.brand },
});
