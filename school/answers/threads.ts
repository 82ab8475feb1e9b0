/*
 * Lets students put questions to teachers, follow up on them, and like or collect shared ones. A
 * thread is a first question with its follow-ups, held as separate entries in school.threads and
 * joined by threadOf; record turns an entry and its answer into the client's form. Reading state
 * is kept in school.seen and likes and stars in school.marks, apart from the entries. A follow-up
 * is accepted only after the first question has an answer.
 */
import { type Answers, type Asked, Plain, Refusal } from '../asked.ts';
import { teachers } from '../data/teachers.ts';
import { sharedThreads } from '../data/threads.ts';
import { answerTo, type Entry, isUnread, threadOf, threadsOf } from '../messages/threads.ts';
import { findQuestion } from '../questions.ts';
import { questionItem } from '../sets.ts';
import { ownStudy } from '../study.ts';
import { timeText } from '../times.ts';

/**
 * Counts follow-ups alone, without the first question, so a full thread has four entries.
 */
const mostFollowUps = 3;

/**
 * The user_id sent must be that of the signed-in account. Callers use the returned id, so they
 * need no check of their own.
 */
function studentAsked(asked: Asked) {
  const { id } = asked.account.user;
  if (asked.number('user_id') !== id) throw new Refusal('用户信息不符');
  return id;
}

/** A question as the client reads it. */
function record(asked: Asked, entry: Entry) {
  const { school } = asked;
  const answer = answerTo(school, entry);
  // Teachers are numbered from 1 and the array from 0: teacher 1 is teachers[0]. Without an answer
  // the teacher fields below become empty strings.
  const teacher = answer && teachers[answer.teacher - 1];
  const question = findQuestion(entry.question ?? 0);
  // Unread state belongs to the thread as a whole and shows on its first question; a follow-up
  // carries read_status '1' whatever its state.
  return {
    id: entry.id,
    parent_id: entry.parent ?? null,
    user_id: entry.student,
    major_id: entry.major,
    subject_id: entry.subject || null,
    question_desc: entry.text,
    question_images: entry.pictures.join(','),
    create_time: timeText(entry.time),
    answer_desc: answer?.text ?? '',
    answer_images: answer?.pictures.join(',') ?? '',
    answer_time: answer ? timeText(answer.time) : '',
    nickname: teacher?.nickname ?? '',
    // One teacher has no picture.
    face_url: teacher && teacher.id !== 3 ? `/files/teachers/${teacher.id}.png` : '',
    global_status: answer ? '1' : '0',
    read_status: entry.parent || !isUnread(school, threadOf(school, entry.id)) ? '1' : '0',
    relation_question_id: entry.question ?? '',
    question_info: question ? questionItem(ownStudy(asked), question) : '',
  };
}

/** A question that others can read too, with the student's own like and star counted. */
function sharedRecord(asked: Asked, { id, likes = 0, stars = 0 }: (typeof sharedThreads)[number]) {
  // The key joins kind, user and thread with spaces, such as "likes 7 12". setMark and
  // getMyCollectAnswer build the same form, so a change has to be made in all three places.
  const mark = (kind: string) => asked.school.marks.has(`${kind} ${asked.account.user.id} ${id}`);
  // Only the first question is shown, without follow-ups. An empty thread gives an empty array,
  // which the callers' flatMap drops. The stored figure excludes the student's own mark: 4 likes
  // become 5 once the student has liked it.
  return threadOf(asked.school, id)
    .slice(0, 1)
    .map((entry) => ({
      ...record(asked, entry),
      likes: mark('likes') ? '1' : '0',
      likes_count: likes + (mark('likes') ? 1 : 0),
      collect: mark('collect') ? '1' : '0',
      collect_count: stars + (mark('collect') ? 1 : 0),
    }));
}

