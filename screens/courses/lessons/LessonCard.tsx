import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/Card';
import { Label } from '../../../components/Label';
import { isRecorded } from '../../../components/live/courseLesson';
import { colors, font, size } from '../../../components/theme';
import { currencyDate } from '../../../core/dates';
import { useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { Lesson } from '../../../services/lessons';
import { LessonFoot } from './LessonFoot';
import { OfficeFoot } from './OfficeFoot';
import { hasOfficeLessons } from './params';
import { PlayButton } from './play/PlayButton';
import { PreviewButton } from './tools/PreviewButton';

export function LessonCard({ lesson, isLast }: { lesson: Lesson; isLast: boolean }) {
  const listparams = useParams<'Livelist'>();
  const isOffice = useSelector(({ app }) => hasOfficeLessons(app.currentMajor.majorId, listparams));
  return (
    <Card color={colors.card} elevation={2} opacity={0.08} radius={8}>
      {sameId(Number(lesson.has_learned), 1) && (
        <View style={styles.tag}>
          <Label style={styles.tagText}>已学习</Label>
        </View>
      )}
      <View style={styles.body}>
        <View style={styles.texts}>
          <Label style={[styles.name, isLast && styles.last]}>{lesson.lesson_name}</Label>
          {!isRecorded(lesson) && <Label style={styles.text}>{currencyDate(lesson.start_time, 12)}</Label>}
          <Label style={styles.text}>主讲：{lesson.teacher_name}</Label>
        </View>
        {!isOffice && (
          <>
            {!!lesson.guide_url && <PreviewButton lesson={lesson} />}
            <PlayButton lesson={lesson} />
          </>
        )}
      </View>
      {isOffice ? <OfficeFoot lesson={lesson} /> : <LessonFoot lesson={lesson} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    right: size(12),
    paddingHorizontal: size(6),
    paddingVertical: size(2),
    borderBottomLeftRadius: size(4),
    borderBottomRightRadius: size(4),
    backgroundColor: '#F2F2F2',
  },
  tagText: { fontSize: font(10), color: '#B7B7B7' },
  body: {
    paddingTop: size(20),
    paddingBottom: size(12),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
  },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), lineHeight: size(20), fontWeight: 'bold', color: '#10231E' },
  last: { color: colors.brand },
  text: { fontSize: font(12), color: colors.textFaint },
});
