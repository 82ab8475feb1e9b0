import { act, render, screen } from '@testing-library/react-native';
import { Label } from './Label';
import { timeParts, useCountdown } from './useCountdown';

const onEnd = jest.fn();
const Clock = ({ end }: { end: number }) => <Label>{timeParts(useCountdown(end, onEnd)).seconds}</Label>;

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  onEnd.mockClear();
});
afterEach(() => jest.useRealTimers());

test('it follows the clock, also over a pause, and tells its end once for each moment', async () => {
  const { rerender } = await render(<Clock end={5000} />);
  screen.getByText('5');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('4');
  jest.setSystemTime(9000);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('0');
  await rerender(<Clock end={5000} />);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await rerender(<Clock end={11_000} />);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('days and hours', () => {
  expect(timeParts(90_061_000)).toEqual({ days: 1, hours: 1, minutes: 1, seconds: 1 });
});
