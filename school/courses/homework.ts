import type { Lesson } from '../data/courses.ts';
import { lessonPages } from '../data/lessonPages.ts';
import { isRightNow, pointsIn, questionsOn } from '../mastery.ts';
import { findPointByName, type Question } from '../questions.ts';
import type { Study } from '../study.ts';

/** The homework of a lesson that the student has handed in, the last one at the end. */
export const homeworkTaken = (study: Study, lesson: number) =>
  study.tests.filter((test) => test.end && test.lesson === lesson);

/** The points that homework asks about, and those that the lesson explains though there are no questions on them. */
export function pointsOfHomework(lesson: number, questions: Question[]) {
  const explained = (lessonPages[lesson]?.points ?? []).flatMap(({ name }) => findPointByName(name) ?? []);
  return [...pointsIn({ questions }), ...explained.filter((point) => questionsOn(point).length === 0)];
}

/** How the student's homework stands, and how much of what was wrong in it has been put right since. */
export function homeworkFor(study: Study, { id, homework }: Lesson, questions: Question[]) {
  const last = homeworkTaken(study, id).at(-1);
  const wrong = last?.questions.filter((question) => last.answers.get(question.id)?.result !== '1') ?? [];
  const mended = wrong.filter((question) => last && isRightNow(study, last, question));
  const hasPoints = homework === 'open';
  return {
    has_home_worker: questions.length > 0 ? 1 : 0,
    show_home_worker: questions.length > 0 && homework !== 'hidden' ? 1 : 0,
    has_home_work_privilege: homework === 'locked' ? 0 : 1,
    last_test_id: last?.id ?? null,
    right_count: last ? last.questions.length - wrong.length : 0,
    total_count: last?.questions.length ?? questions.length,
    has_homework_test_over: last ? 1 : 0,
    has_knowledge: hasPoints ? pointsOfHomework(id, last?.questions ?? questions).length : 0,
    short_board_right: mended.length,
    short_board_total: hasPoints ? wrong.length : 0,
  };
}
