import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import type { AnswerItem } from '../../../services/threads';

/** How often a question can be followed up. */
export const mostFollowUps = 3;

export const isWaiting = ({ global_status }: AnswerItem) => sameId(global_status, 0);
const isUnread = ({ read_status }: AnswerItem) => sameId(read_status, 0);

/** Whether something belongs to a major, and to a subject unless that is "all". */
export const belongsTo =
  (majorId: Id, subjectId: Id | 'all') =>
  ({ major_id, subject_id }: { major_id?: Id; subject_id?: Id | null }) =>
    sameId(major_id, majorId) && (subjectId === 'all' || sameId(subject_id, subjectId));

/** The major of the newest question, where none belongs to the one that is given. */
export function majorElsewhere(questions: readonly AnswerItem[], majorId: Id | null) {
  if (majorId === null || questions.some(belongsTo(majorId, 'all'))) return undefined;
  const [newest] = [...questions].sort((a, b) => (b.create_time ?? '').localeCompare(a.create_time ?? ''));
  return newest?.major_id;
}

/** Those that were answered, unread ones first, and those that wait. */
export function sortQuestions(questions: readonly AnswerItem[]) {
  const answered = questions.filter((question) => !isWaiting(question));
  const unread = answered.filter(isUnread);
  return {
    replied: [...unread, ...answered.filter((question) => !isUnread(question))],
    unresolved: questions.filter(isWaiting),
    hasUnread: unread.length > 0,
  };
}

/** A thread's question, and what followed it. */
export function splitThread(thread: readonly AnswerItem[]) {
  const isQuestion = ({ parent_id }: AnswerItem) => parent_id == null;
  return { question: thread.find(isQuestion) ?? thread[0], followUps: thread.filter((entry) => !isQuestion(entry)) };
}
