/*
 * Tells in one line whether a special course is over, judged by is_finish alone. When sameId
 * matches it with 1, the faint 已结课 stands there, with a dot if the caller asks for one; otherwise
 * the orange 未结课 with its icon.
 */
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { ListedSpecialCourse } from '../../../services/publicLessons';

const orange = '#FF8A42';

/**
 * Partial lets a caller pass a course that came without is_finish. hasDot has no effect on a
 * course still going on, as that branch draws its icon either way.
 */
interface CourseStatusProps extends Partial<Pick<ListedSpecialCourse, 'is_finish'>> {
  /** A dot before a course that is over, as the others have their icon. */
  hasDot?: boolean;
}

/** Whether a special course still goes on. */
export const CourseStatus = ({ is_finish, hasDot }: CourseStatusProps) =>
  sameId(is_finish, 1) ? (
    <View style={styles.line}>
      {hasDot && <View style={styles.dot} />}
      <Label style={styles.text}>已结课</Label>
    </View>
  ) : (
    <View style={styles.line}>
      <IconFont color={orange} name="zu1561" size={10} />
      <Label style={[styles.text, styles.open]}>未结课</Label>
    </View>
  );

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  dot: { width: size(5), height: size(5), borderRadius: size(3), backgroundColor: colors.textFaint },
  text: { fontSize: font(12), color: colors.textFaint },
  open: { color: orange },
});
