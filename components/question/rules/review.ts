import { type Option, optionsOf } from './kinds';
import type { QuestionItem } from './types';

/** Question types by how the lists of wrong and collected questions lay them out. */
const choiceTypes = new Set(['2', '4', '5', '6', '17', '30', '31']);
const writtenTypes = new Set([...range(7, 16), ...range(18, 29), ...range(32, 35)]);

function range(first: number, last: number) {
  return Array.from({ length: last - first + 1 }, (_, index) => String(first + index));
}

const typeOf = (question: QuestionItem) => question.alias_id as string;

/** The blocks of options under a listed question: by its own type, and by the answer kind of its group. */
export function listedOptions(question: QuestionItem, groupKind: string | undefined): Option[][] {
  const blocks: Option[][] = [];
  if (choiceTypes.has(typeOf(question)) || groupKind === '1') blocks.push(optionsOf(question, 'single'));
  if (groupKind === '3') blocks.push(optionsOf(question, 'trueFalse'));
  return blocks;
}

/** Whether the student's answer and the right one need a line each. */
export const answersStacked = (question: QuestionItem) => writtenTypes.has(typeOf(question));
