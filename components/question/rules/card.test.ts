import { cellState, ruleText } from './card';
import { question } from './fixture';
import type { GroupSettings } from './types';

test('a cell tells whether there is an answer, or how it was', () => {
  const states = [
    {},
    { test_ans: '' },
    { test_ans: 'A', test_result: '1' },
    { test_ans: '答', test_result: '0' },
    { answer_image_url: 'a.png' },
  ].map((fields) => [false, true].map((marked) => cellState(question(fields), 5, marked)));
  expect(states).toEqual([
    ['open', 'open'],
    ['open', 'open'],
    ['answered', 'right'],
    ['answered', 'wrong'],
    ['answered', 'wrong'],
  ]);
  expect(cellState(question({ test_ans: 'A', test_result: '1' }), 0, true)).toBe('current');
});

test.each<[GroupSettings, RegExp]>([
  [{ testtype: '1', deduct: '0.5', buckle: '0.5' }, /^选对得分，选错倒扣0\.5分，/],
  [{ testtype: '3', deduct: '' }, /^选择正确得分/],
  [{ testtype: '2', multy_option: 1, sw_single_option: 1 }, /至少选对两个选项/],
  [{ testtype: '4', single_option: 1 }, /^1-4个正确答案/],
  [{ testtype: '2', sw_single_option: 1 }, /^若干个正确答案，全部选对/],
  [{ testtype: '2' }, /^全部选对得分/],
  [{ testtype: '7', alias_id: '16' }, /^任选一小题/],
  [{ testtype: '7', alias_id: '9' }, /^填写答案后/],
])('the rule of %j', (settings, text) => {
  expect(ruleText(settings)).toMatch(text);
});
