import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { splitTime } from '../../../core/dates';
import type { Lesson } from '../../../services/lessons';
import { useLessonActions } from './LessonActions';

export const previewHeight = size(80);

/** Announces the next live lesson of the stage. */
export function NewCourseListPredict({ lesson }: { lesson: Lesson }) {
  const { play } = useLessonActions();
  const { month, day, hour, minute } = splitTime(lesson.start_time);
  const parts = [
    [month, '月'],
    [day, '日'],
    [hour, '时'],
    [minute, '分'],
  ];
  return (
    <PressArea onPress={() => play(lesson)} style={styles.card}>
      <Label numberOfLines={1} style={styles.name}>
        {lesson.lesson_name}
      </Label>
      <View style={styles.row}>
        <View style={styles.pill}>
          <Label style={styles.pillText}>直播预告</Label>
        </View>
        {!!lesson.start_time && (
          <Label style={styles.unit}>
            {parts.map(([value, unit]) => (
              <Label key={unit}>
                <Label style={styles.number}>{value}</Label>
                {unit}
              </Label>
            ))}
          </Label>
        )}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(343),
    height: previewHeight,
    paddingHorizontal: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
    justifyContent: 'center',
    gap: size(10),
  },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  pill: { paddingHorizontal: size(8), paddingVertical: size(2), borderRadius: size(10), backgroundColor: '#2CCE8F' },
  pillText: { fontSize: font(12), color: '#FFFFFF' },
  unit: { fontSize: font(12), color: colors.textFaintest },
  number: { color: colors.brand },
});
