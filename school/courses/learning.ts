import { type Asked, Refusal } from '../asked.ts';
import { minutesBefore } from '../data/studyReport.ts';
import { newTimes } from '../days.ts';

export interface Evaluation {
  course: number;
  score: number;
  text: string;
  pictures: string[];
  time: number;
}

/** What a student has done with lessons, and with what waited for him. */
export const newLearning = () => ({
  /** The lessons begun: when last, and how many seconds were played. */
  lessons: new Map<number, { time: number; seconds: number }>(),
  /** How long he has listened, by day. */
  times: newTimes(),
  /** The course stages and the public lessons of which he is reminded. */
  stages: new Set<number>(),
  reserved: new Set<number>(),
  /** The courses whose introduction he has seen. */
  introduced: new Set<number>(),
  /** What he wrote about courses. */
  evaluations: [] as Evaluation[],
  /** What he wrote about lessons, and the lessons whose exit paper he has handed in. */
  appraisals: [] as { lesson: number; text: string; time: number }[],
  papers: new Set<number>(),
  /** The majors in which he has seen the first-run pop-up. */
  welcomed: new Set<number>(),
  /** What he filled in to sign an agreement, and the notices accepted. */
  signed: new Map<number, Record<string, string>>(),
  agreed: new Set<number>(),
  /** The pictures of agreements signed on paper, by series. */
  scans: new Map<number, string>(),
});

export type Learning = ReturnType<typeof newLearning>;

/** That of a student who came weeks ago: he stopped in the middle of the second lesson, three days ago. */
export function earlierLearning(): Learning {
  const day = 86_400_000;
  const learning = newLearning();
  learning.lessons.set(5101, { time: Date.now() - 20 * day, seconds: 180 });
  learning.lessons.set(5121, { time: Date.now() - 12 * day, seconds: 20 });
  learning.lessons.set(5102, { time: Date.now() - 3 * day, seconds: 75 });
  learning.times = newTimes(minutesBefore.lessons);
  learning.stages.add(5111);
  learning.reserved.add(403);
  return learning;
}

/** The learning of the user whose token came along; one in someone else's name is refused. */
export function learningOf(asked: Asked, field?: string) {
  const { id } = asked.account.user;
  if (field && asked.number(field) !== id) throw new Refusal('用户信息不符');
  const learning = asked.school.learning.get(id) ?? newLearning();
  asked.school.learning.set(id, learning);
  return learning;
}
