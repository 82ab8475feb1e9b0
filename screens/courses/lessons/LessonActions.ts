import { createContext, useContext } from 'react';
import type { Lesson } from '../../../services/lessons';

/** What the list of lessons does for all that is drawn in it. */
export interface LessonActions {
  /**
   * Says whether the user is signed in; who is not is asked to. The lesson that was to be played starts after that
   * sign-in.
   */
  ensureSignedIn(toPlay?: Lesson): boolean;
  /** Starts a lesson, behind the sign-in. */
  play(lesson: Lesson): void;
  /** Of the list, see `Loaded`. */
  asOf?: number;
}

export const LessonActionsContext = createContext<LessonActions>({ ensureSignedIn: () => false, play: () => {} });

export const useLessonActions = () => useContext(LessonActionsContext);