const setMark = (kind: 'likes' | 'collect') => (asked: Asked) => {
  const thread = sharedThreads.find(({ id }) => id === asked.number('qa_id'));
  if (!thread) throw new Refusal('没有这条答疑');
  const mark = `${kind} ${asked.account.user.id} ${thread.id}`;
  // The value 1 sets the mark and another number removes it. Repeating a call changes nothing, so
  // a like cannot count twice.
  if (asked.number(kind) === 1) asked.school.marks.add(mark);
  else asked.school.marks.delete(mark);
  return 1;
};

/** Follows up on a question of the student's own that was answered. */
function parentAsked(asked: Asked, student: number) {
  const id = Number(asked.optional('parent_id'));
  // A parent_id that is missing, 0 or not numeric means a new question, not an error.
  if (!id) return undefined;
  const [parent, ...followUps] = threadOf(asked.school, id);
  // An unknown id leaves parent undefined and fails the first comparison. Refusing a parent that
  // is itself a follow-up keeps threads one level deep.
  if (parent?.student !== student || parent.parent) throw new Refusal('只能追问自己的问题');
  if (followUps.length >= mostFollowUps) throw new Refusal('该问题的追问次数已用完');
  return parent;
}

/** Questions to the teachers. */
export const threadAnswers: Answers = {
  '/answer/getAnswersWithUser': (asked) =>
    threadsOf(asked.school, studentAsked(asked)).map((entry) => record(asked, entry)),
  '/answer/getAnswer': (asked) => {
    const student = studentAsked(asked);
    const thread = threadOf(asked.school, asked.number('id'));
    if (thread.length === 0) throw new Refusal('没有这条答疑');
    // Only the asker's own reading marks entries as seen, and only answered ones, so an answer
    // that comes later can still show as unread. The marks are set before the records are built,
    // so read_status is worked out with them in place.
    if (thread[0]?.student === student)
      for (const entry of thread) if (answerTo(asked.school, entry)) asked.school.seen.add(entry.id);
    return thread.map((entry) => record(asked, entry));
  },
  '/answer/submitQuestion': (asked) => {
    const student = studentAsked(asked);
    const parent = parentAsked(asked, student);
    if (parent && !answerTo(asked.school, parent)) {
      // Plain bypasses the envelope, so the body brings its own ret, data and msg; data 0 stands
      // where a new id would be.
      return new Plain({ ret: 200, data: 0, msg: '老师回复后才能追问' });
    }
    const { threads } = asked.school;
    // With 2 entries stored the next id is 5202. Removing entries from the list would make ids
    // repeat.
    const id = 5200 + threads.length;
    const entry = {
      id,
      student,
      major: asked.number('major_id'),
      subject: asked.number('subject_id'),
      question: Number(asked.optional('relation_question_id')) || undefined,
      text: asked.text('question_desc'),
      pictures: asked.optional('question_images').split(',').filter(Boolean),
      time: Date.now(),
      isNew: true as const,
    };
    // New questions go to the front and follow-ups to the end, so the follow-ups of a thread stay
    // in the order in which they were asked.
    if (parent) threads.push({ ...entry, parent: parent.id });
    else threads.unshift(entry);
    return id;
  },
  '/answer/getUserUnreadStatus': (asked) => {
    const { school } = asked;
    // Counts threads, not single answers: two unread answers in one thread add 1. A missing
    // user_id becomes 0 and is not refused.
    const unread = threadsOf(school, Number(asked.optional('user_id'))).filter(({ id }) =>
      isUnread(school, threadOf(school, id)),
    );
    return unread.length;
  },

  '/answer/getRecommendAnswer': (asked) =>
    sharedThreads
      .filter(({ question }) => question === asked.number('question_id'))
      .flatMap((thread) => sharedRecord(asked, thread)),
  '/answer/getMyCollectAnswer': (asked) =>
    sharedThreads
      .filter(({ id }) => asked.school.marks.has(`collect ${studentAsked(asked)} ${id}`))
      .flatMap((thread) => sharedRecord(asked, thread)),
  '/answer/likesAnswer': setMark('likes'),
  '/answer/collectAnswer': setMark('collect'),
};
