/*
 * Draws one live lesson as a card with the teacher's face, the hours, the reservations and a
 * button. The caller works out the action and passes it in; it picks the button's look and,
 * together with the lesson's own reservation, the colour of the time. The card keeps no state and
 * hands a tap straight to `onPress`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { buttonLooks, LessonButton } from '../../../../components/live/LessonButton';
import { reservations } from '../../../../components/live/publicLesson';
import { colors, font, size } from '../../../../components/theme';
import { hoursOf } from '../../../../core/dates';
import { picture } from '../../../../core/settings';
import { sameId } from '../../../../models/ids';
import type { PublicLesson } from '../../../../services/publicLessons';
import { type DayAction, isToCome } from './days';

/**
 * The shared looks have none for `wait`, so it borrows the look of `cancel` under another text.
 * The spreads make new objects, which leaves the shared looks as they are for other screens.
 */
const looks = { ...buttonLooks, wait: { ...buttonLooks.cancel, text: '未开始' } };

/** In the live forecast a lesson may be reserved that no button says it of. */
function timeColor(action: DayAction, { subscribe_status }: PublicLesson) {
  // This has to come first: `isToCome` doesn't count `live`, so the next line would make a running
  // lesson faint.
  if (action === 'live') return colors.underWay;
  if (!isToCome(action)) return colors.textFaint;
  // The reservation is read from the lesson, not from the action. A forecast lesson with
  // `subscribe_status` 1 has the action `wait`, yet its time gets the brand colour.
  return sameId(subscribe_status, 1) ? colors.brand : colors.text;
}

interface DayLessonProps {
  lesson: PublicLesson;
  action: DayAction;
  isPast?: boolean;
  onPress: () => void;
}

/** A live lesson among those of its day. */
export function DayLesson({ lesson, action, isPast, onPress }: DayLessonProps) {
  const { face_url, course_name, teacher_name } = lesson;
  // In a list of past lessons the time is faint whatever the action says, even for `live`.
  const color = isPast ? colors.textFaint : timeColor(action, lesson);
  return (
    <View style={styles.card}>
      <Image source={{ uri: face_url || picture('/rn/app/course/teacher.png') }} style={styles.face} />
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {course_name}
        </Label>
        <Label style={[styles.time, { color }]}>{`开课：${hoursOf(lesson)}`}</Label>
        <View style={styles.row}>
          <Label style={styles.small}>{reservations(lesson)}</Label>
          <LessonButton look={looks[action]} onPress={onPress} />
        </View>
        <Label numberOfLines={1} style={styles.small}>{`主讲老师：${teacher_name ?? ''}`}</Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: size(10),
    padding: size(12),
    borderRadius: size(12),
    flexDirection: 'row',
    gap: size(12),
    backgroundColor: colors.card,
  },
  face: { width: size(86), height: size(86), borderRadius: size(8), backgroundColor: colors.brandSoft },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  time: { fontSize: font(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  small: { fontSize: font(11), color: colors.textFaint },
});
