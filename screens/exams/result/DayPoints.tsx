import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { ReportBlock } from '../../../components/report/ReportBlock';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import type { TestSummary } from '../../../services/questions';

interface Props {
  points: NonNullable<TestSummary['short_board_info']>;
  /** Opens the practice of what isn't mastered yet. */
  onPractise: () => void;
}

/** The knowledge points of a daily practice. */
export function DayPoints({ points: { totalCount, passCount, failCount }, onPractise }: Props) {
  const cells = Object.entries({ 今日知识点: totalCount, 已掌握: passCount, 未掌握: failCount });
  return (
    <ReportBlock title="知识点详解">
      <View style={styles.content}>
        <View style={styles.row}>
          {cells.map(
            ([name, count]) =>
              filterDataisNull(count) && (
                <View key={name} style={styles.cell}>
                  <Label style={styles.name}>{name}</Label>
                  <Label style={styles.count}>{`${count}个`}</Label>
                </View>
              ),
          )}
        </View>
        <PressArea onPress={onPractise} style={styles.button}>
          <Label style={styles.buttonText}>补短板</Label>
          <IconFont color={colors.brand} name="san-jinru" size={16} />
        </PressArea>
      </View>
    </ReportBlock>
  );
}

const styles = StyleSheet.create({
  content: { padding: size(20), gap: size(20), alignItems: 'center' },
  row: { alignSelf: 'stretch', flexDirection: 'row' },
  cell: { flex: 1, gap: size(8), alignItems: 'center' },
  name: { fontSize: font(14), color: colors.textFaint },
  count: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  button: {
    height: 40,
    paddingHorizontal: size(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: 20,
  },
  buttonText: { fontSize: font(14), color: colors.brand },
});
