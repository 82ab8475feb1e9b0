import type { HelperVideo, Id } from '../../services/records';

/** The practice settings that every answering screen obeys. */
export interface TestSetup {
  /** The settings panel is open. */
  isSetup: boolean;
  /** The error report of a question is open. */
  isModal: boolean;
  nightPattern: boolean;
  /** The next question comes by itself: in timed tests, in chapter practice, in wrong-question practice. */
  isToggle: boolean;
  chapterToggle: boolean;
  errToggle: boolean;
  /** The analysis shows by itself after an answer. */
  chapterAutoAnalysis: boolean;
  errAutoAnalysis: boolean;
  /** Questions by knowledge point rather than by type. */
  isKnowledgeSwitch: boolean;
  /** The same, as the student has chosen it for chapter practice; until then the server's memory counts. */
  chapterView?: boolean;
  fontSize: 14 | 16 | 18;
}

export interface ChapterRecord {
  chapter_id?: Id;
  chapter_name?: string;
  done_count?: Id;
  error_count?: Id;
  not_done_count?: Id;
  total_count?: Id;
  current_mode?: Id;
}

export interface TikuState {
  /** False once the time of a timed test is used up. */
  testTime: boolean;
  /** In seconds. */
  testTimeState: { totalTime: number; remainingTime: number; takeTime: number };
  /** The chapter list by subject id, of one subject at a time. */
  chapter: { chapterList: Record<string, unknown[]> | '0' | '' };
  chapterListReportStartTime: unknown;
  chapterListReportPeriodReport: unknown;
  testSetup: TestSetup;
  chapterTestRecord: ChapterRecord | null;
  notDoneTaskCount: number;
  learningHelperData: HelperVideo[] | null;
}

declare module '../../core/store/types' {
  interface State {
    tiku: TikuState;
  }
}
