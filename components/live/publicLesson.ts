import { sameId } from '../../models/ids';
import type { Count, Flag, Id } from '../../services/records';
import { type LiveState, liveLessonState, liveStates } from './liveTime';

/** A public lesson, or one of a special course. */
export interface PublicLesson {
  lesson_id: Id;
  course_name: string;
  teacher_name?: string;
  /** The teacher's picture. */
  face_url?: string | null;
  /** "100": in the live cloud. */
  ishuantuo: Id;
  /** Local dates and times. */
  start_time: string;
  end_time: string;
  /** 1 reserved, 2 not. */
  subscribe_status?: Id | null;
  subscribe_count?: Count | null;
  /** The live room, and whether it belongs to the new live service. */
  course_id?: Id | null;
  is_new_live?: Flag;
  /** Of a recorded lesson. */
  video_url?: string | null;
  handout_url?: string | null;
  entrance_image?: string | null;
}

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
