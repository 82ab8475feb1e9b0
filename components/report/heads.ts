import { filterDataisNull } from '../../core/checks';
import { twoDigits } from '../../core/dates';
import type { TestSummary } from '../../services/questions';
import type { Count } from '../../services/records';
import { accuracy, hasPassed } from '../question/rules';

export interface HeadCell {
  name: string;
  value: string;
  rest?: string;
  /** A tap opens the ranking. */
  isRanking?: boolean;
}

/** The figures at the head of a report. */
export interface ResultHead {
  /** The ring: the value, and what it is measured against where that is not 100. */
  fill: number;
  totalScore?: number;
  cells: HeadCell[];
  /** The names stand under the values. */
  namesBelow?: boolean;
  /** Thin lines stand between the figures, and what follows a value is dark. */
  isSplit?: boolean;
  /** The part of what could be reached, from 0 to 1. */
  share: number;
}

/** Minutes and seconds: `05 : 09`. */
export function usedTime(seconds: Count | null | undefined) {
  if (!filterDataisNull(seconds)) return '00:00';
  const whole = Math.floor(Number(seconds) || 0);
  return `${twoDigits(Math.floor(whole / 60))} : ${twoDigits(whole % 60)}`;
}

const shareOf = (value: Count | null | undefined, full: Count | null | undefined) =>
  Number(full) > 0 ? (Number(value) || 0) / Number(full) : 0;

/** Of the tests that count right answers. */
export const accuracyHead = ({ test_value, testcount, usetime }: TestSummary): ResultHead => ({
  fill: accuracy(Number(test_value) || 0, testcount),
  cells: [
    { name: '用时数', value: usedTime(usetime) },
    { name: '对题数', value: String(test_value || 0), rest: ` / ${testcount || 0}` },
  ],
  share: shareOf(test_value, testcount),
});

/** Of the tests that give points. */
export const scoreHead = ({ exam_value, score, usetime, right_count, test_count }: TestSummary): ResultHead => ({
  fill: Math.abs(Number(exam_value) || 0),
  totalScore: Math.abs(Number(score) || 0),
  cells: [
    { name: '用时', value: usedTime(usetime) },
    { name: '结果', value: hasPassed(exam_value, score) ? '合格' : '不合格' },
    { name: '正确率', value: `${accuracy(Number(right_count) || 0, test_count)}%` },
  ],
  namesBelow: true,
  share: shareOf(exam_value, score),
});

/** A league tells how the others did in place of the accuracy. */
export function leagueHead(result: TestSummary): ResultHead {
  const head = scoreHead(result);
  return { ...head, cells: [...head.cells.slice(0, 2), { name: '排名', value: '查看', isRanking: true }] };
}
