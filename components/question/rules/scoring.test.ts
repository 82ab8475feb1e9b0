import { group } from './fixture';
import { flattenSet, groupQuestions } from './list';
import { accuracy, chapterTestAnswers, countRight, groupScore, testScoring } from './scoring';
import type { Question, QuestionGroup, QuestionItem } from './types';

const right = { test_ans: 'A', test_result: '1' };
const wrong = { test_ans: 'B', test_result: '2' };
const times = (count: number, fields: Partial<QuestionItem>) => Array.from({ length: count }, () => fields);

const scoreOfGroups = (questions: Question[]) => groupQuestions(questions).map(groupScore);

test.each([
  [5, 1, 1],
  [6, 0, 0],
  [7, -1, 0],
])('three right answers at 2 and %i wrong ones at -1: the group has %i, the test %i', (mistakes, ofGroup, ofTest) => {
  const questions = group({ type_score: '2', deduct: '1' }, ...times(3, right), ...times(mistakes, wrong), {});
  expect(scoreOfGroups(questions)).toEqual([ofGroup]);
  expect(testScoring(questions).tScore).toBe(ofTest);
});

test('a group below zero takes nothing from the others', () => {
  const [losing, winning] = [group({ type_score: 2, deduct: 1 }, ...times(3, wrong)), group({ type_score: 2 }, right)];
  const testset = [losing, winning].map((testlib): QuestionGroup => ({ ...testlib[0]?.group, testlib }));
  expect(testScoring(flattenSet(testset)).tScore).toBe(2);
});

test('points add up without binary noise, partial credit included', () => {
  const multiple = { test_type: '2', test_answer: 'ABC' };
  const questions = group(
    { type_score: 0.1, sw_single_option: 0.1 },
    { ...multiple, test_ans: 'ABC', test_result: '1' },
    { ...multiple, test_ans: 'AB', test_result: '2' },
    { ...multiple, test_ans: 'AD', test_result: '2' },
  );
  expect(testScoring(questions).tScore).toBe(0.3);
});

test('of the questions of which the student answers any one, only the first answered counts', () => {
  const own = { test_type: '7', test_ans: '答', test_result: '1' };
  const anyOne = group(
    { type_score: 10 },
    { ...own, alias_id: '16', test_ans: '' },
    { ...own, alias_id: '16', scoreTextValue: '8' },
    { ...own, alias_id: 16, scoreTextValue: '10' },
    { ...own, scoreTextValue: '3' },
  );
  expect(testScoring(anyOne).tScore).toBe(11);
});

test('answers are handed in in order; what nobody judged is wrong, without being written into the question', () => {
  const questions = group(
    { type_score: 2, deduct: 1 },
    { id: 1, qid: 11, ...right, test_collect: '1' },
    { id: 2, qid: 12 },
    { id: 3, qid: 13, test_type: '7', test_ans: '', answer_image_url: 'a.jpg', test_result: '0' },
  );
  const { tScore, testRecord } = testScoring(questions);
  expect(tScore).toBe(2);
  expect(testRecord).toEqual([
    { id: 1, ans: 'A', type: '1', result: '1', collect: '1', answer_image_url: null },
    { id: 3, ans: '', type: '7', result: '2', collect: undefined, answer_image_url: 'a.jpg' },
  ]);
  expect(chapterTestAnswers(questions)).toEqual([
    { qid: 11, id: 1, ans: 'A', type: '1', result: '1', answer_image_url: null },
    { qid: 13, id: 3, ans: '', type: '7', result: '2', answer_image_url: 'a.jpg' },
  ]);
  expect(questions[2]?.test_result).toBe('0');
  expect(countRight(questions)).toBe(1);
});

test('accuracy is whole, and 0 for a test without questions', () => {
  expect([accuracy(2, '3'), accuracy(3, 7), accuracy(0, 0), accuracy(0, undefined)]).toEqual([67, 43, 0, 0]);
});
