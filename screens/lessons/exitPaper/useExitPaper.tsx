import type { ReactNode } from 'react';
import type { Flag, Id } from '../../../services/records';

/** What analytics is told of the lesson that is left. */
export interface LeftLesson {
  lessonId: Id;
  videoData: { title: string };
  softName?: string;
  shiftId?: Id;
  courseIndexName?: string;
  courseIndexId?: Id;
  stageName?: string;
}

interface Leaving {
  lessonId: Id | undefined;
  /** The lesson's own word on whether it has a paper: 1 if so. */
  showPopup: Flag | undefined;
  /** The parameters of the lesson's page; without them nothing is counted. */
  lesson?: LeftLesson;
  /** The student has handed the paper in or closed it, and goes on leaving. */
  onLeave: () => void;
}

interface ExitPaper {
  /** Opens the paper, if there is one that the student has not had yet; false: the student may leave at once. */
  offer: () => boolean;
  isOpen: boolean;
  /** To be drawn at the end of the page. */
  window: ReactNode;
}

/** The paper that a student is asked on leaving a lesson: its load, its window and what becomes of the answers. */
export function useExitPaper(_leaving: Leaving): ExitPaper {
  return { offer: () => false, isOpen: false, window: null };
}
