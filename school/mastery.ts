import type { Point, Question } from './questions.ts';
import type { Study, Test } from './study.ts';

export const percent = (part: number, whole: number) => (whole > 0 ? Math.round((part / whole) * 100) : 0);

export const lastWasWrong = (study: Study) => (question: Question) => study.tries.get(question.id)?.result === '2';

export const questionsOn = (point: Point) => point.chapter.questions.filter(({ points }) => points.includes(point));

/** The points that the user has answered questions on, and those of them on which one was wrong last. */
export function mastery(study: Study, points: Point[]) {
  const studied = points.filter((point) => questionsOn(point).some(({ id }) => study.tries.has(id)));
  const weak = studied.filter((point) => questionsOn(point).some(lastWasWrong(study)));
  return { studied, weak };
}

/** How a question of a finished test stands by now: an answer given since counts in place of the one in the test. */
export function isRightNow(study: Study, { answers, end = 0 }: Test, { id }: Question) {
  const since = study.tries.get(id);
  return (since && since.time > end ? since : answers.get(id))?.result === '1';
}

export const pointsIn = ({ questions }: Pick<Test, 'questions'>) => [
  ...new Set(questions.flatMap(({ points }) => points)),
];

/** Nothing that a finished test asked about the point is wrong any more. */
export function isMastered(study: Study, test: Test, point: Point) {
  const questions = test.questions.filter(({ points }) => points.includes(point));
  return questions.length > 0 && questions.every((question) => isRightNow(study, test, question));
}
