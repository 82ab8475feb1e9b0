import { sameId } from '../../../models/ids';
import { answerKind } from './kinds';
import type { Question, QuestionChange, QuestionItem } from './types';
import { exact, filled, points } from './values';

/** An answer in words, letters or photos. */
export const isAnswered = (question: QuestionItem) => filled(question.test_ans) || filled(question.answer_image_url);

/** "1" right, "2" wrong: only exactly the right letters are right. */
export const judge = (question: QuestionItem, letters: string) => (letters === question.test_answer ? '1' : '2');

export const isRight = (question: QuestionItem) => sameId(question.test_result, 1);

/** The letters chosen in a multiple choice after a tap on one of them. */
export const toggleLetter = (letters: string, letter: string) =>
  letters.includes(letter) ? letters.replace(letter, '') : [...letters, letter].sort().join('');

/**
 * A choice: one letter, or all letters of a multiple choice in any order.
 *
 * The options count the taps on a multiple choice from none at each visit of the question (`toggleLetter`), so that the
 * first tap on one answered earlier starts a new answer.
 */
export function choose(question: QuestionItem, letters: string): QuestionChange {
  const test_ans = [...letters].sort().join('');
  return { test_ans, test_result: judge(question, test_ans) };
}

/** The student's own judgement of his subjective answer; null while there is no answer to judge. */
export const judgeOwn = (question: QuestionItem, right: boolean): QuestionChange | null =>
  isAnswered(question) ? { test_result: right ? '1' : '2' } : null;

/** The points that the student gives his subjective answer, at most the full ones; null for anything but digits. */
export function scoreOwn(question: Question, text: string): QuestionChange | null {
  if (!/^\d*$/.test(text)) return null;
  const full = question.group.type_score;
  return {
    test_result: text ? '1' : '2',
    scoreTextValue: filled(full) && Number(text) > Number(full) ? String(full) : text,
  };
}

/** What a multiple choice earns that is not wholly right: nothing with a wrong letter, else by its group's settings. */
export function partialCredit(question: Question): number {
  const chosen = question.test_ans ?? '';
  const right = question.test_answer ?? '';
  if (answerKind(question.test_type) !== 'multiple' || !chosen || chosen === right) return 0;
  if ([...chosen].some((letter) => !right.includes(letter))) return 0;

  const { multy_option, single_option, sw_single_option } = question.group;
  // A group that has several of them goes by the last.
  if (filled(sw_single_option)) return exact(chosen.length * points(sw_single_option));
  if (filled(single_option)) return right.length === 2 ? 1 : exact(chosen.length * points(single_option));
  if (filled(multy_option) && chosen.length > 1) return exact(chosen.length * points(multy_option));
  return 0;
}
