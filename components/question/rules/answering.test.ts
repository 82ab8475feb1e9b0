import { choose, isAnswered, judgeOwn, partialCredit, scoreOwn, toggleLetter } from './answering';
import { question } from './fixture';
import type { GroupSettings } from './types';

test('letters are stored in order, whatever the order of the taps, and must be exactly the right ones', () => {
  const asked = question({ test_type: '2', test_answer: 'AC' });
  const taps = (letters: string) => [...letters].reduce(toggleLetter, '');

  expect(choose(asked, taps('CA'))).toEqual({ test_ans: 'AC', test_result: '1' });
  expect(choose(asked, taps('CAD'))).toEqual({ test_ans: 'ACD', test_result: '2' });
  expect(choose(asked, taps('CADD'))).toEqual({ test_ans: 'AC', test_result: '1' });
  expect(choose(asked, 'CA')).toEqual({ test_ans: 'AC', test_result: '1' });
});

test('a subjective answer is judged only once there is one, in words or photos', () => {
  const empty = question({ test_type: '7', test_ans: '', answer_image_url: null });
  expect(isAnswered(empty)).toBe(false);
  expect(judgeOwn(empty, true)).toBeNull();
  expect(judgeOwn({ ...empty, test_ans: '答' }, true)).toEqual({ test_result: '1' });
  expect(judgeOwn({ ...empty, answer_image_url: 'a.jpg' }, false)).toEqual({ test_result: '2' });
});

test('own points are digits and never above the full ones', () => {
  const asked = question({ test_type: '7' }, { type_score: 10 });
  expect(scoreOwn(asked, '8')).toEqual({ test_result: '1', scoreTextValue: '8' });
  expect(scoreOwn(asked, '15')).toEqual({ test_result: '1', scoreTextValue: '10' });
  expect(scoreOwn(asked, '')).toEqual({ test_result: '2', scoreTextValue: '' });
  expect(scoreOwn(asked, '7分')).toBeNull();
});

test.each<[string, GroupSettings, string, string, number]>([
  ['several right letters', { multy_option: 1 }, 'ABC', 'AB', 2],
  ['one right letter where it takes two', { multy_option: 1 }, 'ABC', 'A', 0],
  ['a wrong letter', { multy_option: 1 }, 'ABC', 'ABD', 0],
  ['one of two right letters', { single_option: '0.5' }, 'AB', 'A', 1],
  ['three of four', { single_option: '0.5' }, 'ABCD', 'ABC', 1.5],
  ['no binary noise', { sw_single_option: 0.1 }, 'ABCD', 'ABC', 0.3],
  ['the last of several settings', { multy_option: 1, sw_single_option: '0.5' }, 'ABC', 'A', 0.5],
  ['no setting', { multy_option: '', single_option: null }, 'ABC', 'AB', 0],
])('partial credit: %s', (_, settings, test_answer, test_ans, credit) => {
  expect(partialCredit(question({ test_type: '2', test_answer, test_ans }, settings))).toBe(credit);
});
