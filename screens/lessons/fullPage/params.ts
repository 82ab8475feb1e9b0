import type { Id } from '../../../services/records';

/** `playVideo` opens the page; the video itself, with its title, is `currentObj` of the `courseList` slice. */
interface Played {
  videoPath?: string;
  videoName?: string;
  /** "locaVideo": a file of the phone, which costs no data. */
  videoType?: 'locaVideo';
}

/** What a full-page video is part of. */
export type PlayerParams = Played &
  (
    | { pageType?: 'testVideoAnalysis' | 'oaDownFileList' }
    /** A part of the video, in seconds; an end of 0 is the video's own. */
    | { pageType: 'knowledgePoint'; startTime: number; endTime: number }
    /** With the school's HTML to be read below it. */
    | { pageType: 'learningAssistance'; videoDetail?: string | null }
    /** A trial lesson of goods. */
    | {
        pageType: 'audition';
        goodsName: string;
        goodsId: Id;
        lessonId: Id;
        lessonName: string;
        subId: Id;
        subName: string;
      }
  );
