/*
 * Starts, saves, shows and lists the homework of a lesson. A test begun here is tied to its lesson
 * by `test.lesson`, which later requests use to count the attempts, while saving and viewing go
 * through the handlers shared with other tests.
 */
import type { Answers } from '../asked.ts';
import { homeworkTaken } from '../courses/homework.ts';
import { learningOf } from '../courses/learning.ts';
import { homeworkOf, placeAsked } from '../courses/lessons.ts';
import { studyOf } from '../study.ts';
import { beginTest, summary, testAsked, testSet } from '../timedTests.ts';
import { finishedTest, handIn } from './tests.ts';

/** The homework of a lesson. */
export const homework: Answers = {
  '/app/HomeWorker/test': (asked) => {
    const study = studyOf(asked);
    const { lesson } = placeAsked(asked);
    // Unfinished attempts and repeats count too, so the number given to homeworkOf rises with each
    // test begun.
    const earlier = study.tests.filter((test) => test.lesson === lesson.id);
    // With a `testid` the questions of that test are asked again; without one homeworkOf supplies
    // them.
    const again = asked.optional('testid') && testAsked(asked, 'testid');
    const test = beginTest(study, 0, again ? again.questions : homeworkOf(lesson.id, earlier.length));
    // beginTest is given chapter 0, so the lesson has to be set here, or this attempt would be
    // missing from the count above.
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
};
