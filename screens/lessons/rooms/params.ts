import type { Count, Flag, Id } from '../../../services/records';

/** What a web page is opened with; only a lesson's page needs more than the first three. */
export interface WebviewParams {
  /** "course" a lesson's page, which fills the screen; "shop" the mall's; any other, or none, a plain page. */
  type?: string;
  /** Its address. */
  path: string;
  /** The header's title, or the lesson's name. */
  routeName?: string;

  lessonId?: Id;
  courseId?: Id;
  oldShiftId?: Id;
  /** The live room. */
  classRoomId?: Id;
  /** 0 a lesson of a course, 1 a public one, 2 one of a special course. */
  isOpen?: Count;
  isPublic?: Count;
  /** 1: a paper is asked on leaving. */
  showPopup?: Flag;
  /** The page that opened the lesson; "publicReservation" for public lessons. */
  sourcePage?: string;

  // What a shared link says of the lesson
  /** 1: in the live cloud. */
  isLiveStatus?: Count;
  /** "pd": a replay. */
  playback?: string | null;
  AdvCourseId?: Id | null;
  publicClass?: string;

  // What analytics is told of it
  softName?: string;
  courseIndexName?: string;
  stageName?: string;
  courseType?: string;
  videoType?: string;
  teacherName?: string;
}
