import { flattenSet } from './list';
import type { GroupSettings, Question, QuestionItem } from './types';

let nextId = 1;

export function item(fields: Partial<QuestionItem> = {}): QuestionItem {
  const id = nextId++;
  return { id, qid: 1000 + id, unique_id: `u${id}`, test_type: '1', test_answer: 'A', ...fields };
}

/** One group with these questions, as a screen holds them. */
export const group = (settings: GroupSettings, ...items: Partial<QuestionItem>[]): Question[] =>
  flattenSet([{ ...settings, testlib: items.map(item) }]);

/** One question in a group with these settings. */
export const question = (fields: Partial<QuestionItem> = {}, settings: GroupSettings = {}): Question =>
  group(settings, fields)[0] as Question;
