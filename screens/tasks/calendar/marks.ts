import { colors } from '../../../components/theme';
import type { TaskMonth } from '../../../services/tasks';
import { chosenMark, type DayMark } from '../MonthCalendar';

type Days = TaskMonth['calendar'];

const done = colors.brand;
const notDone = colors.underWay;

export const legend = [
  { color: notDone, text: '未完成' },
  { color: done, text: '已完成' },
];

/** A day that the school doesn't list counts as one that has come. */
export const isToCome = (days: Days, day: string) =>
  Number(days.find(({ task_date }) => task_date === day)?.finish_status) === 3;

export const marksOf = (days: Days, chosen: string): Record<string, DayMark> =>
  Object.fromEntries(
    days.map(({ task_date, finish_status }) => {
      const color = Number(finish_status) === 2 ? done : notDone;
      if (task_date === chosen) return [task_date, chosenMark(color)];
      return [task_date, Number(finish_status) === 3 ? {} : { dot: color }];
    }),
  );
