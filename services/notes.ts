import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Question } from './questions';
import type { Count, Id } from './records';

export interface KnowledgePoint {
  id: Id;
  knowledge_name: string;
  /** The chapter's number, a blank, its name. */
  chapter_name: string;
  /** How difficult it is and how often it is examined, in marks. */
  level?: Count;
  exam_rate?: Count;
  /** Rich text. */
  knowledge_desc?: string | null;
  /** A clip of a lesson; the times are HH:MM:SS. */
  video_info?: { video_url?: string; start_time?: string; end_time?: string };
  /** The user's note on it. */
  content?: string | null;
}

export const knowledgePoint: Shape<KnowledgePoint> = { chapter_name: '', video_info: {} };

/** A note on a question or on a knowledge point. */
export interface Note {
  id: Id;
  content: string;
  update_time: string;
  /** What it is about, see `saveQuestionNote`. */
  relation_id: Id;
  qid?: Id;
  /** Rich text; empty where it is about a knowledge point. */
  test_title: string;
  source_id?: Id;
  knowledge_id?: Id;
  knowledge_name?: string | null;
}

export interface NotePage {
  question_note: Note[];
  total_count: Count;
  page_count: Count;
}

export const notePage: Shape<NotePage> = { question_note: [{ test_title: '' }] };

export const getKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/getKnowledgeDetail?question_id={questionId}&user_id={userId}',
).gives<KnowledgePoint[]>([knowledgePoint]);
/** Pages count from 1. */
export const MyNoteGetQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getQuestionList?subject_id={subjectId}&user_id={userId}&page_num={pageNum}',
).gives<NotePage>(notePage);
export const MyNoteGetQuestionDetail = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getQuestionDetail?note_id={noteId}&user_id={userId}&question_id={questionId}',
).gives<{ detail_data?: Question }>({ detail_data: {} });
export const MyNoteGetKnowledgeList = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getKnowledgeList?subject_id={subjectId}&user_id={userId}&page_num={pageNum}',
).gives<NotePage>(notePage);
export const MyNoteGetKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getKnowledgeDetail?note_id={noteId}&user_id={userId}&knowledge_id={knowledgeId}',
).gives<{ detail_data?: KnowledgePoint }>({ detail_data: knowledgePoint });
export const saveQuestionNote = post<
  'user_id' | 'relation_id' | 'note_type' | 'content' | 'subject_id' | 'source_type?' | 'source_id?'
>(tikuRequest, '/app/Intelligent/saveQuestionNote');
export const delQuestionNote = post<'user_id' | 'relation_id' | 'note_type' | 'content'>(
  tikuRequest,
  '/app/Intelligent/delQuestionNote',
);
export const MyNoteDelQuestionNote = post<'relation_id' | 'note_type' | 'user_id'>(
  tikuRequest,
  '/app/Intelligent/delQuestionNote',
);
