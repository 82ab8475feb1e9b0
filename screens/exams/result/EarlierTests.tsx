import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { accuracy } from '../../../components/question/rules';
import { ReportBlock } from '../../../components/report/ReportBlock';
import { colors, font, size } from '../../../components/theme';
import { currencyDate, splitLearnTime } from '../../../core/dates';
import { currentStudent } from '../../../models/app/currentStudent';
import { homeWorkerTestList } from '../../../services/lessonTests';
import type { TestSummary } from '../../../services/questions';
import type { Id } from '../../../services/records';

type Column = [name: string, text: (test: TestSummary) => string];

const day: Column = ['答题日期', ({ starttime }) => currencyDate(starttime, 1).replaceAll('-', '')];
const time: Column = [
  '用时',
  ({ usetime }) => (Number(usetime) ? Object.values(splitLearnTime(usetime)).join(' : ') : '00:00:00'),
];

/** The second column stands out. */
export const paperColumns: Column[] = [
  day,
  ['分数', ({ exam_value }) => `${Math.abs(Number(exam_value) || 0)}分`],
  time,
];
export const homeworkColumns: Column[] = [
  day,
  ['正确率', ({ test_value, test_count }) => `${accuracy(Number(test_value) || 0, test_count)}%`],
  time,
  ['题量', ({ test_count }) => `${test_count ?? 0}题`],
];

interface Props {
  tests: TestSummary[];
  columns: Column[];
}

/** The results of a test each time it was taken. */
export const EarlierTests = ({ tests, columns }: Props) =>
  tests.length > 0 && (
    <ReportBlock title="历次答题">
      <View style={styles.table}>
        <View style={styles.row}>
          {columns.map(([name]) => (
            <Label key={name} style={[styles.cell, styles.name]}>
              {name}
            </Label>
          ))}
        </View>
        {tests.map((test) => (
          <View key={test.id} style={styles.row}>
            {columns.map(([name, text], place) => (
              <Label key={name} numberOfLines={1} style={[styles.cell, place === 1 && styles.result]}>
                {text(test)}
              </Label>
            ))}
          </View>
        ))}
      </View>
    </ReportBlock>
  );

export function EarlierHomework({ lessonId }: { lessonId: Id | undefined }) {
  const { data } = useLoaded(
    () => homeWorkerTestList({ lesson_id: lessonId, user_id: currentStudent().userId, test_number: 10 }),
    [lessonId],
    { onReturn: 'behindAnswers' },
  );
  return data && <EarlierTests columns={homeworkColumns} tests={data.testlist} />;
}

const styles = StyleSheet.create({
  table: { paddingVertical: size(8) },
  row: { flexDirection: 'row', paddingVertical: size(8) },
  cell: { flex: 1, fontSize: font(13), color: colors.textSoft, textAlign: 'center' },
  name: { color: colors.textFaint },
  result: { color: colors.brand },
});
