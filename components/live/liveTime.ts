import { getTimeStamp } from '../../core/dates';
import type { Id } from '../../services/records';

interface Times {
  /** Local dates and times. */
  start_time: string;
  end_time: string;
}

const fiveMinutes = 5 * 60_000;

/** A live lesson, or its recording, as analytics and the pages that play it call them. */
export type LivePart = '直播课' | '回放课';

/** What can be entered of a course's live lesson now; nothing before its room opens. */
export function livePart({ start_time, end_time }: Times): LivePart | undefined {
  const now = Date.now();
  if (now < getTimeStamp(start_time) - fiveMinutes) return;
  return now > getTimeStamp(end_time) + fiveMinutes ? '回放课' : '直播课';
}

/** Only these have a room. */
export const isInLiveCloud = ({ ishuantuo }: { ishuantuo: Id }) => Number(ishuantuo) === 100;

export const liveStates = { none: 0, toCome: 1, live: 2, over: 3, recorded: 4 } as const;
export type LiveState = (typeof liveStates)[keyof typeof liveStates];

/** How a public lesson stands at a time in ms. The school writes 100, for one in the live cloud, as a text here. */
export function liveLessonState(lesson: Times & { ishuantuo: Id }, now = Date.now()): LiveState {
  if (lesson.ishuantuo !== '100') return liveStates.recorded;
  const end = getTimeStamp(lesson.end_time);
  if (now < getTimeStamp(lesson.start_time) - fiveMinutes) return liveStates.toCome;
  if (now < end) return liveStates.live;
  return now > end ? liveStates.over : liveStates.none;
}
