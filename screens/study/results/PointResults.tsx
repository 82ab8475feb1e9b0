import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { PointResult, TestSummary } from '../../../services/questions';
import type { Count } from '../../../services/records';

const count = (value: Count | null | undefined) => Number(value) || 0;

export function countsOf({ test_count, right_count, errorcount }: TestSummary) {
  const [all, right, wrong] = [count(test_count), count(right_count), count(errorcount)];
  return { all, right, wrong, open: Math.max(0, all - right - wrong) };
}

/** The part of a point's questions that was answered right, in per cent. */
export const masteredPart = ({ right_count, total_count }: PointResult) =>
  count(total_count) > 0 ? Math.min(100, (count(right_count) / count(total_count)) * 100) : 0;

/** How the answers were, in all and in each knowledge point. */
export function PointResults({ result, points }: { result: TestSummary; points: readonly PointResult[] }) {
  const { all, right, wrong, open } = countsOf(result);
  const counts = [
    ['全部：', all, colors.brand],
    ['正确：', right, colors.brand],
    ['错误：', wrong, colors.underWay],
    ['未答：', open, colors.textSoft],
  ] as const;
  return (
    <View style={styles.card}>
      <View style={styles.strip}>
        {counts.map(([name, value, color]) => (
          <Label key={name} style={styles.name}>
            {name}
            <Label style={{ color }}>{value}</Label>
          </Label>
        ))}
      </View>
      {points.map((point) => (
        <Point key={point.knowledge_id} point={point} />
      ))}
    </View>
  );
}

function Point({ point }: { point: PointResult }) {
  const part = masteredPart(point);
  return (
    <View style={styles.point}>
      <View style={styles.line}>
        <Label style={styles.pointName}>{point.knowledge_name}</Label>
        <Label style={styles.name}>
          {count(point.right_count)}/{count(point.total_count)}
        </Label>
      </View>
      <View style={styles.track}>
        <Gradient
          colors={part === 100 ? colors.gradient : colors.gradientUnderWay}
          end={{ x: 1, y: 0 }}
          style={[styles.bar, { width: `${part}%` }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: size(15), gap: size(15), borderRadius: 8, backgroundColor: colors.card },
  strip: {
    paddingVertical: size(10),
    paddingHorizontal: size(12),
    borderRadius: 4,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: colors.strip,
  },
  name: { fontSize: font(13), color: colors.textSoft },
  point: { gap: size(8) },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: size(12) },
  pointName: { flex: 1, fontSize: font(14), color: colors.text },
  track: { height: size(6), borderRadius: size(3), backgroundColor: colors.line, overflow: 'hidden' },
  bar: { height: '100%', borderRadius: size(3) },
});
