import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useBars } from './useBars';

jest.mock('../platform/screenReader', () => jest.requireActual('../platform/screenReader'));

test.each([
  ['go by themselves', false],
  ['stay for who finds them with a screen reader', true],
])('the controls of a video %s', async (_, isRead) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(isRead);
  jest.useFakeTimers();
  const { result } = await renderHook(() => useBars(false));
  expect(result.current.hasBars).toBe(true);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(result.current.hasBars).toBe(isRead);
  // A stop that is as large as the video would do nothing.
  expect(!result.current.toggleBars).toBe(isRead);
});
