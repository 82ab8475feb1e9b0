import type { PageTitle } from '../../../core/navigation';
import type { LessonTeacher } from '../../../models/downloads/records';
import { sameId } from '../../../models/ids';
import type { CourseShare } from '../../../services/courses';
import type { Flag, Id } from '../../../services/records';

/**
 * `listparams`: the stage whose lessons are listed. What the list opens gets the whole record, and hands it back on the
 * way to the list.
 */
export interface LessonListParams {
  /** The course. */
  courseIndexId: Id;
  courseIndexName: string;
  lastCourseId: Id;
  softName: string;
  softId: Id;
  allowAppraise?: Flag;
  courseShare?: CourseShare;
  /** The shift chosen in the learning centre. */
  shiftid: Id;
  courseid: Id;
  headName: string;
  /** The stage; its `shift_id` is not the chosen shift's id. */
  stageid: Id;
  stageName: string;
  oldShiftId: Id;
  /** The stage's teacher. */
  teachers?: LessonTeacher;
  /** 0 where major 17 has office lessons; changes with what was played last. */
  isLive: Flag;
  canDownload?: Flag;
  /** The stage's subject in major 18, else "". */
  xkID: Id;
  istype: 1;
  isCourseType: '常规课程';
  sensorsdataparams?: PageTitle;
}

/** Major 17 learns office programs: a lesson there has three parts, all of them videos, in place of one video. */
export const hasOfficeLessons = (majorId: Id | null, { isLive }: Pick<LessonListParams, 'isLive'>) =>
  sameId(majorId, 17) && Number(isLive) === 0;
