import { succeeded } from '../../../core/requests';
import type { Reply } from '../../../core/requests/types';
import { getState } from '../../../core/store';
import type { Id } from '../../../models/app/records';
import { delQuestionNote, saveQuestionNote } from '../../../services/tikuSaving';
import { failureText } from './failureText';

export interface NoteSubject {
  /** The question or the knowledge point. */
  relationId: Id;
  /** The set in which the student met the question; left out for a knowledge point. */
  source?: { type: 'chapter' | 'exam'; id?: Id | null };
}

/** Gives why a request was not carried out, or nothing when it was. */
async function refusal(request: Promise<Reply>) {
  try {
    const reply = await request;
    return succeeded(reply) ? undefined : (reply?.msg ?? '');
  } catch (error) {
    return failureText(error);
  }
}

const fieldsOf = ({ relationId, source }: NoteSubject) => ({
  user_id: getState().app.user.id,
  relation_id: relationId,
  note_type: source ? 1 : 2,
});

export const saveNote = (subject: NoteSubject, content: string) =>
  refusal(
    saveQuestionNote({
      ...fieldsOf(subject),
      content,
      subject_id: getState().app.currentMajor.subjectId,
      ...(subject.source && { source_type: subject.source.type, source_id: subject.source.id }),
    }),
  );

export const deleteNote = (subject: NoteSubject) => refusal(delQuestionNote({ ...fieldsOf(subject), content: '' }));
