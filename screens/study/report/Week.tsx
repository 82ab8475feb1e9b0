import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { Chart } from '../../../components/question/charts/Chart';
import { colors, font, size } from '../../../components/theme';
import type { StudyFigures } from '../../../services/studyReport';
import { Block } from './Block';
import { dayOf, weekLines } from './figures';

const width = size(303);

/** The times of the last days. The first one only begins the lines: the seven after it can be chosen. */
export function Week({ days }: { days: StudyFigures['details_data'] }) {
  const [chosen, setChosen] = useState(7);
  const option = useMemo(() => weekLines(days), [days]);
  const gap = days.length > 1 ? width / (days.length - 1) : 0;
  return (
    <Block title="本周统计（7天）">
      {/* Each day below says its times. */}
      <View aria-hidden style={styles.picture}>
        <View style={styles.legend}>
          <Dot color="#4285F4" name="学习时长" />
          <Dot color={colors.brand} name="听课时长" />
        </View>
        <Chart chosen={chosen} height={size(150)} onChoose={setChosen} option={option} width={width} />
      </View>
      <View style={styles.days}>
        {days.slice(1, 8).map(({ listen_date, study_time, listen_time }, index) => {
          const place = index + 1;
          return (
            <PressArea
              accessibilityLabel={`${dayOf(listen_date)}，学习${Number(study_time) || 0}分，听课${Number(listen_time) || 0}分`}
              accessibilityRole="tab"
              aria-selected={place === chosen}
              hitSlop={reach(size(20))}
              key={listen_date}
              onPress={() => setChosen(place)}
              style={[styles.day, { width: gap, left: (place - 1) * gap }]}
            >
              <Label style={[styles.date, place === chosen && { color: colors.brand }]}>{dayOf(listen_date)}</Label>
            </PressArea>
          );
        })}
      </View>
    </Block>
  );
}

const Dot = ({ color, name }: { color: string; name: string }) => (
  <View style={styles.line}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Label style={styles.date}>{name}</Label>
  </View>
);

const styles = StyleSheet.create({
  picture: { gap: size(15) },
  legend: { flexDirection: 'row', gap: size(20) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
  days: { width, height: size(20) },
  day: { position: 'absolute', height: size(20), alignItems: 'flex-end', justifyContent: 'center' },
  date: { fontSize: font(11), color: colors.textFaint },
});
