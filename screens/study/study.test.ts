import { pictureFor } from '../../components/report/GradePicture';
import type { WeakPoint } from '../../services/lessonTests';
import type { TestSummary } from '../../services/questions';
import { seasonRespects } from './report/figures';
import { countsOf, masteredPart } from './results/PointResults';
import { inOrder } from './timetables/folds';
import { findPoint, firstCount, isMastered } from './weakPoints/weakPoints';

test('a stage report counts what is missing as 0, and a point without questions as not mastered', () => {
  const result = { id: 1, test_count: 10, right_count: '6', errorcount: 3 } as TestSummary;
  expect(countsOf(result)).toEqual({ all: 10, right: 6, wrong: 3, open: 1 });
  expect(countsOf({ id: 1 })).toEqual({ all: 0, right: 0, wrong: 0, open: 0 });
  const point = { knowledge_id: 1, knowledge_name: '存货' };
  expect(
    [{ right_count: '4', total_count: 4 }, { right_count: 3, total_count: 4 }, {}].map((counts) =>
      masteredPart({ ...point, ...counts }),
    ),
  ).toEqual([100, 75, 0]);
});

test.each([
  [0.8, { scoreGradeList: [0.6, 0.8], analysisImg: ['a', 'b', 'c'] }, 'b'],
  [0.5, { scoreGradeList: [0.6, 0.8], analysisImg: ['a', 'b'] }, undefined],
  [0.9, { scoreGradeList: [], analysisImg: ['a'] }, undefined],
  [0.9, { scoreGradeList: [0.6], analysisImg: [] }, undefined],
])('the advice for %d is %j', (share, grades, picture) => {
  expect(pictureFor(share, grades)).toBe(picture);
});

test('a weak point is found by the id of its source, and begins with as many questions as the last test', () => {
  const points = [
    { id: 1, knowledge_id: 2, is_pass: '0' },
    { id: 2, knowledge_id: 3, is_pass: '1' },
  ] as WeakPoint[];
  expect(findPoint({ sourcePage: 'live', lessonId: 5, lessonName: '' }, '2', points)).toBe(points[0]);
  expect(findPoint({ sourcePage: 'FillWeaknessDailyPractice' }, '2', points)).toBe(points[1]);
  expect(points.map(isMastered)).toEqual([false, true]);
  expect([firstCount(20, undefined), firstCount(6, undefined), firstCount(20, 15), firstCount(12, 15)]).toEqual([
    10, 6, 15, 12,
  ]);
});

test.each([
  [{ learned_knowledge_count: 'null', test_average_score: 61 }, '测试平均分', 61],
  [{ test_average_score: 61 }, '已学知识点', 0],
])('the radar of %j begins with %s', (figures, name, value) => {
  const respects = seasonRespects({ ...figures, total_listen_time: 90 });
  expect(respects[0]?.name).toBe(name);
  expect(respects.map((each) => each.value)).toEqual([value, 0, 1.5, 0, 0]);
});

test("the current major's timetables come first, the last of them foremost", () => {
  const folds = [
    { major_id: '3', name: 'A' },
    { major_id: 2, name: 'C' },
    { major_id: 3, name: 'B' },
  ];
  expect(inOrder(folds, 3).map(({ name }) => name)).toEqual(['B', 'A', 'C']);
});
