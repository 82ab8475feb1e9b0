/*
 * Draws one special course as a card that can be pressed anywhere, with the cover on the left and
 * the texts beside it. It keeps no state and doesn't navigate: what a press does is up to the
 * caller's onOpen. Without a cover_img the cover's box is still drawn in its soft colour, so the
 * texts of neighbouring cards stay in line.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { reservations } from '../../../components/live/publicLesson';
import { PressArea } from '../../../components/PressArea';
import { RemotePicture } from '../../../components/RemotePicture';
import { colors, font, size } from '../../../components/theme';
import type { ListedSpecialCourse } from '../../../services/publicLessons';
import { CourseStatus } from './CourseStatus';

/** A special course in the list of them. */
export const SpecialCourseCard = ({ course, onOpen }: { course: ListedSpecialCourse; onOpen: () => void }) => (
  <PressArea onPress={onOpen} style={styles.card}>
    <View style={styles.cover}>
      {!!course.cover_img && (
        <RemotePicture resizeMode="cover" source={{ uri: course.cover_img }} style={StyleSheet.absoluteFill} />
      )}
    </View>
    <View style={styles.texts}>
      <Label numberOfLines={1} style={styles.title}>
        {course.special_title}
      </Label>
      <CourseStatus is_finish={course.is_finish} />
      <View style={styles.foot}>
        <Label numberOfLines={1} style={[styles.small, styles.teacher]}>
          主讲老师:{course.teacher_name}
        </Label>
        <Label style={styles.small}>{reservations(course)}</Label>
      </View>
    </View>
  </PressArea>
);

/**
 * The cover's picture fills its box absolutely, so overflow: 'hidden' is what cuts it to the round
 * corners. In the foot, the teacher's flex: 1 takes the width that the number of reservations
 * leaves: a long name is cut to its one line and doesn't push the number out.
 */
const styles = StyleSheet.create({
  card: {
    padding: size(12),
    borderRadius: size(12),
    flexDirection: 'row',
    gap: size(12),
    backgroundColor: colors.card,
  },
  cover: {
    width: size(120),
    height: size(75),
    borderRadius: size(8),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  foot: { flexDirection: 'row', gap: size(8) },
  small: { fontSize: font(11), color: colors.textFaint },
  teacher: { flex: 1 },
});
