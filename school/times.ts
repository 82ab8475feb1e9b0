/**
 * Turns millisecond timestamps into fixed-width local text, so equal day texts mean the same local
 * day.
 */
const two = (part: number) => `${part}`.padStart(2, '0');

/** YYYY-MM-DD, local time. */
export function dayText(time: number) {
  const date = new Date(time);
  // getMonth counts from 0, so January becomes 01.
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** YYYY-MM-DD hh:mm:ss, local time. */
export function timeText(time: number) {
  const date = new Date(time);
  return `${dayText(time)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}
