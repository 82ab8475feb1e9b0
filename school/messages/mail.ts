import { earlierStudent } from '../data/accounts.ts';
import { majorsWithoutMessages, personalMessages, publicMessages } from '../data/messages.ts';
import { findGoods } from '../mall/shelves.ts';
import type { School } from '../school.ts';
import { timeText } from '../times.ts';
import { feedbackOf, openFeedback, replyMessage, replyTo } from './feedback.ts';
import { answerTo, openThreads } from './threads.ts';

const day = 86_400_000;

interface Message {
  id: number;
  type: number;
  title: string;
  content: string;
  link: 'personal_msg' | number;
  time: number;
  value?: string;
  newValue?: string;
  service?: string;
}

/** What an earlier student has already read is older than this. */
const recent = 8 * day;

const toAll = (): (Message & { forAll?: true })[] =>
  publicMessages.map((message, place) => {
    const days = publicMessages.slice(0, place).filter(({ type }) => type === message.type).length * 3;
    return { ...message, id: 1001 + place, time: Date.now() - days * day - (1 + place) * 1_260_000 };
  });

const toOne = (student: number): Message[] =>
  personalMessages
    .map((message, place) => ({ ...message, id: 2001 + place, time: Date.now() - message.days * day - 5_400_000 }))
    .filter((message) => message.student === student);

interface Blessing {
  id: number;
  teacher: number;
  student: number;
  /** The course it goes with; 0 for none. */
  course: number;
  text: string;
  time: number;
}

/** The letters between students and the school. */
export const openMail = () => ({
  feedback: openFeedback(),
  /** What students ask the teachers, and the answers they have seen. */
  threads: openThreads(),
  seen: new Set<number>(),
  /** What they wish their teachers. */
  blessings: [] as Blessing[],
  /** The messages that each reader has read; who isn't signed in is known by his device. */
  read: new Map([
    [
      `${earlierStudent}`,
      new Set([
        ...[...toAll(), ...toOne(earlierStudent)].filter(({ time }) => time < Date.now() - recent).map(({ id }) => id),
        ...openFeedback()
          .filter(({ reply }) => reply && reply.time < Date.now() - recent - day)
          .map(replyMessage),
      ]),
    ],
  ]),
});

export function readBy(school: School, reader: string) {
  const read = school.read.get(reader) ?? new Set();
  school.read.set(reader, read);
  return read;
}

/** A message for each answer to what the student wrote. */
function replies(school: School, student: number): Message[] {
  const common = { type: 2, link: 'personal_msg' as const };
  const feedback = feedbackOf(school, student).flatMap((one) => {
    const reply = replyTo(school, one);
    return reply ? { ...common, id: replyMessage(one), title: '反馈回复', content: reply.text, time: reply.time } : [];
  });
  const answers = school.threads.flatMap((one) => {
    const answer = one.student === student && (one.isNew || one.isUnread) && answerTo(school, one);
    return answer ? { ...common, id: 100_000 + one.id, title: '我的答疑', content: one.text, time: answer.time } : [];
  });
  return [...feedback, ...answers];
}

/** All that one reader finds in a major, the newest first. */
export function messagesFor(school: School, reader: string, major: number) {
  if (majorsWithoutMessages.includes(major)) return [];
  const general = toAll().filter(({ forAll }) => forAll || [2, 3].includes(major));
  const own = [...toOne(Number(reader)), ...replies(school, Number(reader))];
  return [...general, ...own].sort((one, other) => other.time - one.time);
}

/** As the client reads it. */
export const messageRecord = ({ id, title, content, link, time, ...more }: Message, isRead: boolean) => ({
  id,
  title,
  content,
  start_time: timeText(time),
  link_type: link,
  value: more.value ?? '',
  newValue: more.newValue ?? '',
  softids: link === 4 ? `${findGoods(Number(more.value))?.soft ?? ''}` : '',
  is_read: isRead ? 1 : 0,
  service_id: more.service ?? '',
  major_id: 3,
});
