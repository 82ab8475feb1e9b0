import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import type { ReportCard } from '../../../../services/chapterTests';

/** What the student has done in all his tests. */
export const Totals = ({ total_count, done_question_count, total_time }: NonNullable<ReportCard['whole_stat']>) => (
  <View style={styles.band}>
    {[
      ['累计测试(次)', total_count],
      ['累计做题(道)', done_question_count],
      ['累计耗时(分)', total_time],
    ].map(([name, total]) => (
      <View accessible key={name} style={styles.column}>
        <Label style={styles.total}>{total || 0}</Label>
        <Label style={styles.name}>{name}</Label>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  band: { paddingVertical: size(20), flexDirection: 'row', backgroundColor: colors.brand },
  column: { flex: 1, gap: size(8), alignItems: 'center' },
  total: { fontSize: font(24), fontWeight: 'bold', color: '#FFFFFF' },
  name: { fontSize: font(12), color: '#FFFFFF' },
});
