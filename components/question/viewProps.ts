import type { TestSetup } from '../../models/tiku/state';
import type { Change } from './questionList';
import type { Question } from './rules/types';

/**
 * What every view of one question takes. `onChange` belongs to this very question, so a reply that comes after the
 * student has moved on still lands on it.
 */
export interface QuestionViewProps {
  question: Question;
  onChange(fields: Change): void;
  /** Font size and night colours. */
  setup: Pick<TestSetup, 'fontSize' | 'nightPattern'>;
}
