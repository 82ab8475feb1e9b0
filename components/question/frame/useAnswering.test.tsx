/*
 * Checks that a written answer reaches `save` once another page covers the screen, without waiting
 * for the screen to close.
 */
import { act, renderHook } from '@testing-library/react-native';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { TestPage } from '../../testPage';
import { flattenSet } from '../rules';
import { item } from '../rules/fixture';
import { useAnswering } from './useAnswering';

test('a written answer is saved before another student can sign in above it', async () => {
  startAnew();
  dispatch(navigate('UserInfo'));
  const save = jest.fn();
  const way = { setupType: 1, nextDelay: 100, kindFrom: 'question' } as const;
  const { result } = await renderHook(() => useAnswering(way, { save }), { wrapper: TestPage });
  const set = { testset: [{ testtype: '7', testlib: [item({ test_type: '7' })] }] };
  result.current.start({ set, questions: flattenSet(set.testset) });
  // A changed `test_ans` only marks the question as unsaved, so writing alone doesn't call `save`.
  result.current.change(0, { test_ans: '借：库存商品' });
  expect(save).not.toHaveBeenCalled();
  // The test doesn't unmount the hook: the save comes from losing the front, not from `stop`.
  await act(async () => dispatch(navigate('Detail')));
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ test_ans: '借：库存商品' }), 'leaving');
});
