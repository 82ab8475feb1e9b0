import { splitLearnTime } from '../../core/dates';

/** "01:05", or "01:00:05" from an hour on. */
export function timeText(seconds: number) {
  const { h, m, s } = splitLearnTime(Number.isFinite(seconds) ? seconds : 0);
  return h === '00' ? `${m}:${s}` : `${h}:${m}:${s}`;
}
