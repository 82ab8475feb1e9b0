import type { Demonstration } from '../../services/teaching';
import type { DownloadLesson, DownloadQueueEntry, LessonRecord } from '../downloads/records';

export interface PlayedVideo {
  father?: number | '';
  child?: number | '';
  url: string;
  title: string;
}

export interface CourseListState {
  currentObj: PlayedVideo;
  courseList: unknown[];
  /** The question set whose video analysis is being watched, and the question to return to. */
  chapterTestList: unknown;
  chapterTestUniqueId: unknown;
  baseInfo: { shift_name: string; shift_id: number | string; stage: number | string };
  noChapterCourseData: unknown[];
  /** Waits for the one transfer; ends with the client. */
  selectForDownLoad: DownloadQueueEntry[];
  /** The lessons' files on the phone. */
  downedFile: LessonRecord[];
  sortDownFile: unknown[];
  courseLessonByShiftId: unknown[];
  marketCourseInfo: unknown[];
  marketAdver: unknown[];
  newCourseList: unknown;
  /** What the download centre offers. */
  newDownList: DownloadLesson[];
  freeAnthologyList: unknown;
  nowFreeList: unknown;
  exampledetails: Demonstration | null;
  courseAdjustIndex: unknown;
  videoPlayMarketingModel: unknown;
  knowledgePointsData: unknown[] | '0' | null;
  learningCenterData: unknown;
}

declare module '../../core/store/types' {
  interface State {
    courseList: CourseListState;
  }
}
