import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { FinishedKind } from '../../../services/questions';
import { Label } from '../../Label';
import { colors, font } from '../../theme';
import { useFilling } from './useFilling';

interface Props {
  /** The value in the middle. */
  fill: number;
  /** The kind of test. */
  istest?: FinishedKind;
  /** What `fill` is measured against; the first kinds give per cent anyway. */
  totalScore?: number;
  size: number;
  width: number;
  backgroundWidth?: number;
  tintColor?: string;
  /** False: the background shows only where the arc does not. */
  tintTransparency?: boolean;
  backgroundColor?: string;
  /** Degrees from the top at which the arc starts. */
  rotation?: number;
  arcSweepAngle?: number;
  style?: StyleProp<ViewStyle>;
  padding?: number;
  /** Per cent of the ring from which the arc grows, and for how many ms. */
  prefill?: number;
  duration?: number;
}

/** What the ring of each kind of test says: right answers in per cent, the same of `totalScore`, or points. */
const shown: Record<FinishedKind, 'accuracy' | 'accuracyOfTotal' | 'points'> = {
  zj: 'accuracy',
  homework: 'accuracy',
  dailyPractice: 'accuracy',
  stageTest: 'accuracyOfTotal',
  fillWeakness: 'accuracyOfTotal',
  FillWeaknessDailyPractice: 'accuracyOfTotal',
  mn: 'points',
  ls: 'points',
  jx: 'points',
  task: 'points',
  stageTestScore: 'points',
};
const shownOf = (istest: FinishedKind | undefined) => (istest ? shown[istest] : 'points');

/** How much of the ring a result fills, in per cent. */
export function filledPart(fill: number, istest?: FinishedKind, totalScore = 0) {
  const part = shownOf(istest) === 'accuracy' ? fill : (fill / totalScore) * 100;
  return Number.isFinite(part) ? Math.min(100, Math.max(0, part)) : 0;
}

/** The ring at the head of a test report. */
export function CircleProgress({
  fill,
  istest,
  totalScore,
  size: outer,
  width,
  backgroundWidth = width,
  tintColor = colors.brand,
  tintTransparency = true,
  backgroundColor = '#FFFFFF',
  rotation = 0,
  arcSweepAngle = 360,
  style,
  padding = 0,
  prefill = 0,
  duration,
}: Props) {
  const filled = useFilling(filledPart(fill, istest, totalScore), prefill, duration);
  const middle = outer / 2;
  const radius = middle - Math.max(width, backgroundWidth) / 2 - padding;
  const turn = 2 * Math.PI * radius;
  const sweep = (arcSweepAngle / 360) * turn;
  const tint = (filled / 100) * sweep;
  const arc = (from: number, length: number) => ({
    cx: middle,
    cy: middle,
    r: radius,
    fill: 'none',
    strokeLinecap: 'round' as const,
    strokeDasharray: `${length} ${turn}`,
    transform: `rotate(${rotation - 90 + (from / turn) * 360} ${middle} ${middle})`,
  });
  const covered = tintTransparency ? 0 : tint;
  const inner = outer - 2 * (Math.max(width, backgroundWidth) + padding);
  return (
    <View style={[styles.ring, { width: outer, height: outer }, style]}>
      <Svg height={outer} style={StyleSheet.absoluteFill} width={outer}>
        <Circle {...arc(covered, sweep - covered)} stroke={backgroundColor} strokeWidth={backgroundWidth} />
        {tint > 0 && <Circle {...arc(0, tint)} stroke={tintColor} strokeWidth={width} />}
        <Circle cx={middle + 2} cy={width / 2} fill="#FFFFFF" r={5} />
      </Svg>
      <View accessible style={[styles.middle, { width: inner, height: inner, borderRadius: inner / 2 }]}>
        {shownOf(istest) !== 'points' ? (
          <Value fontSize={63} label="正确率" labelSize={14}>
            {fill}
            <Label style={styles.percent}>%</Label>
          </Value>
        ) : (
          <Value fontSize={String(fill).length > 2 ? 50 : 60} label="得分" labelSize={16}>
            {fill}
          </Value>
        )}
      </View>
    </View>
  );
}

interface ValueProps {
  fontSize: number;
  label: string;
  labelSize: number;
  children: ReactNode;
}

const Value = ({ fontSize, label, labelSize, children }: ValueProps) => (
  <>
    <Label style={[styles.value, { fontSize: font(fontSize) }]}>{children}</Label>
    <Label style={[styles.label, { fontSize: font(labelSize) }]}>{label}</Label>
  </>
);

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  middle: { backgroundColor: '#FFFFFF', alignItems: 'center', justifyContent: 'center' },
  value: { fontWeight: 'bold', color: colors.muted },
  percent: { fontSize: font(16), fontWeight: 'normal', color: colors.textFaintest },
  label: { color: colors.textFaintest },
});
