import type { Point, Question } from './questions.ts';
import type { Study } from './study.ts';

export const percent = (part: number, whole: number) => (whole > 0 ? Math.round((part / whole) * 100) : 0);

export const lastWasWrong = (study: Study) => (question: Question) => study.tries.get(question.id)?.result === '2';

const questionsOn = (point: Point) => point.chapter.questions.filter(({ points }) => points.includes(point));

/** The points that the user has answered questions on, and those of them on which one was wrong last. */
export function mastery(study: Study, points: Point[]) {
  const studied = points.filter((point) => questionsOn(point).some(({ id }) => study.tries.has(id)));
  const weak = studied.filter((point) => questionsOn(point).some(lastWasWrong(study)));
  return { studied, weak };
}
