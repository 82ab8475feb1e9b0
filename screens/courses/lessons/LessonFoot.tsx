import { StyleSheet, View } from 'react-native';
import { size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { sameId } from '../../../models/ids';
import type { Lesson } from '../../../services/lessons';
import { weakPointsColor } from './exercises/counts';
import { HomeworkEntry } from './exercises/HomeworkEntry';
import { openWeakPoints } from './exercises/openExercises';
import { FootEntry } from './FootEntry';
import { useLessonActions } from './LessonActions';
import { openHandout } from './tools/openHandout';

/** The homework, the weak points and the handout of a lesson, as far as it has them. */
export function LessonFoot({ lesson }: { lesson: Lesson }) {
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const hasHomework = sameId(Number(lesson.has_home_worker), 1) && sameId(Number(lesson.show_home_worker), 1);
  return (
    <View style={styles.strip}>
      {hasHomework && <HomeworkEntry lesson={lesson} />}
      {hasHomework && Number(lesson.has_knowledge) > 0 && (
        <FootEntry
          color={weakPointsColor(lesson)}
          count={
            Number(lesson.short_board_total) > 0 ? [lesson.short_board_right, lesson.short_board_total] : undefined
          }
          icon="buduanban"
          onPress={() => ensureSignedIn() && openWeakPoints(lesson, listparams)}
          text="补短板"
        />
      )}
      {!!lesson.handout_url && (
        <FootEntry icon="word" onPress={() => ensureSignedIn() && openHandout(lesson, listparams)} text="查看讲义" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: size(12),
    borderBottomLeftRadius: size(8),
    borderBottomRightRadius: size(8),
    backgroundColor: '#FBFBFB',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
});
