import { tellFailure } from '../../../components/question/review/tellFailure';
import { observable } from '../../../core/observable';
import { succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { MyNoteGetKnowledgeList, MyNoteGetQuestionList, type Note, type NotePage } from '../../../services/tikuReading';
import { MyNoteDelQuestionNote } from '../../../services/tikuSaving';

export interface HeldNotes {
  notes: readonly Note[];
  /** How many notes and pages the server has, as it last said. */
  total: number;
  pages: number;
  /** The last page that is here; 0 before the first. */
  page: number;
  /** A page is on its way; from the start, since the list is made to be opened. */
  isLoading: boolean;
}

/** 1 notes on questions, 2 notes on knowledge points. */
export type NoteKind = 1 | 2;

const calls = { 1: MyNoteGetQuestionList, 2: MyNoteGetKnowledgeList };
const tellMissing = tellFailure('我的笔记列表获取失败---');
const tellUndeleted = tellFailure('提交失败--');

/** The user's notes of a kind, fetched page by page. */
export function createNoteList(kind: NoteKind) {
  const held = observable<HeldNotes>({ notes: [], total: 0, pages: 0, page: 0, isLoading: true });
  const put = (fields: Partial<HeldNotes>) => held.set({ ...held.get(), ...fields });
  let isLoading = false;
  let pageSize = 0;
  /** How many notes went since the server last counted. Those behind have moved up, the first onto the last page here. */
  let gone = 0;

  async function ask(pageNum: number): Promise<NotePage | undefined> {
    const { user, currentMajor } = getState().app;
    const reply = await calls[kind]({ subjectId: currentMajor.subjectId, userId: user.id, pageNum });
    if (succeeded(reply) && Array.isArray(reply.data?.question_note)) return reply.data;
    // Without a first page the empty page says enough.
    if (held.get().page > 0) tellMissing(reply);
  }

  function add(page: number, found: readonly NotePage[]) {
    const { notes } = held.get();
    const known = new Set(notes.map(({ id }) => String(id)));
    const fresh = found.flatMap(({ question_note }) => question_note).filter(({ id }) => !known.has(String(id)));
    const last = found.at(-1);
    put({ notes: [...notes, ...fresh], page, total: Number(last?.total_count), pages: Number(last?.page_count) });
  }

  async function load(pages: number[]) {
    if (isLoading) return;
    isLoading = true;
    const before = gone;
    gone = 0;
    put({ isLoading: true });
    let isComplete = false;
    try {
      const found = await Promise.all(pages.map(ask));
      const complete = found.filter((page) => page !== undefined);
      isComplete = complete.length === pages.length;
      if (isComplete) {
        pageSize ||= complete[0]?.question_note.length ?? 0;
        add(pages.at(-1) ?? 1, complete);
      }
    } catch (error) {
      tellMissing(undefined, error);
    }
    if (!isComplete) gone += before;
    isLoading = false;
    put({ isLoading: false });
  }

  return {
    held,
    /** Fetches the first page, unless it is here. */
    open: () => (held.get().page === 0 ? load([1]) : undefined),
    more() {
      const { page } = held.get();
      return load(gone ? [page, page + 1] : [page + 1]);
    },
    /** Gives whether the note is gone. */
    async remove({ id, relation_id }: Note) {
      try {
        const reply = await MyNoteDelQuestionNote({ relation_id, note_type: kind, user_id: getState().app.user.id });
        if (!succeeded(reply)) {
          tellUndeleted(reply);
          return false;
        }
      } catch (error) {
        tellUndeleted(undefined, error);
        return false;
      }
      const { total, page, notes: before } = held.get();
      const notes = before.filter((note) => note.id !== id);
      gone += 1;
      put({
        notes,
        page: Math.max(1, Math.min(page, Math.ceil(notes.length / pageSize))),
        total: notes.length || gone < total ? total : 0,
      });
      return true;
    },
  };
}

export type NoteList = ReturnType<typeof createNoteList>;

export const hasMore = ({ page, pages }: HeldNotes) => pages > 1 && page < pages;
