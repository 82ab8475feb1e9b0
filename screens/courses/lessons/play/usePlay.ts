import type { Lesson } from '../records';

/** Gives what starts a lesson for a student who is signed in. */
export function usePlay(): (lesson: Lesson) => void {
  return () => {};
}
