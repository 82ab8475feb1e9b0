/*
 * Answers the requests of the daily practice: calendar, ranking, signing in, and starting, saving
 * and viewing a day's test. Handlers find the student's book and turn a date into a day number,
 * from which the day's set, chapter and test follow. A day with a set is signed in by saving its
 * test, and a day without one through userClockIn. Both add to the same `signedIn`, which the
 * calendar reads.
 */
import { type Answers, Refusal } from '../asked.ts';
import { noRanking, ranking } from '../clockIn.ts';
import {
  chapterOn,
  type DailyBook,
  dailyBookOf,
  dailyBookWith,
  dailyTest,
  dayOfChapter,
  daysShown,
  setOn,
  signInData,
  takenOn,
} from '../dailyPractice.ts';
import { dailyPracticeOf } from '../data/dailyPractice.ts';
import { dayAsked, dayOf, today } from '../days.ts';
import { isMastered, pointsIn } from '../mastery.ts';
import { questionsOf } from '../questions.ts';
import { type Study, studyOf, type Test } from '../study.ts';
import { beginTest, summary, takeAnswers, testSet } from '../timedTests.ts';

/**
 * Today and earlier days pass, so practice that was missed can still be made up.
 */
function refuseTomorrow(day: number) {
  if (day > today()) throw new Refusal('还没有到时间哦~');
}

/** A day as the calendar shows it: `status` 2 done, `question_status` 2 a day with a set. */
function calendarDay(book: DailyBook, day: number) {
  const questions = setOn(book, day);
  const test = takenOn(book, day);
  const hasSet = questions.length > 0;
  // With a set, a day is done only when a test was taken on it, and signing in is not looked at.
  // Without a set, signing in alone makes it done.
  return {
    date: dayOf(day),
    status: (hasSet ? test : book.signedIn.has(day)) ? 2 : 1,
    question_status: hasSet ? 2 : 1,
    done_count: test?.answers.size ?? 0,
    total_count: questions.length,
    test_id: test?.id ?? '',
    chapter_id: hasSet ? chapterOn(book, day) : '',
  };
}

/** The knowledge points of a test: all, and those that the student has mastered by now. */
function pointsFor(study: Study, test: Test) {
  const points = pointsIn(test);
  const passed = points.filter((point) => isMastered(study, test, point));
  return { totalCount: points.length, passCount: passed.length, failCount: points.length - passed.length };
}

/**
 * Seconds are not padded and there are no hours: 125 gives 2分5秒, and 3700 gives 61分40秒.
 */
const time = (seconds: number) => `${Math.floor(seconds / 60)}分${seconds % 60}秒`;

/** A set for each day, and signing in. */
export const dailyPractice: Answers = {
  '/app/EveryDay/EveryDay/getTodayIndex': (asked) => {
    const book = dailyBookOf(asked);
    const day = dayAsked(asked, 'date');
    const { question_status, status, test_id, chapter_id, total_count } = calendarDay(book, day);
    // The calendar's codes are 1 and 2, while this page wants 0 and 1, hence the subtraction:
    // `status` 2 becomes `has_done_test` 1.
    return {
      has_question: question_status - 1,
      has_done_test: status - 1,
      test_id,
      chapter_id,
      question_count: total_count,
      clock_in_user_count: dailyPracticeOf(book.subject).signedIn + (book.signedIn.has(day) ? 1 : 0),
      clock_in_data: signInData(asked, book),
    };
  },
  '/app/EveryDay/EveryDay/getCalendar': (asked) => {
    const book = dailyBookOf(asked);
    const days = daysShown(book, dayAsked(asked, 'start_date'), dayAsked(asked, 'end_date'));
    return { list: days.map((day) => calendarDay(book, day)), clock_in_data: signInData(asked, book) };
  },
  '/app/EveryDay/EveryDay/getRank': (asked) => {
    const book = dailyBookOf(asked);
    return questionsOf(book.subject).length > 0 ? ranking(signInData(asked, book)) : noRanking;
  },
  '/app/EveryDay/EveryDay/userClockIn': (asked) => {
    const day = dayAsked(asked, 'date');
    refuseTomorrow(day);
    const book = dailyBookOf(asked);
    // A day with a set is signed in by testSave instead, so this path can't be used to skip the
    // practice.
    if (setOn(book, day).length > 0) throw new Refusal('请完成当日练习后签到');
    // Adding a day that is already there changes nothing, so a repeated request also answers 1.
    book.signedIn.add(day);
    return 1;
  },

  '/app/EveryDay/EveryDay/getQuestionList': (asked) => {
    const book = dailyBookWith(asked, 'chapter_id');
    const day = dayAsked(asked, 'date');
    refuseTomorrow(day);
    const questions = setOn(book, day);
    const chapter = asked.number('chapter_id');
    // The chapter sent has to be the one of that day. testSave later works out the day from the
    // test's chapter, so a mismatch would sign in a different day.
    if (questions.length === 0 || chapter !== chapterOn(book, day)) throw new Refusal('当日暂无试题');
    return testSet(studyOf(asked), beginTest(book, chapter, questions));
  },
  '/app/EveryDay/EveryDay/reTest': (asked) => {
    const { chapter, questions } = dailyTest(asked, asked.number('test_id'));
    // The new test keeps the old chapter and questions, so saving it counts for the day of the
    // first test and not for the day of the retake.
    return testSet(studyOf(asked), beginTest(dailyBookWith(asked, 'test_id'), chapter, questions));
  },
  '/app/EveryDay/EveryDay/testSave': (asked) => {
    const test = dailyTest(asked, asked.number('chaptertestid'));
    takeAnswers(studyOf(asked), test, asked.list('save'));
    // The day comes from the test's chapter, so practice done late marks the day it belongs to. It
    // is added after the answers are taken, so a failure there leaves the day unsigned.
    dailyBookWith(asked, 'chaptertestid').signedIn.add(dayOfChapter(test.chapter));
    return { result: 1 };
  },
  '/app/EveryDay/EveryDay/viewTest': (asked) => {
    const test = dailyTest(asked, asked.number('test_id'));
    const study = studyOf(asked);
    // Later spreads win: where the set and the summary share a field, the summary's value is sent.
    return { ...testSet(study, test), ...summary(test), short_board_info: pointsFor(study, test) };
  },
  '/app/EveryDay/EveryDay/getShareData': (asked) => {
    const book = dailyBookOf(asked);
    const day = dayAsked(asked, 'date');
    const test = takenOn(book, day);
    if (!test) throw new Refusal('当日还没有练习记录');
    // The rate below is a whole percentage: a `test_value` of 2 with a `test_count` of 3 gives 67.
    const { usetime, test_value, test_count } = summary(test);
    return {
      date: dayOf(day),
      clock_in_data: signInData(asked, book),
      test_data: {
        done_count: test.answers.size,
        use_time: time(usetime),
        right_rate: Math.round((test_value / test_count) * 100),
      },
    };
  },
};
