/*
 * Presses the back button of `Detailheader` in a real store, first with a `back` of the caller's
 * and then without one, and compares the active route each time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getActiveRouteName, navigate, registerRoutes } from '../core/navigation';
import { dispatch, getState } from '../core/store';
import { Detailheader } from './headers';

/**
 * Given up front, since the provider draws its children only once it knows the insets, and no
 * native side measures them here.
 */
const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
const header = (backFunc: { back?: () => void }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <Detailheader backFunc={backFunc} />
  </SafeAreaProvider>
);

test('a detail page is left, unless whoever opened it decides what going back does', async () => {
  registerRoutes(['UserLogin']);
  const backFunc = { back: jest.fn() };
  const { rerender } = await render(header(backFunc));
  const start = getActiveRouteName(getState().router);
  dispatch(navigate('UserLogin'));

  await fireEvent.press(screen.getByLabelText('返回'));
  // Called without arguments: the press event isn't passed on.
  expect(backFunc.back).toHaveBeenCalledWith();
  expect(getActiveRouteName(getState().router)).toBe('UserLogin');

  await rerender(header({}));
  await fireEvent.press(screen.getByLabelText('返回'));
  expect(getActiveRouteName(getState().router)).toBe(start);
});
