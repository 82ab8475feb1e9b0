import { StyleSheet, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { font, size } from '../../components/theme';

interface ComingLesson {
  lesson_name: string;
  start_time: string;
}

interface PredictProps<T> {
  prediCtion: T;
  /** How it stands with the lesson. */
  filterTime: (lesson: T, mode: 0) => string;
  filterDate: (start: string) => string;
  goPaly: (lesson: T) => void;
}

/** The next live lesson, on a dark bar. */
export const CourseListPredict = <T extends ComingLesson>({
  prediCtion,
  filterTime,
  filterDate,
  goPaly,
}: PredictProps<T>) => (
  <PressArea onPress={() => goPaly(prediCtion)} style={styles.bar}>
    <Label numberOfLines={1} style={styles.name}>
      {prediCtion.lesson_name}
    </Label>
    <View style={styles.row}>
      <Label style={styles.text}>{filterDate(prediCtion.start_time)}</Label>
      <Label style={styles.text}>{filterTime(prediCtion, 0)}</Label>
    </View>
  </PressArea>
);

const gold = '#FFE4A8';

const styles = StyleSheet.create({
  bar: {
    width: size(345),
    height: size(45),
    justifyContent: 'center',
    gap: size(2),
    paddingHorizontal: size(12),
    borderRadius: size(5),
    backgroundColor: '#2A2829',
  },
  name: { fontSize: font(14), color: gold },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: font(12), color: gold },
});
