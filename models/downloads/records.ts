import type { DownloadRecord } from '../../core/downloads';
import type { Shape } from '../../core/requests/shape';
import type { Flag, Id } from '../../services/records';

/** What can be downloaded of a lesson; records and queue hold it as `type`. */
export const fileTypes = { video: 0, handout: 1 } as const;
export type FileType = (typeof fileTypes)[keyof typeof fileTypes];

export interface LessonTeacher {
  face_url?: string | null;
}

/** A lesson as the download centre lists it. */
export interface DownloadLesson {
  id: Id;
  lesson_name: string;
  /** 100 for one in the live cloud. */
  ishuantuo: Id;
  /** Local dates and times. */
  start_time: string;
  end_time: string;
  /** The room in the live cloud. */
  classroom_id?: Id;
  /** A live lesson has none yet. */
  video_url?: string | null;
  courseWare_url?: string | null;
  teachers?: LessonTeacher[];
}

/** What a file keeps of its lesson, from the queue on. */
interface LessonFile {
  /** The lesson's place in its list when the file was picked. */
  index: number;
  courseIndexId: Id;
  chapter_name: string;
  /** The stage's name. */
  shift_name: string;
  /** The major and the subject in which it was picked. */
  major_id: Id;
  major_name: string;
  subject_id: Id;
  subject_name: string;
  cid: Flag;
  teachers: LessonTeacher[];
  /** Marked for deletion. */
  selectForDel: boolean;
  /** Of the user who picked it. */
  uid?: Id;
}

export interface DownloadQueueEntry extends LessonFile {
  type: FileType;
  /** The lesson's id. */
  course_id: Id;
  video_url: string;
  courseware_url: string;
  DownloadFlag: 'wait' | 'downing';
  /** From 0 to 1. */
  progress: number;
  /** In MB. */
  allSize: number | string;
  loadSize: number | string;
  /** The course's names, for analytics. */
  course_name?: string;
  soft_name?: string;
}

/** A lesson's file on the phone. */
export interface LessonRecord extends DownloadRecord, LessonFile {
  type: FileType;
  /** In MB. */
  size: string;
  issort: boolean;
  /** When it came, as the client's script writes dates. */
  time: string;
  /** The file's name. */
  shortPath: string;
  DownloadFlag: 'done';
}

export const lessonRecord: Shape<LessonRecord> = { teachers: [{}] };

/** Files of one stage belong together. */
export type LessonGroupKey = Pick<LessonRecord, 'major_id' | 'subject_id' | 'shift_name'>;
