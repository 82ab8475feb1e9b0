import type { Flag, Id } from '../../../services/records';

/** The video of a lesson. */
export interface VideoData {
  title: string;
  url: string;
  /** Where to go on, in seconds. */
  playTime?: string;
  /** The lesson; 0 where the school keeps no place in it. */
  id: number;
}

/** What the pages of all lessons are told. */
export interface LessonParams {
  videoData: VideoData;
  lessonId?: Id;
  courseId?: Id;
  oldShiftId?: Id | null;
  isPublic?: Flag;
  handoutUrl?: string | null;
  /** The mark beside its name: 录播课 or 直播回放. */
  isLive?: string;
  /** 1 a lesson of the live cloud, which has a room; its recording has "pd". */
  isLiveStatus?: number;
  playback?: string | null;
  classRoomId?: Id | null;
}

/** A lesson of a course, or the recording of a live one. */
export interface VideoPlayerParams extends LessonParams {
  lessonId: Id;
  /** Opened from the lesson list, or from the learning centre. */
  sourcePage?: string;
  courseIndexId?: Id;
  stageId?: Id;
  shiftId?: Id;
  /** Something is asked on leaving, and on the way. */
  showPopup?: Flag;
  showQuePopup?: Flag;
  teacherId?: Id;
  teacherName?: string;
  softName?: string;
  courseIndexName?: string;
  stageName?: string;
  /** 常规课程. */
  courseType?: string;
  /** 录播课, 回放课 or 直播课. */
  videoType?: string;
  /** An office lesson has a video for each of its parts. */
  part?: number;
}

/** A lesson that isn't one of the user's courses, or a demonstration of teaching practice. */
export interface NewPlayerParams extends LessonParams {
  pageType: 'publicCourseIndexList' | 'SpecialCourseDetails' | 'teacherDemo';
  sourcePage: 'publicReservation' | 'livePreview' | 'SpecialCourseDetails' | 'teacherDemo';
  publicClass?: string | null;
  /** Demonstrations: 0 a teacher's own, 1 a student's, with a teacher's comment. */
  isComment?: Flag;
}
