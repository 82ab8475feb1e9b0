import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useNow } from '../../../components/useNow';
import { filterTime } from '../../../core/dates';
import type { Race } from '../../../services/leagues';
import { enterRace, type RaceState, raceState } from './races';

const pills: Record<RaceState, { text: string; color: string; fill: string }> = {
  coming: { text: '暂未开放', color: colors.muted, fill: '#EDEEF1' },
  running: { text: '立即参战', color: colors.brand, fill: colors.brandSoft },
  over: { text: '本期结束', color: colors.muted, fill: '#EDEEF1' },
};

interface RaceCardProps {
  race: Race;
  /** False while the races are asked for anew: whether the student has just taken this one is not known yet. */
  isCurrent: boolean;
  /** Of the races. */
  asOf: number | undefined;
}

export function RaceCard({ race, isCurrent, asOf }: RaceCardProps) {
  const state = raceState(race, useNow());
  const pill = state && pills[state];
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Label style={styles.name}>{race.race_name}</Label>
        <Label style={styles.time}>赛期：{filterTime(race)}</Label>
      </View>
      {pill && (
        <PressArea
          disabled={state !== 'running' || !isCurrent}
          hitSlop={reach(size(30))}
          onPress={() => enterRace(race, asOf)}
          style={[styles.pill, { backgroundColor: pill.fill }]}
        >
          <Label style={[styles.pillText, { color: pill.color }]}>{pill.text}</Label>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  texts: { flex: 1, gap: size(8) },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint },
  pill: { width: size(84), height: size(30), borderRadius: size(15), alignItems: 'center', justifyContent: 'center' },
  pillText: { fontSize: font(14) },
});
