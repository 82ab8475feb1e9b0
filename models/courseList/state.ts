import type { Demonstration } from '../../services/teaching';
import type { DownloadLesson, DownloadQueueEntry, LessonRecord } from '../downloads/records';

export interface PlayedVideo {
  url: string;
  title: string;
}

export interface CourseListState {
  currentObj: PlayedVideo;
  /** The question set whose video analysis is being watched, and the question to return to. */
  chapterTestList: unknown;
  chapterTestUniqueId: unknown;
  /** Waits for the one transfer; ends with the client. */
  selectForDownLoad: DownloadQueueEntry[];
  /** The lessons' files on the phone. */
  downedFile: LessonRecord[];
  /** What the download centre offers. */
  newDownList: DownloadLesson[];
  exampledetails: Demonstration | null;
  learningCenterData: unknown;
}

declare module '../../core/store/types' {
  interface State {
    courseList: CourseListState;
  }
}
