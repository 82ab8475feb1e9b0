import { type Asked, Refusal } from './asked.ts';
import type { DailyBook } from './dailyPractice.ts';
import { newTimes } from './days.ts';
import { findPoint, findQuestion, type Point, type Question } from './questions.ts';
import type { TaskBook } from './tasks.ts';

/** An answer to a question: `1` right, `2` wrong, empty while a subjective one is not judged. */
export interface Given {
  answer: string;
  result: string;
  pictures: string;
}

/** How a user has fared with one question. */
export interface Tries extends Given {
  wrong: number;
  right: number;
  /** Right answers since the last wrong one; enough of them take the question out of the wrong-question book. */
  rightInRow: number;
  inBook: boolean;
  time: number;
}

export interface Note {
  id: number;
  /** 1 on a question, 2 on a knowledge point. */
  type: number;
  /** The question or the knowledge point. */
  about: number;
  text: string;
  source: string;
  time: number;
}

export interface Test {
  id: number;
  /** The chapter, or 999998 for a test over several. */
  chapter: number;
  /** The lesson whose homework it is. */
  lesson?: number;
  /** A whole paper is scored by points. */
  paper?: number;
  score?: number;
  questions: Question[];
  minutes: number;
  start: number;
  /** Missing until it is handed in. */
  end?: number;
  answers: Map<number, Given>;
}

export function newStudy() {
  return {
    /** The answers shown when practice goes on; clearing a chapter's record removes them. */
    answers: new Map<number, Given>(),
    tries: new Map<number, Tries>(),
    /** The questions on weak points that were answered again in the atlas. */
    redone: new Set<number>(),
    /** The question just answered, and how it stood before. */
    current: undefined as { question: number; before?: Tries } | undefined,
    /** Questions by the time they were collected. */
    collected: new Map<number, number>(),
    notes: [] as Note[],
    /** Chosen tags of wrong questions, joined by commas. */
    tags: new Map<number, string>(),
    /** Where each practice was left: the entry of its last question. */
    places: new Map<string, number>(),
    /** The chapter practised last, by subject. */
    lastChapters: new Map<number, number>(),
    byKnowledge: false,
    tests: [] as Test[],
    lastTest: 700_000,
    /** Study tasks and daily practice, by subject. */
    tasks: new Map<number, TaskBook>(),
    daily: new Map<number, DailyBook>(),
    /** Right answers that take a question out of the book, and whether the book names knowledge points. */
    book: { times: 100000, showKnowledge: true },
    /** When the chapter list was entered; what was answered since then makes the period's report. */
    periodStart: Number.POSITIVE_INFINITY,
    /** How long he has practised, by day. */
    times: newTimes(),
  };
}

export type Study = ReturnType<typeof newStudy>;

/** What the user whose token came along has done. */
export function ownStudy(asked: Asked) {
  const { id } = asked.account.user;
  const study = asked.school.studies.get(id) ?? newStudy();
  asked.school.studies.set(id, study);
  return study;
}

/** The same for a request that names its user; one in someone else's name is refused. */
export function studyOf(asked: Asked) {
  if (asked.number('user_id') !== asked.account.user.id) throw new Refusal('用户信息不符');
  return ownStudy(asked);
}

export const answered = (study: Study, questions: Question[]) =>
  questions.filter(({ id }) => study.answers.has(id)).length;

/**
 * The id of a question's entry in a set. In a set by knowledge points a question stands once under each of its
 * points, so the entry's id holds both.
 */
export const entryOf = (question: Question, point?: Point) => (point?.id ?? 1) * 100_000_000 + question.id;
export const isByKnowledge = (entry: number) => entry >= 200_000_000;
export const questionOfEntry = (entry: number) => findQuestion(entry % 100_000_000);

export function questionAsked(asked: Asked, field: string) {
  const question = findQuestion(asked.number(field));
  if (!question) throw new Refusal('没有这道试题');
  return question;
}

export function pointAsked(asked: Asked) {
  const point = findPoint(asked.number('knowledge_id'));
  if (!point) throw new Refusal('没有这个知识点');
  return point;
}

const isSubjective = (question: Question) => question.options.length === 0;

/** The school judges choices itself; what the user says of a subjective answer counts. */
export function judge(question: Question, given: Given): Given {
  if (isSubjective(question)) return given;
  return { ...given, result: given.answer === question.answer ? '1' : '2' };
}

/**
 * Counts an answer. A wrong one goes into the wrong-question book. Another answer to the same question at once is a
 * correction, and counts in place of the one before.
 */
export function recordTry(study: Study, question: Question, given: Given, time = Date.now()) {
  if (study.current?.question !== question.id) {
    study.current = { question: question.id, before: study.tries.get(question.id) };
  }
  const { before } = study.current;
  const { answer, pictures, result } = judge(question, given);
  const { wrong, right, rightInRow, inBook } = before ?? { wrong: 0, right: 0, rightInRow: 0, inBook: false };
  const now = { answer, pictures, result, time };
  if ((!answer && !pictures) || !result) {
    if (before) study.tries.set(question.id, before);
    else study.tries.delete(question.id);
  } else if (result === '1') {
    const stays = inBook && rightInRow + 1 < study.book.times;
    study.tries.set(question.id, { ...now, wrong, right: right + 1, rightInRow: rightInRow + 1, inBook: stays });
  } else {
    study.tries.set(question.id, { ...now, wrong: wrong + 1, right, rightInRow: 0, inBook: true });
  }
}

/** The student answers a question anew that he reviews. */
export function takeReviewAnswer(asked: Asked) {
  recordTry(studyOf(asked), questionAsked(asked, 'question_id'), {
    answer: asked.optional('test_answer'),
    result: asked.optional('test_result'),
    pictures: asked.optional('answer_image_url'),
  });
  return 1;
}
