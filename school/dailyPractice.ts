import { type Asked, Refusal } from './asked.ts';
import { clockInData } from './clockIn.ts';
import { dailyPracticeOf } from './data/dailyPractice.ts';
import { dayOf, daysFrom, today } from './days.ts';
import { daysAhead, daysBack, hasPast, pastAnswer, questionsOfDay, studied } from './past.ts';
import { type Question, questionsOf } from './questions.ts';
import type { Account } from './school.ts';
import { type Given, studyOf, type Test } from './study.ts';
import { beginTest } from './timedTests.ts';

/** What a student has done of a subject's daily practice. */
export interface DailyBook {
  subject: number;
  /** The day on which the student first looked; the sample data is told from there. */
  openedOn: number;
  signedIn: Set<number>;
  tests: Test[];
  lastTest: number;
  /** Answers to the questions of the day. */
  answers: Map<number, Given>;
}

const questionsInSet = 5;

/** A day's set has a chapter of its own, whose id tells the subject and the day; a test's id begins with the subject. */
const perSubject = 100_000;
export const chapterOn = ({ subject }: Pick<DailyBook, 'subject'>, day: number) => subject * perSubject + day;
export const dayOfChapter = (chapter: number) => chapter % perSubject;

/** The day's questions; none on a day without a set. */
export function setOn({ subject, openedOn }: DailyBook, day: number): Question[] {
  const daysAgo = openedOn - day;
  const [first, every] = dailyPracticeOf(subject).rest;
  if ((daysAgo - first) % every === 0) return [];
  return questionsOfDay(questionsOf(subject), questionsInSet, daysAgo);
}

/** The last test that the student has handed in of a day's set. */
export const takenOn = (book: DailyBook, day: number) =>
  book.tests.findLast(({ chapter, end }) => chapter === chapterOn(book, day) && end);

/** The days on which there is something to see. */
export const daysShown = ({ openedOn }: DailyBook, first: number, last: number) =>
  daysFrom(Math.max(first, openedOn - daysBack), Math.min(last, openedOn + daysAhead));

function takePast(book: DailyBook, day: number) {
  const daysAgo = book.openedOn - day;
  book.signedIn.add(day);
  const questions = setOn(book, day);
  if (questions.length === 0) return;
  const test = beginTest(book, chapterOn(book, day), questions);
  for (const question of questions) test.answers.set(question.id, pastAnswer(question, daysAgo));
  const seconds = 125 + ((daysAgo * 37) % 240);
  // Early in the morning today's set was taken just now.
  test.start = Math.min(Date.parse(`${dayOf(day)}T08:00:00`), Date.now() - (seconds + 1) * 1000);
  test.end = test.start + seconds * 1000;
}

function openBook(account: Account, subject: number) {
  const openedOn = today();
  const lastTest = subject * perSubject;
  const book: DailyBook = { subject, openedOn, signedIn: new Set(), tests: [], lastTest, answers: new Map() };
  if (!hasPast(account)) return book;
  const past = daysFrom(openedOn - daysBack, openedOn - 1).filter((day) => studied(openedOn - day));
  for (const day of past) takePast(book, day);
  if (dailyPracticeOf(subject).isDone) takePast(book, openedOn);
  return book;
}

export function dailyBookOf(asked: Asked, subject = asked.number('subject_id')) {
  const { daily } = studyOf(asked);
  const book = daily.get(subject) ?? openBook(asked.account, subject);
  daily.set(subject, book);
  return book;
}

/** The book whose set or test a request names. */
export function dailyBookWith(asked: Asked, field: string) {
  return dailyBookOf(asked, Math.floor(asked.number(field) / perSubject));
}

export function dailyTest(asked: Asked, id: number) {
  const test = dailyBookOf(asked, Math.floor(id / perSubject)).tests.find((each) => each.id === id);
  if (!test) throw new Refusal('没有这次练习');
  return test;
}

export const signInData = (asked: Asked, book: DailyBook) => clockInData([...book.signedIn], asked.account.user);
