import type { Id, Major, Subject, Teacher } from '../../services/records';
import { sameId } from '../ids';

/** A teacher's name; null while the teachers have not loaded, and for an unknown one. */
export const filterTeacherName = (teachers: Teacher[], id: Id | null | undefined) =>
  teachers.find((teacher) => sameId(teacher.id, id))?.nickname || null;

/** A major by its id, and with a subject's id also that subject. */
export function filterCurrentSpecialty(majors: readonly Major[], majorId: Id, subjectId?: Id) {
  const currentMajor = majors.find(({ id }) => id === majorId);
  const currentSubject: Subject | undefined = subjectId
    ? currentMajor?.subjects.find(({ id }) => id === subjectId)
    : undefined;
  return { currentMajor, currentSubject };
}
