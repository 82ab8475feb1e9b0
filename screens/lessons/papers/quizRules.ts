import { timeToSeconds } from '../../../core/dates';
import { sameId } from '../../../models/ids';
import type { QuizQuestion } from '../../../services/besideLessons';
import type { TestTypeName } from '../../../services/records';
import type { Letter } from './PopupChoiceQuestion';

/** What comes up together. */
export interface QuizGroup {
  second: number;
  list: QuizQuestion[];
}

// The kinds of questions by their `test_type`; a paper on leaving the lesson has codes of its own.
const [singleChoice, multipleChoice] = [
  ['1', '3'],
  ['2', '4', '5'],
];
export const isSingleChoice = ({ test_type }: QuizQuestion) => singleChoice.includes(String(test_type));
const isMultipleChoice = ({ test_type }: QuizQuestion) => multipleChoice.includes(String(test_type));

/** The questions by the second at which they come up; one without a time never does. */
export function groupQuiz(questions: readonly QuizQuestion[]): QuizGroup[] {
  const groups = new Map<number, QuizQuestion[]>();
  for (const question of questions) {
    if (!/^\d+:\d+:\d+$/.test(question.popup_time)) continue;
    const second = timeToSeconds(question.popup_time);
    groups.set(second, [...(groups.get(second) ?? []), question]);
  }
  return [...groups].map(([second, list]) => ({ second, list })).sort((one, other) => one.second - other.second);
}

/** More seconds at once than these are no playing, even at double speed on a slow phone. */
const leap = 3;

/**
 * Follows a video by the places that it reports. Gives the group whose second has been played since the last report; what
 * was leapt over never comes, what lies at the place itself comes as the video plays on.
 */
export function followQuiz() {
  let played = Number.NEGATIVE_INFINITY;
  return (position: number, groups: readonly QuizGroup[]) => {
    const before = played;
    const now = Math.floor(position);
    const isLeap = now < before || now > before + leap;
    const due = isLeap ? undefined : groups.find(({ second }) => second > before && second <= now);
    played = due?.second ?? (isLeap ? now - 1 : now);
    return due;
  };
}

/** The answer after a tap on a letter; several letters stand in the order of the taps. */
export function answerWith(question: QuizQuestion, answer: string, letter: Letter) {
  if (!isMultipleChoice(question)) return letter;
  return answer.includes(letter) ? answer.replace(letter, '') : answer + letter;
}

const sorted = (letters: string) => [...letters].sort().join('');

export const isRight = ({ test_answer }: QuizQuestion, answer: string) =>
  answer !== '' && sorted(answer) === sorted(test_answer);

/** The name of a question's kind. */
export const kindName = ({ test_type }: QuizQuestion, kinds: readonly TestTypeName[] | null) =>
  kinds?.find(({ test_type_id }) => sameId(test_type_id, test_type))?.alias_name ?? '';
