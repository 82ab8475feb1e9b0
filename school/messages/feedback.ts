/*
 * Keeps students' feedback and works out the school's answers to it. openFeedback makes the
 * starting list, feedbackOf picks one student's entries, and feedbackRecord shapes an entry for
 * reading. The automatic answer is not stored: replyTo derives it from the clock at each reading.
 */
import { earlierFeedback, feedbackTypes, standardReply } from '../data/feedback.ts';
import type { School } from '../school.ts';
import { timeText } from '../times.ts';

const day = 86_400_000;

interface Reply {
  text: string;
  pictures: string[];
  time: number;
}

export interface Feedback {
  id: number;
  student: number;
  /** 0: of no type. */
  type: number;
  text: string;
  pictures: string[];
  time: number;
  /** Left out: the school hasn't answered. */
  reply?: Reply;
  isClosed?: boolean;
  /** Written since the school opened, and soon answered. */
  isNew?: true;
}

/**
 * The first entry gets the highest number. The extra 1,500,000 ms put the feedback 25 minutes
 * further back, so a reply with the same number of days still comes after it.
 */
export const openFeedback = (): Feedback[] =>
  earlierFeedback.map(({ type = 0, pictures = [], days, reply, ...rest }, place) => ({
    ...rest,
    id: earlierFeedback.length - place,
    type,
    pictures,
    time: Date.now() - days * day - 1_500_000,
    ...(reply && { reply: { text: reply.text, pictures: reply.pictures ?? [], time: Date.now() - reply.days * day } }),
  }));

/**
 * A stored reply wins. Otherwise only new feedback is answered, once answersAfter milliseconds
 * have passed, and the reply bears the due time, not the time of reading.
 */
export function replyTo({ answersAfter }: School, { reply, isNew, time }: Feedback): Reply | undefined {
  const due = time + answersAfter;
  return reply ?? (isNew && due <= Date.now() ? { text: standardReply, pictures: [], time: due } : undefined);
}

/** The number of the message that brings the reply. */
export const replyMessage = ({ id }: Feedback) => 7000 + id;

export const feedbackOf = (school: School, student: number) =>
  school.feedback.filter((feedback) => feedback.student === student);

/** As the student reads it. */
export function feedbackRecord(school: School, feedback: Feedback, isRead: boolean) {
  const { id, type, text, pictures, time, isClosed } = feedback;
  const reply = replyTo(school, feedback);
  // Closed outranks answered in the status. Without a reply there is nothing to read, so it counts
  // as read.
  return {
    id,
    msg_id: replyMessage(feedback),
    content: text,
    type_name: feedbackTypes.find((known) => known.id === type)?.name ?? '',
    img: pictures.join(','),
    add_date: timeText(time),
    status: isClosed ? '2' : reply ? '1' : '0',
    is_read: isRead || !reply ? '1' : '0',
    replyinfo: reply?.text ?? '',
    res_img: reply?.pictures.join(',') ?? '',
    reply_date: reply ? timeText(reply.time) : '',
  };
}
