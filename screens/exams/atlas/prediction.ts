import { sameId } from '../../../models/ids';
import type { Count, Id } from '../../../services/records';

/** What is said while a score is predicted, a quarter of the time each. */
const steps = [
  '正在抽取您的做题数据',
  '正在大数据分析您的错题率',
  '正在对比题库整体学员做题数据',
  '正在生成您的预测分数',
];

/** The steps begun at that percentage. */
export const stepsAt = (percentage: number) =>
  steps
    .map((text, place) => ({ text, isBegun: percentage > place * 25, isDone: percentage >= (place + 1) * 25 }))
    .filter(({ isBegun }) => isBegun);

/** The needle's angle: 0 at the start of the scale, 180 at the full mark. */
export function needleAngle(score: Count | null | undefined, subjectId: Id | null | undefined) {
  const fullMark = sameId(subjectId, 20) ? 140 : 100;
  const share = Math.round((Number(score) / fullMark) * 10_000) / 100;
  return Number.isFinite(share) ? (180 * share) / 100 : 0;
}
