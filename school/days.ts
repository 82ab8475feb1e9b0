import { type Asked, Refusal } from './asked.ts';
import { dayText } from './times.ts';

/** Days as numbers, so that "three days ago" is a subtraction. */
const dayNumber = (day: string) => Date.parse(`${day}T00:00:00Z`) / 86_400_000;

/** YYYY-MM-DD */
export const dayOf = (day: number) => new Date(day * 86_400_000).toISOString().slice(0, 10);

export const today = () => dayNumber(dayText(Date.now()));

export function dayAsked(asked: Asked, field: string) {
  const text = asked.text(field);
  const day = /^\d{4}-\d\d-\d\d$/.test(text) ? dayNumber(text) : Number.NaN;
  if (Number.isNaN(day) || dayOf(day) !== text) throw new Refusal(`参数错误：${field}`);
  return day;
}

/** The days from one to another, both included. */
export const daysFrom = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

/** Seconds by day; to begin with, minutes for each of the days until yesterday. */
export const newTimes = (minutes: number[] = []) =>
  new Map(minutes.map((count, place) => [today() - minutes.length + place, count * 60]));
type Times = ReturnType<typeof newTimes>;

export const addTime = (times: Times, seconds: number) => times.set(today(), (times.get(today()) ?? 0) + seconds);
export const totalTime = (times: Times) => [...times.values()].reduce((sum, seconds) => sum + seconds, 0);
