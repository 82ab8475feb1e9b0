import type { PageRules } from '../../../components/loading/createPages';
import { tellFailure } from '../../../core/messages';
import { getState } from '../../../core/store';
import {
  MyNoteDelQuestionNote,
  MyNoteGetKnowledgeList,
  MyNoteGetQuestionList,
  type Note,
  type NotePage,
} from '../../../services/notes';

/** 1 notes on questions, 2 notes on knowledge points. */
export type NoteKind = 1 | 2;

const calls = { 1: MyNoteGetQuestionList, 2: MyNoteGetKnowledgeList };

export function askForNotes(kind: NoteKind, pageNum: number) {
  const { user, currentMajor } = getState().app;
  return calls[kind]({ subjectId: currentMajor.subjectId, userId: user.id, pageNum });
}

export const notePages: PageRules<NotePage, Note> = {
  entries: (data) => data?.question_note,
  id: ({ id }) => id,
  isLast: (data, page) => page >= Number(data?.page_count ?? 0),
  onFailure: tellFailure('我的笔记列表获取失败---'),
};

export const deleteNote = (kind: NoteKind, { relation_id }: Note) =>
  MyNoteDelQuestionNote({ relation_id, note_type: kind, user_id: getState().app.user.id });
