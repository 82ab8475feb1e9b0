import type { ErrorTag, Id } from '../../../services/records';
import type { QuestionItem } from './types';
import { parts } from './values';

export const hasTag = (question: QuestionItem, id: Id) => parts(question.error_tag).includes(String(id));

/** The question's tags after a tap on one of them. */
export function toggleTag(question: QuestionItem, id: Id): string {
  const tags = parts(question.error_tag);
  const tag = String(id);
  return (tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]).join(',');
}

/** The question's tags as they are saved: in the order of all tags, without those that no longer exist. */
export const tagSet = (question: QuestionItem, all: readonly ErrorTag[]) =>
  all
    .map(({ id }) => id)
    .filter((id) => hasTag(question, id))
    .join(',');
