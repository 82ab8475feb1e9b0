import type { Demonstration } from '../../services/teaching';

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
  selectForDownLoad: unknown[];
  downedFile: unknown[];
  sortDownFile: unknown[];
  courseLessonByShiftId: unknown[];
  marketCourseInfo: unknown[];
  marketAdver: unknown[];
  newCourseList: unknown;
  newDownList: unknown[];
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
