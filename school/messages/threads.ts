import { ownThreads, type SampleThread, sharedThreads, standardAnswer } from '../data/threads.ts';
import type { School } from '../school.ts';

const day = 86_400_000;

interface Answer {
  text: string;
  pictures: string[];
  teacher: number;
  time: number;
}

/** A question to the teachers, or one that follows up on it. */
export interface Entry {
  id: number;
  parent?: number;
  student: number;
  major: number;
  subject: number;
  question?: number;
  text: string;
  pictures: string[];
  time: number;
  answer?: Answer;
  /** The student hasn't seen the answer yet. */
  isUnread?: boolean;
  /** Asked since the school opened, and soon answered. */
  isNew?: true;
}

type Part = Pick<SampleThread, 'text' | 'pictures' | 'days' | 'answer'>;

const written = ({ text, pictures = [], days, answer }: Part, place: number) => ({
  text,
  pictures,
  time: Date.now() - days * day - (place + 1) * 2_400_000,
  ...(answer && {
    answer: { ...answer, pictures: answer.pictures ?? [], time: Date.now() - answer.days * day - 1_200_000 },
    isUnread: answer.isUnread,
  }),
});

/** Each question with what followed; the newest first. */
export const openThreads = (): Entry[] =>
  [...ownThreads, ...sharedThreads].flatMap((thread, place) => {
    const { id, student, major, subject, question, followUps = [] } = thread;
    const about = { student, major, subject, question };
    return [
      { id, ...about, ...written(thread, place) },
      ...followUps.map((part, turn) => ({ id: id * 10 + turn, parent: id, ...about, ...written(part, 2 - turn) })),
    ];
  });

/** Who answers in a subject. */
const teachers: Record<number, number> = { 31: 1, 32: 4, 33: 3 };

export function answerTo({ answersAfter }: School, { answer, isNew, time, subject }: Entry): Answer | undefined {
  const due = time + answersAfter;
  if (answer || !isNew || due > Date.now()) return answer;
  return { text: standardAnswer, pictures: [], teacher: teachers[subject] ?? 6, time: due };
}

/** A question and what followed it, in that order. */
export const threadOf = ({ threads }: School, id: number) =>
  threads.filter((entry) => entry.id === id || entry.parent === id);

/** An answer came that the student hasn't seen: to the question, or to what followed. */
export const isUnread = (school: School, thread: Entry[]) =>
  thread.some((entry) => (entry.isNew || entry.isUnread) && !school.seen.has(entry.id) && answerTo(school, entry));

export const threadsOf = (school: School, student: number) =>
  school.threads.filter((entry) => entry.student === student && !entry.parent);
