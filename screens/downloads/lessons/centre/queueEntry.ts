import type { AppState } from '../../../../models/app/state';
import type { DownloadLesson, DownloadQueueEntry, FileType } from '../../../../models/downloads/records';
import type { DownCenterParams } from '../params';

export interface Pick {
  lesson: DownloadLesson;
  /** The lesson's place in the list. */
  index: number;
  type: FileType;
}

/** A picked file as it waits for its download. A live lesson's address is not its own. */
export const queueEntry = (
  { lesson, index, type }: Pick,
  { user, currentMajor: { majorId, majorName, subjectId, subjectName, freeCourse } }: AppState,
  { courseIndexId, headName, teachers, courseName, softName }: DownCenterParams,
  liveAddress?: string,
): DownloadQueueEntry => ({
  index,
  type,
  uid: user.id,
  courseIndexId,
  course_id: lesson.id,
  chapter_name: lesson.lesson_name,
  shift_name: headName,
  courseware_url: lesson.courseWare_url ?? '',
  video_url: liveAddress ?? lesson.video_url ?? '',
  DownloadFlag: 'wait',
  selectForDel: false,
  progress: 0,
  allSize: 0,
  loadSize: 0,
  subject_id: subjectId ?? '',
  subject_name: subjectName,
  major_id: majorId ?? '',
  major_name: majorName,
  cid: freeCourse,
  teachers: teachers ?? lesson.teachers ?? [],
  course_name: courseName,
  soft_name: softName,
});
