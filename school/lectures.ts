import { type Asked, Refusal } from './asked.ts';
import { type LectureQuestion, lectureQuestions } from './data/lectureQuestions.ts';
import { chances, closedSubjects, earlierLectures, standardComment } from './data/lectures.ts';
import type { School } from './school.ts';

const day = 86_400_000;

/** In order, or in a simulated exam. */
export type Kinds = 1 | 2;

interface Lecture {
  id: number;
  student: number;
  question: number;
  kinds: Kinds;
  time: number;
  /** Addresses; what is missing is empty. */
  video: string;
  plan: string;
  comment?: string;
  isGood?: boolean;
  /** Handed in since the school opened, and soon commented on. */
  isNew?: true;
}

export const openLectures = () => ({
  /** The newest first. */
  handedIn: earlierLectures
    .map(({ days, ...lecture }, place) => ({ ...lecture, id: 3001 + place, time: Date.now() - days * day }) as Lecture)
    .sort((one, other) => other.time - one.time),
  /** The questions drawn for simulated exams, by their tasks. */
  drawn: new Map<number, { student: number; question: number }>(),
  /** The tasks of what was recorded in the mini program. */
  recorded: new Set<number>(),
});

/** The server of the trial lectures has its own numbers for users. */
export const practiceId = (student: number) => 5000 + student;

/** Who asks; in someone else's name nothing is told. */
export function candidate(asked: Asked) {
  const { id } = asked.account.user;
  if (asked.number('user_id') !== practiceId(id)) throw new Refusal('用户信息不符');
  return id;
}

export function findQuestion(id: number): LectureQuestion {
  const question = lectureQuestions.find((one) => one.id === id);
  if (!question) throw new Refusal('没有这道试题');
  return question;
}

export const lecturesOf = (school: School, student: number, subject: number) =>
  school.lectures.handedIn.filter(
    (lecture) => lecture.student === student && findQuestion(lecture.question).subject === subject,
  );

export function commentOn({ answersAfter }: School, { comment, isNew, time }: Lecture) {
  if (comment) return { text: comment, time: time + day / 2 };
  const due = time + answersAfter;
  return isNew && due <= Date.now() ? { text: standardComment, time: due } : undefined;
}

/** How many lectures of a kind the student may hand in, and has. */
export function allowanceOf({ school, account }: Asked, subject: number, kinds: Kinds) {
  const [ofMembers, ofOthers] = chances[kinds];
  return {
    total_count: account.vip.includes(19) ? ofMembers : ofOthers,
    use_count: lecturesOf(school, account.user.id, subject).filter((lecture) => lecture.kinds === kinds).length,
  };
}

/** The video is either an address or what was recorded in the mini program. */
function videoAsked(asked: Asked) {
  const recording = asked.optional('task_temp_id');
  if (!recording) return asked.text('video_url');
  if (!asked.school.lectures.recorded.has(Number(recording))) throw new Refusal('没有这段录制的视频');
  return '/files/videos/clip.mp4';
}

export function handIn(asked: Asked, { id, subject }: LectureQuestion, kinds: Kinds) {
  const { total_count, use_count } = allowanceOf(asked, subject, kinds);
  if (closedSubjects.includes(subject)) throw new Refusal('已超过点评的时间段');
  if (use_count >= total_count) throw new Refusal('点评次数已用完');
  const { handedIn } = asked.school.lectures;
  const lecture: Lecture = {
    id: 3001 + handedIn.length,
    student: asked.account.user.id,
    question: id,
    kinds,
    time: Date.now(),
    video: videoAsked(asked),
    plan: asked.text('teaching_plan_url'),
    isNew: true,
  };
  handedIn.unshift(lecture);
  return { id: lecture.id };
}
