import type { Answers } from '../asked.ts';
import { studyOf } from '../study.ts';
import { summary } from '../timedTests.ts';
import { finishedTest } from './tests.ts';

/** The homework of a lesson, and the tests that make up for what was weak in it or in a day's practice. */
export const homework: Answers = {
  '/app/EveryDay/EveryDayShortBoard/viewTest': finishedTest('testid'),
  '/app/ShortBoard/viewTest': finishedTest('testid'),
  '/app/HomeWorker/viewTest': finishedTest('testid'),
  '/app/HomeWorker/testList': (asked) => {
    const lesson = asked.number('lesson_id');
    const list = studyOf(asked).tests.filter((test) => test.end && test.lesson === lesson);
    return { testlist: list.reverse().slice(0, asked.number('test_number')).map(summary) };
  },
};
