import type { PaperPart } from '../../../services/papers';

const ordinals = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十'];

/** What stands before the name of a part, by its place from 0. */
export const ordinal = (place: number) => `${ordinals[place] ?? place + 1}、`;

/** The question type that a part consists of. */
export const aliasOf = ({ name }: PaperPart) => name.split('_')[1];

/** The points of a part; where its questions have sub-questions, each of these counts. */
export function partScore({ value }: PaperPart) {
  const number = (count: number | string | undefined) => Number(count) || 0;
  return number(value?.TEST_COUNT) * number(value?.TEST_VALUE) * (number(value?.TEST_COUNT_CHILD) || 1);
}
