/*
 * Measures practice over two spans: since study.periodStart, and over everything recorded.
 * Entering the chapter list sets periodStart, and the period report compares the time in each
 * question's tries with it. The full report ignores periodStart and works from the mastery of
 * points, the finished tests and the collected times, to which the usage route adds.
 */
import type { Answers, Asked } from '../asked.ts';
import { addTime, totalTime } from '../days.ts';
import { lastWasWrong, mastery, percent } from '../mastery.ts';
import { chaptersOf, questionsOf } from '../questions.ts';
import { studyOf } from '../study.ts';
import { summary } from '../timedTests.ts';
import { dayText } from '../times.ts';

const userInfo = ({ account: { user } }: Asked) => ({
  avater: user.image_icon,
  nick_name: user.user_nicename,
  time: dayText(Date.now()),
});

/** How chapter practice goes: since the chapter list was entered, and in all. */
export const reports: Answers = {
  '/app/Intelligent/ChapterReport/saveStartTime': (asked) => {
    // The sent time is read but not used: the period starts by the server's own clock.
    asked.text('start_time');
    studyOf(asked).periodStart = Date.now();
    return 1;
  },
  '/app/Intelligent/ChapterReport/getPeriodReport': (asked) => {
    const study = studyOf(asked);
    // A question that was never tried counts as time 0, which lies before any real start.
    const recent = questionsOf(asked.number('subject_id')).filter(
      ({ id }) => (study.tries.get(id)?.time ?? 0) >= study.periodStart,
    );
    // These are counts of wrong tries, not questions: [1, 2, 4] gives a total of 3, one twice and
    // one above twice.
    const wrong = recent.filter(lastWasWrong(study)).map(({ id }) => study.tries.get(id)?.wrong ?? 0);
    return {
      user_info: userInfo(asked),
      learn_data: {
        learn_time_second: Math.max(0, Math.round((Date.now() - study.periodStart) / 1000)),
        new_knowledge_count: new Set(recent.flatMap(({ points }) => points)).size,
        new_total_count: recent.length,
        new_right_rate: percent(recent.length - wrong.length, recent.length),
      },
      error_data: {
        total: wrong.length,
        twice: wrong.filter((times) => times === 2).length,
        above_twice: wrong.filter((times) => times > 2).length,
      },
    };
  },
  '/app/Intelligent/ChapterReport/getReport': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    const points = (chaptersOf[subject] ?? []).flatMap((chapter) => chapter.points);
    // The weak points are part of the studied ones, so mastered is studied less weak: of 10 points
    // with 6 studied and 2 weak, 4 are mastered and 4 not done.
    const { studied, weak } = mastery(study, points);
    // A test belongs to the subject of its first question; tests without an end or without
    // questions are left out.
    const rates = study.tests
      .filter((test) => test.end && test.questions[0]?.chapter.subject === subject)
      .map(summary)
      .map(({ test_value, test_count }) => percent(test_value, test_count));
    // In the bands a rate of 20 falls into 20~40%, and 100 is lowered to 99 so that it lands in
    // 80~100%.
    return {
      user_info: userInfo(asked),
      total_time_second: totalTime(study.times),
      knowledge_data: {
        toatal_knowledge_count: points.length,
        does_count: studied.length,
        not_master_count: weak.length,
        not_does_count: points.length - studied.length,
        not_master_rate: percent(weak.length, points.length),
        master_rate: percent(studied.length - weak.length, points.length),
        not_does_rate: percent(points.length - studied.length, points.length),
      },
      test_data: {
        total: rates.length,
        above_60: rates.filter((rate) => rate >= 60).length,
        detail: [0, 20, 40, 60, 80].map((from) => ({
          key: `${from}~${from + 20}%`,
          count: rates.filter((rate) => Math.min(rate, 99) >= from && Math.min(rate, 99) < from + 20).length,
        })),
      },
    };
  },
  '/app/Intelligent/IntelligentAtlas/ReportUsageTime': (asked) => {
    addTime(studyOf(asked).times, asked.number('stay_time'));
    return 1;
  },
};
