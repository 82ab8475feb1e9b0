import { getState } from '../../../core/store';
import { delQuestionNote, saveQuestionNote } from '../../../services/notes';
import type { Id } from '../../../services/records';

export interface NoteSubject {
  /** The question or the knowledge point. */
  relationId: Id;
  /** The set in which the student met the question; left out for a knowledge point. */
  source?: { type: 'chapter' | 'exam'; id?: Id | null };
}

const fieldsOf = ({ relationId, source }: NoteSubject) => ({
  user_id: getState().app.user.id,
  relation_id: relationId,
  note_type: source ? 1 : 2,
});

export const saveNote = (subject: NoteSubject, content: string) =>
  saveQuestionNote({
    ...fieldsOf(subject),
    content,
    subject_id: getState().app.currentMajor.subjectId,
    ...(subject.source && { source_type: subject.source.type, source_id: subject.source.id }),
  });

export const deleteNote = (subject: NoteSubject) => delQuestionNote({ ...fieldsOf(subject), content: '' });
