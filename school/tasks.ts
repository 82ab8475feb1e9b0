import { type Asked, Refusal } from './asked.ts';
import {
  begun,
  chapterPractice,
  daySummary,
  drawnTest,
  planTasks,
  similar,
  type TaskKind,
  wrongAgain,
} from './data/tasks.ts';
import { today } from './days.ts';
import { daysBack, hasPast, pastAnswer, questionsOfDay, studied } from './past.ts';
import { type Question, questionsOf } from './questions.ts';
import { entryOf, type Given, type Study, studyOf, type Test } from './study.ts';
import { beginTest } from './timedTests.ts';
import { dayText } from './times.ts';

export interface Task {
  id: number;
  kind: TaskKind;
  day: number;
  questions: Question[];
  answers: Map<number, Given>;
  /** The entry of the question answered last. */
  last: string;
  /** It has got more questions since the student had some. */
  hasNews: boolean;
  isFinished: boolean;
  /** The test that a drawn test's task names. */
  test?: Test;
}

/** What a student has resolved to do. */
export interface Plan {
  id: number;
  name: string;
  /** 1 steady, 2 a sprint before the exam. */
  type: number;
  firstDay: number;
  days: number;
  /** The chapter practice that is shared out over the days. */
  questions: Question[];
  tasks: Map<number, Task[]>;
}

/** A student's tasks in a subject. */
export interface TaskBook {
  subject: number;
  /** The day on which the student first looked; the sample data is told from there. */
  openedOn: number;
  firstDay: number;
  tasks: Map<number, Task[]>;
  plan?: Plan;
  /** The last id given; each subject has its own. */
  lastId: number;
}

const perSubject = 100_000;

export const lastDay = ({ firstDay, days }: Plan) => firstDay + days - 1;

export function newPlan(book: TaskBook, plan: Omit<Plan, 'id' | 'tasks'>): Plan {
  book.lastId += 1;
  return { ...plan, id: book.lastId, tasks: new Map() };
}

function openBook(asked: Asked, subject: number) {
  const openedOn = today();
  const past = hasPast(asked.account) ? begun[subject] : undefined;
  const firstDay = past ? openedOn - daysBack : openedOn;
  const book: TaskBook = { subject, openedOn, firstDay, tasks: new Map(), lastId: subject * perSubject };
  if (past?.plan) {
    const { name, days, day } = past.plan;
    book.plan = newPlan(book, { name, type: 1, firstDay: openedOn - day + 1, days, questions: questionsOf(subject) });
  }
  return book;
}

export function taskBookOf(asked: Asked, subject = asked.number('subject_id')) {
  const { tasks } = studyOf(asked);
  const book = tasks.get(subject) ?? openBook(asked, subject);
  tasks.set(subject, book);
  return book;
}

function newTask(book: TaskBook, kind: TaskKind, day: number, questions: Question[]): Task {
  book.lastId += 1;
  const answers = new Map<number, Given>();
  return { id: book.lastId, kind, day, questions, answers, last: '', hasNews: false, isFinished: false };
}

/** Answers a task's first questions as the students of the first day did. */
function answerPast(task: Task, count: number, daysAgo: number) {
  for (const question of task.questions.slice(0, count)) {
    task.answers.set(question.id, pastAnswer(question, daysAgo));
    task.last = `${entryOf(question)}`;
  }
}

function finishPast(task: Task, daysAgo: number) {
  answerPast(task, task.questions.length, daysAgo);
  task.isFinished = true;
}

