/*
 * Checks `isStray` with taps whose time stamps are set by hand, apart from the clock. The function
 * remembers its last tap from one test to the next, so the stamps have to rise through them: a
 * smaller one would count as soon after.
 */
import type { GestureResponderEvent } from 'react-native';
import { isStray } from './strayTap';

const tap = (timeStamp: number, pageX = 350) =>
  ({ timeStamp, nativeEvent: { pageX, pageY: 70 } }) as unknown as GestureResponderEvent;

test('the second tap of a double tap counts by when the finger was there, however late it is told', () => {
  jest.useFakeTimers();
  expect(isStray(tap(5000), 'close')).toBe(false);
  jest.advanceTimersByTime(2000);
  expect(isStray(tap(5150), 'banner')).toBe(true);
  expect(isStray(tap(5160, 100), 'elsewhere')).toBe(false);
  expect(isStray(tap(6000, 100), 'banner')).toBe(false);
});

test('a double tap counts twice on one button, but not where that leads out of the client', () => {
  // The third tap comes 750 ms after the second, past the 300 ms of `soon`.
  const taps = (area: string, leadsOut: boolean, from: number) =>
    [0, 150, 900].map((after) => isStray(tap(from + after), area, { leadsOut }));
  expect(taps('more', false, 10_000)).toEqual([false, false, false]);
  expect(taps('share', true, 20_000)).toEqual([false, true, false]);
});
