import type { PageTitle } from '../../../core/navigation';
import type { LessonGroupKey, LessonTeacher } from '../../../models/downloads/records';
import type { Id } from '../../../services/records';

/** The download centre of a course's stage. */
export interface DownCenterParams {
  courseName: string;
  softName?: string;
  /** Whether the stage's videos may be downloaded. */
  canDownload: boolean;
  courseIndexId: Id;
  /** The stage's name. */
  headName: string;
  /** The stage's. */
  teachers: LessonTeacher[];
  courseid?: Id;
  istype?: unknown;
  isLive?: unknown;
}

export type DownFileParams = {
  /** The tab from which it is opened. */
  type: number;
  fpage: 'downCenter' | 'myIndex';
  sensorsdataparams?: PageTitle;
} & Partial<DownCenterParams>;

export interface DownFileListParams {
  group: LessonGroupKey;
  /** 1: its files may be opened; 0: the course has expired. */
  permission: 0 | 1;
  sensorsdataparams?: PageTitle;
}
