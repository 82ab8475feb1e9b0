/*
 * Runs a group with no seconds left on fake timers, past the delay that follows its end, and
 * counts the calls of `onEnd`.
 */
import { act, render } from '@testing-library/react-native';
import { GroupGoods } from './GroupGoods';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a group whose time is up asks for news once, though the school still shows it', async () => {
  const onEnd = jest.fn();
  // Each call makes a new record with the same `group_id`, as a reload would.
  const strip = () => (
    <GroupGoods
      groupon={{ target: 3, difference: 1, difference_time: 0, group_id: 1, infos: [] }}
      onEnd={onEnd}
      onOpenShareModal={jest.fn()}
    />
  );
  const { rerender } = await render(strip());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await rerender(strip());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});
