import { StyleSheet, View } from 'react-native';
import type { StudySummary } from '../../services/studyReport';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

interface LearnedProps {
  learned: StudySummary['learn_data'];
  /** What is counted stands behind the numbers. */
  hasUnits?: boolean;
}

/** How long the student studied, and what came of it. */
export function Learned({ learned, hasUnits }: LearnedProps) {
  const counts = [
    ['学习时长', Math.ceil(Number(learned?.learn_time_second) / 60), '分'],
    ['涉及知识点', learned?.new_knowledge_count, '个'],
    ['答题总量', learned?.new_total_count, '道'],
  ] as const;
  return (
    <View style={styles.tiles}>
      {counts.map(([name, count, unit]) => (
        <Tile key={name} name={name} value={`${count || 0}${hasUnits ? unit : ''}`} />
      ))}
      <Tile name="正确率" value={`${learned?.new_right_rate || 0}%`} />
    </View>
  );
}

const Tile = ({ name, value }: { name: string; value: string }) => (
  <View accessible style={styles.tile}>
    <Label style={styles.value}>{value}</Label>
    <Label style={styles.label}>{name}</Label>
  </View>
);

const columns = [
  ['全部错题', 'total'],
  ['错两次', 'twice'],
  ['错两次以上', 'above_twice'],
] as const;

/** The wrong questions by how often they were wrong. */
export const Mistakes = ({ mistakes }: { mistakes: StudySummary['error_data'] }) => (
  <View style={styles.columns}>
    {columns.map(([name, field]) => (
      <View accessible key={field} style={styles.column}>
        <Label style={styles.value}>{mistakes?.[field] || 0}道</Label>
        <Label style={styles.label}>{name}</Label>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: size(10) },
  tile: {
    width: '48%',
    paddingVertical: size(14),
    gap: size(6),
    borderRadius: 8,
    backgroundColor: colors.page,
    alignItems: 'center',
  },
  columns: { flexDirection: 'row' },
  column: { flex: 1, gap: size(6), alignItems: 'center' },
  value: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  label: { fontSize: font(12), color: colors.textFaint },
});
