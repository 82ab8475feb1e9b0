import { sameId } from '../../models/ids';
import type { PublicLesson } from '../../services/publicLessons';
import { type LiveState, liveLessonState, liveStates } from './liveTime';

/** What a student can do with a public lesson: reserve it, take that back, or play it in one of three ways. */
export type LessonAction = 'reserve' | 'cancel' | 'live' | 'replay' | 'play';

const byState: Partial<Record<LiveState, LessonAction>> = { [liveStates.live]: 'live', [liveStates.over]: 'replay' };

/** `unmarked` is for a lesson to come of which the school says neither that it is reserved nor that it isn't. */
export function lessonAction<T extends string>(lesson: PublicLesson, now: number, unmarked: T): LessonAction | T {
  const state = liveLessonState(lesson, now);
  if (state !== liveStates.toCome) return byState[state] ?? 'play';
  if (sameId(lesson.subscribe_status, 1)) return 'cancel';
  return sameId(lesson.subscribe_status, 2) ? 'reserve' : unmarked;
}

/** How many have reserved it, if anybody has. */
export const reservations = ({ subscribe_count: count }: Pick<PublicLesson, 'subscribe_count'>) =>
  Number(count) > 0 ? `${count}人预约` : undefined;
