import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '../../../../components/BlockHeader';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { pictured } from '../../../../components/named';
import { PressArea, reach } from '../../../../components/PressArea';
import { RemotePicture } from '../../../../components/RemotePicture';
import { colors, font, size } from '../../../../components/theme';
import { filterDataWithNull } from '../../../../core/checks';
import { picture } from '../../../../core/settings';
import { isGranted } from '../../../../models/app/rights';
import type { Count } from '../../../../services/records';
import type { ChosenStage, Course } from '../records';
import { CourseShiftStrip } from './CourseShiftStrip';

interface CourseListProps {
  newCourseInfo: readonly Course[];
  onCourseIntroduction: (course: Course) => void;
  newCourseEnterClass: (chosen: ChosenStage) => void;
}

/** Whether there is something to tell about a course before a student begins. */
export const hasIntroduction = ({ course_desc, video_url }: Course) =>
  filterDataWithNull(course_desc) || filterDataWithNull(video_url);

/** The courses of a year, each with its shifts and stages. */
export const NewCourseListView = ({ newCourseInfo, onCourseIntroduction, newCourseEnterClass }: CourseListProps) => (
  <View style={styles.courses}>
    {newCourseInfo.map((course) => (
      <View key={course.id}>
        <View style={styles.head}>
          <View style={styles.ground} />
          <RemotePicture
            resizeMode="stretch"
            source={{ uri: picture('/rn/app/course/header.png') }}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.title}>
            <Label numberOfLines={1} style={styles.name}>
              {course.course_name}
            </Label>
            {isGranted(course.is_new_add) && (
              <RemotePicture
                {...pictured('新')}
                source={{ uri: picture('/rn/app/course/new.png') }}
                style={styles.isNew}
              />
            )}
          </View>
          {hasIntroduction(course) && (
            <PressArea hitSlop={reach(size(33))} onPress={() => onCourseIntroduction(course)} style={styles.about}>
              <IconFont color={colors.brand} name="a-appgaibantubiaoyihuifu-04" size={12} />
              <Label style={styles.aboutText}>课程特色</Label>
            </PressArea>
          )}
        </View>
        <CourseShiftStrip course={course} newCourseEnterClass={newCourseEnterClass} />
      </View>
    ))}
  </View>
);

interface CoursesHeaderProps {
  year?: Count;
  /** Left out, the student can't choose another year. */
  onYear?: () => void;
  children: ReactNode;
}

/** 我的课程, with the year whose courses are shown. */
export const CoursesBlock = ({ year, onYear, children }: CoursesHeaderProps) => (
  <View>
    <BlockHeader title="我的课程">
      {onYear && (
        <PressArea accessibilityHint="选择年份" hitSlop={reach(size(24))} onPress={onYear} style={styles.year}>
          <Label style={styles.yearText}>{year}</Label>
          <IconFont color={colors.text} name="san-xiala" size={12} />
        </PressArea>
      )}
    </BlockHeader>
    {children}
  </View>
);

const styles = StyleSheet.create({
  courses: { gap: size(16), marginTop: size(12) },
  head: { height: size(48), flexDirection: 'row', paddingBottom: size(15) },
  /** Below the picture's green part: the name is white. */
  ground: {
    ...StyleSheet.absoluteFill,
    right: undefined,
    width: size(220),
    borderTopLeftRadius: size(16),
    backgroundColor: colors.brand,
  },
  title: { width: size(220), flexDirection: 'row', alignItems: 'center', gap: size(6), paddingLeft: size(12) },
  name: { flexShrink: 1, fontSize: font(14), fontWeight: 'bold', color: '#FFFFFF' },
  isNew: { width: size(34), height: size(14) },
  about: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginLeft: 'auto', paddingRight: size(12) },
  aboutText: { fontSize: font(12), color: colors.brand },
  year: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  yearText: { fontSize: font(14), color: colors.text },
});
