import { filterDataisNull } from '../../../core/checks';
import type { LessonPopup, PopupQuestion } from '../../../services/besideLessons';
import type { Id } from '../../../services/records';

// The kinds of questions by their `test_type`. The quiz in the middle of a lesson has codes of its own.
export const choiceQuestionType = [1, 2, 3];
export const singleChoiceQuestionsType = [1, 3];
export const multipleChoiceQuestionsType = [2];
export const subjectiveQuestionType = [4];
/** One to five stars. */
export const scoringType = [5];
/** These must be answered. */
const requiredType = [1, 2, 3, 5];

export interface PaperQuestion extends PopupQuestion {
  /** Its group's heading, in a questionnaire. */
  test_name?: string;
  /** Letters in the order of tapping, words, or a number of stars. */
  user_test_answer: string | number;
}

export interface PaperGroup {
  test_name: string;
  test_type: number;
  testlib: PaperQuestion[];
}

/** What a student is asked on leaving a lesson, with the answers so far. */
export type ExitPopupData = { title: string; desc: string; paperTestId: Id } & (
  | { paperType: 1; test: PaperQuestion[] }
  | { paperType: 2; test: PaperGroup[] }
);

/**
 * The school's paper as the student finds it: a questionnaire (1) as a plain list, an evaluation (2) in groups. Nothing
 * where the lesson has none.
 */
export function modalDataHandle({ id, paper_info, testset }: LessonPopup): ExitPopupData | undefined {
  if (!paper_info) return;
  const head = { title: paper_info.popup_name, desc: paper_info.popup_content, paperTestId: id };
  const type = Number(paper_info.paper_type);
  if (type === 1) {
    const test = testset.flatMap(({ test_name, testlib }) =>
      testlib.map((question) => ({ ...question, test_name, user_test_answer: '' })),
    );
    return { ...head, paperType: 1, test };
  }
  const answerable = type === 2 ? [...testset].reverse() : [];
  const test = answerable.map((group) => ({
    ...group,
    testlib: group.testlib.map((question) => ({
      ...question,
      user_test_answer: scoringType.includes(question.test_type) ? 0 : '',
    })),
  }));
  return { ...head, paperType: 2, test };
}

const questionsOf = (paper: ExitPopupData) =>
  paper.paperType === 1 ? paper.test : paper.test.flatMap(({ testlib }) => testlib);

/** What is handed in of a paper, and whether it has all that must be answered. */
export function saveDataHandle(paper: ExitPopupData) {
  const questions = questionsOf(paper);
  const isMissing = ({ test_type, user_test_answer: answer }: PaperQuestion) =>
    requiredType.includes(test_type) && (paper.paperType === 1 ? !filterDataisNull(answer) : answer === 0);
  return {
    save: questions
      .filter(({ user_test_answer }) => filterDataisNull(user_test_answer))
      .map(({ id, user_test_answer }) => ({ id, ans: user_test_answer })),
    isComplete: !questions.some(isMissing),
  };
}

export type Answer = PaperQuestion['user_test_answer'];

/** The questions after one of them was answered. */
export const withAnswer = (questions: PaperQuestion[], question: PaperQuestion, user_test_answer: Answer) =>
  questions.map((other) => (other === question ? { ...question, user_test_answer } : other));

/** The answer to a question with options after a tap on a letter. */
export function tapLetter({ test_type, user_test_answer }: PaperQuestion, letter: string) {
  if (!multipleChoiceQuestionsType.includes(test_type)) return letter;
  const letters = String(user_test_answer);
  return letters.includes(letter) ? letters.replaceAll(letter, '') : letters + letter;
}
