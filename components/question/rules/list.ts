import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import type { GroupSettings, KnowledgeNode, Question, QuestionChange, QuestionGroup, QuestionSet } from './types';
import { filled } from './values';

type TestSet = QuestionSet['testset'];

const isNode = (entry: QuestionGroup | KnowledgeNode): entry is KnowledgeNode =>
  'testset' in entry && entry.testset.length > 0;

/** Every group of a set in order, those of its knowledge points included. */
export const groupsOf = (testset: TestSet): QuestionGroup[] =>
  testset.flatMap((entry) => (isNode(entry) ? entry.testset : [entry]));

/**
 * All questions of a set in the order in which the student meets them.
 *
 * `start` is what every question begins with, for example an open analysis.
 */
export function flattenSet(testset: TestSet = [], start: QuestionChange = {}): Question[] {
  const questions: Question[] = [];
  let groupIndex = 0;
  const add = ({ testlib, ...group }: QuestionGroup, node?: KnowledgeNode) => {
    testlib.forEach((item, place) => {
      questions.push({
        ...item,
        ...start,
        ...(node && { top_knowledge_name: node.knowledge_name, top_knowledge_id: node.knowledge_id }),
        key: questions.length,
        group,
        groupIndex,
        place,
        groupSize: testlib.length,
      });
    });
    groupIndex += 1;
  };
  for (const entry of testset) {
    if (isNode(entry)) for (const group of entry.testset) add(group, entry);
    else add(entry);
  }
  return questions;
}

export interface Section {
  group: GroupSettings;
  questions: Question[];
}

/**
 * The questions by group. Groups without a question are left out, unless `groups` names all groups of the set: then
 * each has its section.
 */
export function groupQuestions(questions: readonly Question[], groups: readonly GroupSettings[] = []): Section[] {
  const found = new Map(groups.map((group, index): [number, Section] => [index, { group, questions: [] }]));
  for (const question of questions) {
    const section = found.get(question.groupIndex);
    if (section) section.questions.push(question);
    else found.set(question.groupIndex, { group: question.group, questions: [question] });
  }
  return [...found.values()];
}

/** Some of the questions, numbered anew within their groups; their keys stay. */
export function selectQuestions(questions: readonly Question[], keep: (question: Question) => boolean): Question[] {
  return groupQuestions(questions.filter(keep)).flatMap((section) =>
    section.questions.map((question, place) => ({ ...question, place, groupSize: section.questions.length })),
  );
}

/** Where a question stands in a list: in a whole set at its key, in a selection elsewhere; -1 when it is not there. */
export const indexOfKey = (questions: readonly Question[], key: number) =>
  questions[key]?.key === key ? key : questions.findIndex((question) => question.key === key);

/**
 * The list with one question changed; all others stay the same records. What depends on the question as it is by now,
 * such as a photo that arrives late, gives a function.
 */
export function changeQuestion(
  questions: readonly Question[],
  key: number,
  fields: QuestionChange | ((question: Question) => QuestionChange),
): readonly Question[] {
  const index = indexOfKey(questions, key);
  const question = questions[index];
  if (!question) return questions;
  const changed = [...questions];
  changed[index] = { ...question, ...(typeof fields === 'function' ? fields(question) : fields) };
  return changed;
}

/** The place of the question that a text names, or the first place. */
export const placeOfUniqueId = (questions: readonly Question[], uniqueId: Id | null | undefined) =>
  filled(uniqueId)
    ? Math.max(
        0,
        questions.findIndex((question) => question.unique_id === uniqueId),
      )
    : 0;

/** The place of the question whose entry in the set has this id, or the first place. */
export const placeOfId = (questions: readonly Question[], id: Id | null | undefined) =>
  Math.max(
    0,
    questions.findIndex((question) => sameId(question.id, id)),
  );

/** Where the student left off: in practice, while reciting, by knowledge point. */
export type Resuming = 'last' | 'read_last' | 'knowledge_last';

/** The place at which to go on; the first one unless the set names both the type and the question. */
export const resumeAt = (questions: readonly Question[], set: QuestionSet, resuming: Resuming) =>
  filled(set[`${resuming}_testtype`]) ? placeOfUniqueId(questions, set[`${resuming}_test`]) : 0;
