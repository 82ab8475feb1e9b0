import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { FailedPage } from '../../../../components/loading/FailedPage';
import type { Loaded } from '../../../../components/loading/useLoaded';
import type { Option } from '../../../../components/option';
import { Chart } from '../../../../components/question/charts/Chart';
import { syncTestLine } from '../../../../components/question/charts/options';
import { colors, font, size } from '../../../../components/theme';
import type { ReportCard } from '../../../../services/chapterTests';
import { Segments } from '../Segments';

type Result = 'right_rate' | 'exam_score';

const results: Option<Result>[] = [
  { id: 'right_rate', name: '正确率' },
  { id: 'exam_score', name: '分数' },
];

interface Props {
  card: ReportCard;
  loaded: Loaded<ReportCard>;
}

/** How the latest tests went. While they are asked for anew there is no line: the old one may be wrong by then. */
export function ResultChart({ card, loaded: { state, reload } }: Props) {
  const [shown, setShown] = useState<Result>('right_rate');
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View>
          <Label style={styles.title}>折线图</Label>
          <Label style={styles.note}>近10次测试记录</Label>
        </View>
        <Segments
          chosen={shown}
          chosenStyle={styles.chosen}
          // It is one switch: a touch anywhere flips it.
          onChoose={() => setShown(shown === 'right_rate' ? 'exam_score' : 'right_rate')}
          options={results}
          style={styles.switch}
        />
      </View>
      <View style={styles.chart}>
        {state === 'loaded' && (
          <Chart height={size(200)} option={syncTestLine(card[shown].map(Number))} width={size(343)} />
        )}
        {state === 'failed' && <FailedPage onRetry={reload} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: size(16), gap: size(12), backgroundColor: colors.card },
  head: { paddingHorizontal: size(16), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  note: { marginTop: size(4), fontSize: font(12), color: colors.textFaint },
  switch: { width: size(136) },
  chosen: { color: colors.text },
  chart: { height: size(200), alignItems: 'center' },
});
