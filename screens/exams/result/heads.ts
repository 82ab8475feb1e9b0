import { accuracy } from '../../../components/question/rules';
import { twoDigits } from '../../../core/dates';
import type { TestSummary } from '../../../services/questions';
import type { Count } from '../../../services/records';

/** The figures at the head of a report. */
export interface ResultHead {
  /** The ring: the value, and what it is measured against where that is not 100. */
  fill: number;
  totalScore?: number;
  cells: { name: string; value: string; rest?: string }[];
}

/** Minutes and seconds: `05 : 09`. */
export function usedTime(seconds: Count | null | undefined) {
  if (seconds === undefined || seconds === null || seconds === '') return '00:00';
  const whole = Math.floor(Number(seconds) || 0);
  return `${twoDigits(Math.floor(whole / 60))} : ${twoDigits(whole % 60)}`;
}

/** Of the tests that count right answers. */
export const accuracyHead = ({ test_value, testcount, usetime }: TestSummary): ResultHead => ({
  fill: accuracy(Number(test_value) || 0, testcount),
  cells: [
    { name: '用时数', value: usedTime(usetime) },
    { name: '对题数', value: String(test_value || 0), rest: ` / ${testcount || 0}` },
  ],
});
