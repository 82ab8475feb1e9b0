import { filterDateTime, getTimeStamp } from '../../core/dates';

/** Days are texts YYYY-MM-DD here; a month is its first day. */
const textOf = (date: Date) => filterDateTime(date, 0);

export function dayAfter(day: string, days = 1) {
  const date = new Date(getTimeStamp(day));
  return textOf(new Date(date.getFullYear(), date.getMonth(), date.getDate() + days));
}

export const monthOf = (day: string) => `${day.slice(0, 8)}01`;

export function monthAfter(month: string, months = 1) {
  const date = new Date(getTimeStamp(month));
  return textOf(new Date(date.getFullYear(), date.getMonth() + months, 1));
}

export const lastDayOf = (month: string) => dayAfter(monthAfter(month), -1);

/** The day that is chosen in a month just opened. */
export const firstChoice = (month: string, today: string) => (monthOf(today) === month ? today : month);

/** A month's days by weeks that begin on Sunday; null stands for a neighbouring month's day. */
export function weeksOf(month: string) {
  const before = new Date(getTimeStamp(month)).getDay();
  const count = Number(lastDayOf(month).slice(8));
  return Array.from({ length: Math.ceil((before + count) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - before;
      return day < 0 || day >= count ? null : dayAfter(month, day);
    }),
  );
}
