/*
 * Sends taps through `isMeantForLastPage`, which compares each with the one before, so the order
 * of the lines matters.
 */
import type { GestureResponderEvent } from 'react-native';
import { navigate } from '../core/navigation';
import { dispatch } from '../core/store';
import { startAnew } from '../models/testStore';
import { isMeantForLastPage } from './doubleTap';
import './testPage';

const tap = (pageX: number, pageY: number) =>
  isMeantForLastPage({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);

test('of a double tap that has changed the page the second tap is dropped, no other one', () => {
  jest.useFakeTimers();
  startAnew();
  expect([tap(20, 30), tap(21, 30)]).toEqual([false, false]);
  dispatch(navigate('UserInfo'));
  expect([tap(22, 31), tap(22, 31)]).toEqual([true, false]);
  dispatch(navigate('Detail'));
  expect(tap(200, 31)).toBe(false);
  dispatch(navigate('UserInfo'));
  // The place is that of the last tap and the page is new; only the 500 ms, more than the 400
  // allowed, let this tap count.
  jest.advanceTimersByTime(500);
  expect(tap(200, 31)).toBe(false);
  jest.useRealTimers();
});
