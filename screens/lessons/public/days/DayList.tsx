/*
 * Lists days with their lessons beneath them, for both the public lessons and the live forecast.
 * The callers supply the rules: `actionOf` decides what can be done with a lesson, `isMarked`
 * whether a day's dot is coloured. Both get the same `now` from one clock, so all rows of a
 * drawing agree on the time.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { SpacedList } from '../../../../components/longLists/SpacedList';
import { colors, font, size } from '../../../../components/theme';
import { useNow } from '../../../../components/useNow';
import { currencyDate } from '../../../../core/dates';
import type { LessonDay, PublicLesson } from '../../../../services/publicLessons';
import { DayLesson } from './DayLesson';
import type { DayAction } from './days';

interface DayListProps<Lesson extends PublicLesson> {
  days: readonly LessonDay<Lesson>[];
  actionOf: (lesson: Lesson, now: number) => DayAction;
  /** Whether a day stands out. */
  isMarked?: (day: LessonDay, now: number) => boolean;
  /** All of them are over. */
  isPast?: boolean;
  /**
   * Gets the action that was worked out when the row was drawn, not one worked out at the tap.
   */
  onPress: (action: DayAction, lesson: Lesson) => void;
}

/** Live lessons under their days. */
export function DayList<Lesson extends PublicLesson>({
  days,
  actionOf,
  isMarked,
  isPast,
  onPress,
}: DayListProps<Lesson>) {
  const now = useNow();
  // The rows depend on `now`, which isn't part of `days`; `extraData` tells the list about it, so
  // that actions and marks can change while the days stay the same. The place in the key keeps two
  // entries of the same date apart.
  return (
    <SpacedList
      contentContainerStyle={styles.list}
      data={days}
      extraData={now}
      keyExtractor={({ date }, place) => `${place} ${date}`}
      renderItem={({ item: day, index }) => (
        <View>
          <View style={styles.day}>
            {index > 0 && <View style={styles.link} />}
            <View style={[styles.dot, isMarked?.(day, now) && styles.marked]} />
            <Label style={styles.date}>{currencyDate(day.date, 6)}</Label>
          </View>
          {day.course_list.map((lesson) => {
            // Worked out once, so that the button's look and the action given to `onPress` can't
            // differ.
            const action = actionOf(lesson, now);
            return (
              <DayLesson
                action={action}
                isPast={isPast}
                key={lesson.lesson_id}
                lesson={lesson}
                onPress={() => onPress(action, lesson)}
              />
            );
          })}
        </View>
      )}
      space={size(8)}
    />
  );
}

/**
 * `link` joins a day to the one before it: it starts 8 above the row, which bridges the list's
 * space of 8, and ends 8 inside it. At 5 from the left and 1 wide it runs through the middle of
 * the dot, which is 11 wide. The first day has none.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: size(16), paddingBottom: size(16) },
  day: { height: size(36), flexDirection: 'row', alignItems: 'center', gap: size(8) },
  link: {
    position: 'absolute',
    left: size(5),
    top: -size(8),
    width: 1,
    height: size(16),
    backgroundColor: '#CCCCCC',
  },
  dot: { width: size(11), height: size(11), borderRadius: size(6), borderWidth: size(3), borderColor: '#CCCCCC' },
  marked: { borderColor: colors.brand },
  date: { fontSize: font(14), color: colors.text },
});
