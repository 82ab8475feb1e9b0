import type { School } from '../school.ts';
import { timeText } from '../times.ts';

const minute = 60_000;
const lasts = 90 * minute;
/** So long after it began, the next live lesson is another one. */
const renewed = 180 * minute;

/** A full minute, so that the lesson's time reads as one. */
const inTenMinutes = () => Math.ceil((Date.now() + 10 * minute) / minute) * minute;

/** When the next live lesson begins: at first ten minutes after the school opened. */
export const openClock = () => ({ nextLive: inTenMinutes() });

/** `now` is running, `next` begins soon; others are told by the days from today and the time of day. */
export type When = 'now' | 'next' | [days: number, time: string];

function startOf({ clock }: School, when: When) {
  if (when === 'now') return Math.floor(Date.now() / minute - 20) * minute;
  if (when === 'next') {
    if (Date.now() > clock.nextLive + renewed) clock.nextLive = inTenMinutes();
    return clock.nextLive;
  }
  const [days, time] = when;
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hours, minutes).getTime();
}

export function spanOf(school: School, when: When) {
  const start = startOf(school, when);
  return { start, end: start + lasts };
}

/** The same as the client is told it. */
export function timesOf(school: School, when: When) {
  const { start, end } = spanOf(school, when);
  return { start_time: timeText(start), end_time: timeText(end) };
}
