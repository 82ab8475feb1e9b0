import type { CurrentMajor } from '../../services/records';
import { sameId } from '../ids';
import type { DownloadLesson, DownloadQueueEntry, FileType, LessonRecord } from './records';

/** Not on the phone; picked or queued; on the phone. */
export type FileState = 'none' | 'downing' | 'done';

interface Known {
  major: CurrentMajor;
  /** Picked and queued. */
  wanted: readonly DownloadQueueEntry[];
  records: readonly LessonRecord[];
}

type OfSubject = Pick<LessonRecord, 'type' | 'major_id' | 'subject_id'>;

/** How a lesson's video or handout stands, in the current major and subject. */
export function fileState({ id }: DownloadLesson, type: FileType, { major, wanted, records }: Known): FileState {
  const isMeant = (file: OfSubject) =>
    sameId(file.type, type) && sameId(file.major_id, major.majorId) && sameId(file.subject_id, major.subjectId);
  if (records.some((record) => sameId(record.id, id) && isMeant(record))) return 'done';
  return wanted.some((entry) => sameId(entry.course_id, id) && isMeant(entry)) ? 'downing' : 'none';
}
