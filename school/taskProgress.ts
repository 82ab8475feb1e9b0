import { daySummary, drawnTest, wholePaper } from './data/tasks.ts';
import { dayOf, daysFrom, today } from './days.ts';
import { questionsOf } from './questions.ts';
import type { Given, Study } from './study.ts';
import { type Task, type TaskBook, tasksOn } from './tasks.ts';
import { dayText } from './times.ts';

/** A task stays finished, also when it gets more questions. */
export function isFinished(study: Study, task: Task) {
  const { kind, questions, answers } = task;
  const isDone = kind.isTest
    ? study.tests.some((test) => test.end && test.questions === questions)
    : questions.length > 0 && answers.size >= Math.min(questions.length, kind.enough ?? questions.length);
  task.isFinished ||= isDone;
  return task.isFinished;
}

/** What the student answered on a day, in tasks and elsewhere, by question. */
export function answersOn(study: Study, book: TaskBook, day: number) {
  const answers = new Map<number, Given>(tasksOn(study, book, day).flatMap((task) => [...task.answers]));
  for (const { id } of questionsOf(book.subject)) {
    const tries = study.tries.get(id);
    if (tries && dayText(tries.time) === dayOf(day)) answers.set(id, tries);
  }
  return answers;
}

/** The school's own tasks open with their content, a plan's on their day, its paper after the drawn test. */
export function isOpen(study: Study, book: TaskBook, task: Task) {
  if (task.day > today()) return false;
  if (task.kind === daySummary) return answersOn(study, book, task.day).size > 0;
  if (task.kind !== wholePaper) return task.questions.length > 0;
  return tasksOn(study, book, task.day).some((other) => other.kind === drawnTest && isFinished(study, other));
}

export function isDayDone(study: Study, book: TaskBook, day: number) {
  const tasks = tasksOn(study, book, day);
  return tasks.length > 0 && tasks.every((task) => isFinished(study, task));
}

/** The days on which the student finished all tasks. */
export const daysDone = (study: Study, book: TaskBook) =>
  daysFrom(book.firstDay, today()).filter((day) => isDayDone(study, book, day));
