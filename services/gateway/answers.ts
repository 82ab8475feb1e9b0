import { answerRequest } from '../../core/requests';
import { get, post } from '../build';
import type { Count, Id } from '../records';

/** A question to the teachers, or what follows up on it (`parent_id`). */
export interface AskedQuestion {
  id: Id;
  parent_id: Id | null;
  /** 0 while nobody has answered. */
  global_status?: Count;
  /** The question of the question bank that it is about. */
  relation_question_id?: Id | null;
  /** Addresses joined by ",". */
  question_images?: string | null;
  answer_desc?: string | null;
  answer_images?: string | null;
  answer_time?: string | null;
  nickname?: string;
  face_url?: string;
  [field: string]: unknown;
}

/** An answer that others may like and keep; the flags are "1" and "0". */
export interface SharedAnswer {
  id: Id;
  /** Who asked. */
  user_id?: Id;
  question_desc?: string;
  /** Rich text. */
  answer_desc?: string | null;
  /** Addresses joined by ",". */
  answer_images?: string | null;
  answer_time?: string | null;
  collect?: Count;
  collect_count?: Count;
  likes?: Count;
  likes_count?: Count;
  [field: string]: unknown;
}

/** The new question's id, or 0 when it was not taken. */
export const SubmitQuestion = post<
  'user_id' | 'subject_id' | 'major_id' | 'question_desc' | 'parent_id?' | 'question_images?' | 'relation_question_id?'
>(answerRequest, '/answer/submitQuestion')<Count>;
export const GetAnswersWithUser = get(answerRequest, '/answer/getAnswersWithUser?user_id={user_id}')<
  Record<string, AskedQuestion>
>;
/** A question with all that followed. */
export const GetAnswer = get(answerRequest, '/answer/getAnswer?id={id}&user_id={userId}')<AskedQuestion[]>;
export const GetUserUnreadStatus = get(answerRequest, '/answer/getUserUnreadStatus?user_id={user_id}');
/** `questionId` is the question's `qid`. */
export const getRecommendAnswer = get(
  answerRequest,
  '/answer/getRecommendAnswer?user_id={userId}&question_id={questionId}',
)<SharedAnswer[]>;
export const getMyCollectAnswer = get(answerRequest, '/answer/getMyCollectAnswer?user_id={userId}')<
  (SharedAnswer & { user_id?: Id; subject_id?: Id; major_id?: Id })[]
>;
/** `collect` 1 keeps the answer, 0 lets it go. */
export const collectAnswer = post<'qa_id' | 'user_id' | 'collect'>(answerRequest, '/answer/collectAnswer');
/** `likes` 1 likes the answer, 0 takes that back. */
export const likesAnswer = post<'qa_id' | 'user_id' | 'likes'>(answerRequest, '/answer/likesAnswer');