function systemTasks(book: TaskBook, day: number) {
  const daysAgo = book.openedOn - day;
  const questions = questionsOf(book.subject);
  const isFirst = book.firstDay === book.openedOn;
  const { wrong, done, alike } = (!isFirst && daysAgo === 0 && begun[book.subject]) || { wrong: 0, done: 0, alike: 0 };
  const tasks = [wrongAgain, similar, daySummary].map((kind, place) => {
    const count = daysAgo > 0 ? kind.questions : ([wrong, alike][place] ?? 0);
    return newTask(book, kind, day, questionsOfDay(questions, count, Math.max(0, daysAgo) + place));
  });
  const [first] = tasks;
  if (daysAgo > 0 && studied(daysAgo)) for (const task of tasks) finishPast(task, daysAgo);
  else if (first) answerPast(first, daysAgo > 0 ? 2 : done, daysAgo);
  return tasks;
}

function planned(study: Study, book: TaskBook, plan: Plan, day: number) {
  const daysAgo = book.openedOn - day;
  const questions = questionsOf(book.subject);
  const share = Math.ceil(plan.questions.length / plan.days);
  const from = (day - plan.firstDay) * share;
  const done = day === book.openedOn && plan.firstDay < day ? (begun[book.subject]?.plan?.done ?? []) : [];
  return (planTasks[plan.type] ?? []).flatMap((kind) => {
    const own = kind === chapterPractice ? plan.questions.slice(from, from + share) : undefined;
    const task = newTask(book, kind, day, own ?? questionsOfDay(questions, kind.questions, day - plan.firstDay));
    if (kind === drawnTest) task.test = beginTest(study, 0, task.questions, 0);
    if (done.includes(kind.sub_type) || (daysAgo > 0 && studied(daysAgo))) finishPast(task, daysAgo);
    return task.questions.length > 0 ? task : [];
  });
}

function kept(tasks: Map<number, Task[]>, day: number, make: () => Task[]) {
  const known = tasks.get(day) ?? make();
  tasks.set(day, known);
  return known;
}

const mostSimilar = 12;

function add(task: Task, questions: Question[]) {
  const more = questions.filter((question) => !task.questions.includes(question));
  if (more.length === 0) return;
  task.hasNews = task.questions.length > 0;
  task.questions = [...task.questions, ...more];
}

/** What was answered wrong today comes back as a task, and so do other questions on the same knowledge points. */
function addMistakes(study: Study, book: TaskBook, [again, alike]: Task[]) {
  if (!again || !alike) return;
  const questions = questionsOf(book.subject);
  const isWrong = ({ id }: Question) => {
    const tries = study.tries.get(id);
    return tries?.result === '2' && dayText(tries.time) === dayText(Date.now());
  };
  add(
    again,
    questions.filter((question) => isWrong(question) && !alike.questions.includes(question)),
  );
  const met = again.questions.filter((question) => again.answers.has(question.id) || isWrong(question));
  const points = new Set(met.flatMap((question) => question.points));
  const isAlike = (question: Question) =>
    !again.questions.includes(question) &&
    !alike.questions.includes(question) &&
    question.points.some((point) => points.has(point));
  add(alike, questions.filter(isAlike).slice(0, mostSimilar - alike.questions.length));
}

/** A day's tasks: the school's own, then those of the student's plan. */
export function tasksOn(study: Study, book: TaskBook, day: number) {
  const { plan } = book;
  const hasCome = day >= book.firstDay && day <= today();
  const own = hasCome ? kept(book.tasks, day, () => systemTasks(book, day)) : [];
  if (day === today()) addMistakes(study, book, own);
  if (!plan || day < plan.firstDay || day > lastDay(plan)) return own;
  return [...own, ...kept(plan.tasks, day, () => planned(study, book, plan, day))];
}

export const bookOfTask = (asked: Asked) => taskBookOf(asked, Math.floor(asked.number('task_id') / perSubject));

/** The task that a request names, also one of another day. */
export function taskAsked(asked: Asked) {
  const { tasks, plan } = bookOfTask(asked);
  const all = [...tasks.values(), ...(plan?.tasks.values() ?? [])].flat();
  const task = all.find(({ id }) => id === asked.number('task_id'));
  if (!task) throw new Refusal('没有这个任务');
  return task;
}
