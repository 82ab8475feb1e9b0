import type { Answers } from '../asked.ts';
import { homeworkTaken } from '../courses/homework.ts';
import { learningOf } from '../courses/learning.ts';
import { homeworkOf, placeAsked } from '../courses/lessons.ts';
import { studyOf } from '../study.ts';
import { beginTest, summary, testAsked, testSet } from '../timedTests.ts';
import { timeText } from '../times.ts';
import { finishedTest, handIn } from './tests.ts';

const day = 86_400_000;

/** The homework of a lesson. */
export const homework: Answers = {
  '/app/HomeWorker/test': (asked) => {
    const study = studyOf(asked);
    const { lesson } = placeAsked(asked);
    const earlier = study.tests.filter((test) => test.lesson === lesson.id);
    const again = asked.optional('testid') && testAsked(asked, 'testid');
    const test = beginTest(study, 0, again ? again.questions : homeworkOf(lesson.id, earlier.length));
    test.lesson = lesson.id;
    // A lesson without a time sets none for its homework either.
    if (!lesson.when) test.minutes = 0;
    return testSet(study, test);
  },
  '/app/HomeWorker/testSave': handIn,
  '/app/HomeWorker/addRecord': (asked) => {
    learningOf(asked, 'user_id');
    placeAsked(asked);
    asked.text('type');
    return 1;
  },
  '/app/HomeWorker/viewTest': finishedTest('testid'),
  '/app/HomeWorker/testList': (asked) => {
    const list = homeworkTaken(studyOf(asked), asked.number('lesson_id')).reverse();
    return { testlist: list.slice(0, asked.number('test_number')).map(summary) };
  },
  /** What was listened to on each of the last seven days. */
  '/app/CourseIndex/getIndexStat': (asked) => {
    const lessons = [...learningOf(asked, 'user_id').lessons.values()];
    const details_data = Array.from({ length: 7 }, (_, place) => {
      const listen_date = timeText(Date.now() - (6 - place) * day).slice(0, 10);
      const begun = lessons.filter(({ time }) => timeText(time).startsWith(listen_date));
      const seconds = begun.reduce((sum, lesson) => sum + lesson.seconds, 0);
      return { listen_date, study_time: seconds, listen_time: seconds };
    });
    return { details_data };
  },
};
