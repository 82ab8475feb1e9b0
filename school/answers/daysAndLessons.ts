/*
 * Answers requests for daily tests, homework and the tests on weak points, all kept in the
 * student's study. Starting or repeating a daily test goes through beginTest, saving through the
 * shared handIn, and viewing through finishedTest, which is told the request field that holds the
 * test's number. Daily tests carry their subject inside the chapter number.
 */
import { type Answers, Refusal } from '../asked.ts';
import { questionsOf } from '../questions.ts';
import { studyOf, type Test } from '../study.ts';
import { beginTest, dailyChapter, draw, summary, testAsked, testSet } from '../timedTests.ts';
import { finishedTest, handIn } from './tests.ts';

/**
 * Undoes dailyChapter, which this takes to add a fixed offset to the subject: if dailyChapter(0)
 * were 1000, chapter 1007 would give subject 7.
 */
const subjectOfDaily = (chapter: number) => chapter - dailyChapter(0);

/** Which of the day's knowledge points the user masters. */
function shortBoard({ questions, answers }: Test) {
  const points = [...new Set(questions.flatMap((question) => question.points))];
  // A point passes only when every question that has it was answered with result '1'. With two
  // such questions, one right and one left out, the point fails.
  const passed = points.filter((point) =>
    questions.every((question) => !question.points.includes(point) || answers.get(question.id)?.result === '1'),
  );
  return { totalCount: points.length, passCount: passed.length, failCount: points.length - passed.length };
}

/** The tests of a day and of a lesson, and those that make up for what was weak in them. */
export const daysAndLessons: Answers = {
  '/app/EveryDay/EveryDay/getQuestionList': (asked) => {
    const study = studyOf(asked);
    const chapter = asked.number('chapter_id');
    const questions = questionsOf(subjectOfDaily(chapter));
    if (questions.length === 0) throw new Refusal('当天没有练习');
    // Only the day of the month, 1 to 31, reaches draw, so the 5th of any month passes the same
    // number.
    const day = new Date(asked.text('date')).getDate();
    return testSet(study, beginTest(study, chapter, draw(questions, 10, day)));
  },
  '/app/EveryDay/EveryDay/reTest': (asked) => {
    const study = studyOf(asked);
    const { chapter, questions } = testAsked(asked, 'test_id');
    return testSet(study, beginTest(study, chapter, questions));
  },
  '/app/EveryDay/EveryDay/testSave': handIn,
  '/app/EveryDay/EveryDay/viewTest': (asked) => ({
    ...finishedTest('test_id')(asked),
    short_board_info: shortBoard(testAsked(asked, 'test_id')),
  }),
  '/app/EveryDay/EveryDayShortBoard/viewTest': finishedTest('testid'),
  '/app/ShortBoard/viewTest': finishedTest('testid'),
  '/app/HomeWorker/viewTest': finishedTest('testid'),
  '/app/HomeWorker/testList': (asked) => {
    const lesson = asked.number('lesson_id');
    // Unfinished tests are left out. The filter makes a new array, so reversing it below doesn't
    // disturb the order of the study's own tests.
    const list = studyOf(asked).tests.filter((test) => test.end && test.lesson === lesson);
    return { testlist: list.reverse().slice(0, asked.number('test_number')).map(summary) };
  },
};
