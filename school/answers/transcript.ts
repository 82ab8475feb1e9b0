/*
 * Builds a report card from the finished synchronised and mock tests of one subject, and lets the
 * student delete a test. Each test becomes one record holding either a right rate or an exam
 * score; totals, the two curves and the detail list are all drawn from these records.
 */
import type { Answers } from '../asked.ts';
import { percent } from '../mastery.ts';
import { ownStudy, studyOf } from '../study.ts';
import { forgetTest, summary, syncChapter } from '../timedTests.ts';
import { mockPaper } from '../wholePapers.ts';

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The report card of the synchronised and the mock tests. */
export const transcript: Answers = {
  '/app/SyncTest/getReportCardWithExam': (asked) => {
    const subject = asked.number('subject_id');
    // A test belongs to the subject of its first question, so one without questions is left out.
    const tests = studyOf(asked).tests.filter(
      ({ end, chapter, paper, questions }) =>
        end && (chapter === syncChapter || paper === mockPaper) && questions[0]?.chapter.subject === subject,
    );
    const records = tests.map((test) => {
      const { id, starttime, usetime, test_value, test_count } = summary(test);
      const isMock = test.paper === mockPaper;
      // One of right_rate and exam_value is null by the kind of test, and the curves below use
      // that to tell them apart. A mock test without a score counts as 0 and so stays in its
      // curve.
      return {
        id,
        starttime,
        usetime,
        right_rate: isMock ? null : percent(test_value, test_count),
        exam_value: isMock ? (test.score ?? 0) : null,
        done_question_count: test.answers.size,
      };
    });
    // The time is rounded after summing: three tests of 20 give 1, where rounding each would give
    // 0. Nulls drop out of the curves but zeros stay. reverse changes records in place, so it must
    // remain after the curves, which take the last ten in the original order.
    return {
      whole_stat: {
        total_count: records.length,
        done_question_count: sum(records.map((record) => record.done_question_count)),
        total_time: Math.round(sum(records.map(({ usetime }) => usetime)) / 60),
      },
      right_rate: records.flatMap(({ right_rate }) => right_rate ?? []).slice(-10),
      exam_score: records.flatMap(({ exam_value }) => exam_value ?? []).slice(-10),
      detail_stat_with_exam: records.reverse().slice(0, 20),
    };
  },
  '/app/SyncTest/deleteSyncTestRecord': forgetTest('test_id', ownStudy),
};
