import type { Answers } from '../asked.ts';
import { pointsIn } from '../mastery.ts';
import { chaptersOf } from '../questions.ts';
import { studyOf, type Test } from '../study.ts';
import { paperSet, testAsked } from '../timedTests.ts';
import { paperOf } from '../wholePapers.ts';
import { beginPaper, handInPaper } from './papers.ts';

/** The report on this one has neither knowledge points nor an average. */
const plainPaper = paperOf(31, 75);

/** The points of the chapters that a test goes through; it may ask nothing about some. */
function pointsOfReport({ questions, answers }: Test) {
  const asked = pointsIn({ questions });
  const chapters = Object.values(chaptersOf)
    .flat()
    .filter(({ points }) => points.some((point) => asked.includes(point)));
  return chapters
    .flatMap(({ points }) => points)
    .map((point) => {
      const own = questions.filter(({ points }) => points.includes(point));
      return {
        knowledge_id: point.id,
        knowledge_name: point.name,
        right_count: own.filter(({ id }) => answers.get(id)?.result === '1').length,
        total_count: own.length,
      };
    });
}

/** The tests of a course stage that are marked by the share of right answers. */
export const stageTests: Answers = {
  '/app/StageTest/examPaper': beginPaper,
  '/app/StageTest/examSave': (asked) => handInPaper(asked),
  '/app/StageTest/viewExam': (asked) => {
    const test = testAsked(asked, 'examtest_id');
    const set = paperSet(studyOf(asked), test);
    const right_rate = (set.examinfo.right_count / test.questions.length).toFixed(4);
    if (test.paper === plainPaper) return { ...set, examinfo: { ...set.examinfo, right_rate } };
    return {
      ...set,
      examinfo: { ...set.examinfo, right_rate, average_rate: '0.6400' },
      knowledge: pointsOfReport(test),
    };
  },
};
