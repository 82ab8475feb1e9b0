import { answerRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Question } from './questions';
import type { Count, Id } from './records';

/** A question to the teachers, or what follows up on it (`parent_id`). */
export interface AnswerItem {
  id: Id;
  parent_id?: Id | null;
  /** Who asked. */
  user_id?: Id;
  major_id?: Id;
  subject_id?: Id | null;
  question_desc?: string;
  /** Addresses joined by ",". */
  question_images?: string | null;
  create_time?: string;
  /** Rich text; empty until a teacher has answered, like what follows. */
  answer_desc?: string | null;
  /** Addresses joined by ",". */
  answer_images?: string | null;
  answer_time?: string | null;
  /** The teacher. */
  nickname?: string;
  face_url?: string | null;
  /** 0 while nobody has answered. */
  global_status?: Count;
  /** 0 while the student hasn't read the answer. */
  read_status?: Count;
  /** The question of the question bank that it is about, by its `qid`, and all of it. */
  relation_question_id?: Id | null;
  question_info?: Question;
}

export const answerItem: Shape<AnswerItem> = { question_info: {} };

/** A question whose answer others may like and keep; the flags are "1" and "0". */
export interface SharedAnswer extends AnswerItem {
  collect?: Count;
  collect_count?: Count;
  likes?: Count;
  likes_count?: Count;
}

export const sharedAnswer: Shape<SharedAnswer> = { ...answerItem };

/** The new question's id, or 0 when it was not taken. */
export const SubmitQuestion = post<
  'user_id' | 'subject_id' | 'major_id' | 'question_desc' | 'parent_id?' | 'question_images?' | 'relation_question_id?'
>(answerRequest, '/answer/submitQuestion').gives<Count>();
export const GetAnswersWithUser = get(answerRequest, '/answer/getAnswersWithUser?user_id={user_id}').gives<
  AnswerItem[]
>([answerItem]);
/** A question with all that followed. */
export const GetAnswer = get(answerRequest, '/answer/getAnswer?id={id}&user_id={userId}').gives<AnswerItem[]>([
  answerItem,
]);
export const GetUserUnreadStatus = get(answerRequest, '/answer/getUserUnreadStatus?user_id={user_id}').gives<Count>();
/** `questionId` is the question's `qid`. */
export const getRecommendAnswer = get(
  answerRequest,
  '/answer/getRecommendAnswer?user_id={userId}&question_id={questionId}',
).gives<SharedAnswer[]>([sharedAnswer]);
export const getMyCollectAnswer = get(answerRequest, '/answer/getMyCollectAnswer?user_id={userId}').gives<
  SharedAnswer[]
>([sharedAnswer]);
/** `collect` 1 keeps the answer, 0 lets it go. */
export const collectAnswer = post<'qa_id' | 'user_id' | 'collect'>(answerRequest, '/answer/collectAnswer');
/** `likes` 1 likes the answer, 0 takes that back. */
export const likesAnswer = post<'qa_id' | 'user_id' | 'likes'>(answerRequest, '/answer/likesAnswer');
