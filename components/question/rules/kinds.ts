import { sameId } from '../../../models/ids';
import type { Id, TestTypeName } from '../../../services/records';
import type { GroupSettings, Question, QuestionItem } from './types';
import { filled, parts } from './values';

export type AnswerKind = 'single' | 'multiple' | 'trueFalse' | 'subjective';

const answerKinds: Record<string, AnswerKind> = {
  1: 'single',
  2: 'multiple',
  3: 'trueFalse',
  4: 'multiple',
  7: 'subjective',
};

/** How a question is answered, by its `test_type` or its group's `testtype`; undefined: it offers no answer. */
export const answerKind = (code: Id | null | undefined): AnswerKind | undefined => answerKinds[String(code)];

export const isSubjective = (question: QuestionItem) => answerKind(question.test_type) === 'subjective';

/** What the student reads as the question's type; empty when the name is unknown. */
export const typeName = (names: readonly TestTypeName[] | null | undefined, aliasId: Id | null | undefined) =>
  names?.find(({ id }) => sameId(id, aliasId))?.alias_name ?? '';

/** Of the sub-questions of this type the student answers any one, and only the first answered counts. */
export const isAnyOne = ({ alias_id }: QuestionItem | GroupSettings) => sameId(alias_id, 16);

export interface Option {
  letter: 'A' | 'B' | 'C' | 'D' | 'E';
  /** Rich text. */
  text: string;
}

/** The options that the student chooses among; none where he writes. */
export function optionsOf(question: QuestionItem, kind = answerKind(question.test_type)): Option[] {
  if (!kind || kind === 'subjective') return [];
  const options: Option[] = [
    { letter: 'A', text: question.test_op1 ?? '' },
    { letter: 'B', text: question.test_op2 ?? '' },
  ];
  if (kind === 'trueFalse') return options;
  options.push({ letter: 'C', text: question.test_op3 ?? '' }, { letter: 'D', text: question.test_op4 ?? '' });
  if (filled(question.test_op5)) options.push({ letter: 'E', text: question.test_op5 });
  return options;
}

/** Whether there is anything to show as the analysis. */
export const hasAnalysis = (question: QuestionItem) => filled(question.test_answer) || filled(question.test_analysis);

export const isCollected = (question: QuestionItem) => sameId(question.test_collect, 1);

export interface KnowledgePoint {
  name: string;
  id?: string;
  /** The set lists the question under this point. */
  current: boolean;
}

export function knowledgePoints(question: QuestionItem & Partial<Question>): KnowledgePoint[] {
  const ids = parts(question.knowledge_id);
  return parts(question.knoeledge_name).map((name, index) => ({
    name,
    id: ids[index] || undefined,
    current: name === question.top_knowledge_name,
  }));
}
