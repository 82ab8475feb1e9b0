import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { appStore, dispatch, getState } from '../store';
import { back, push } from './actions';
import { registerRoutes } from './reducer';
import { RouteContext, useBackButton } from './useRoute';

/** The phone asks the newest listener first, until one takes the press. */
const listeners: (() => boolean)[] = [];
jest.mock('../../platform/backButton', () => ({
  onBackButton(listener: () => boolean) {
    listeners.unshift(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  },
}));
const press = () => listeners.some((listener) => listener());

registerRoutes(['OrderForms', 'OrderDetails']);

test('only the screen in front takes the back button, whichever listened last', async () => {
  await act(async () => {
    dispatch(push('OrderForms'));
    dispatch(push('OrderDetails'));
  });
  const handlers = { HomeView: jest.fn(), OrderForms: jest.fn(), OrderDetails: jest.fn(() => false) };
  const Screen = ({ name }: { name: keyof typeof handlers }) => {
    useBackButton(handlers[name]);
    return null;
  };
  const { routes } = getState().router;
  // The covered screen is drawn last, as one that has loaded slowly.
  await render(
    <Provider store={appStore.getStore()}>
      {[...routes].reverse().map((route) => (
        <RouteContext key={route.key} value={route}>
          <Screen name={route.routeName as keyof typeof handlers} />
        </RouteContext>
      ))}
    </Provider>,
  );
  expect(press()).toBe(false);
  await act(async () => dispatch(back()));
  expect(press()).toBe(true);
  expect(
    [handlers.OrderDetails, handlers.OrderForms, handlers.HomeView].map((handler) => handler.mock.calls.length),
  ).toEqual([1, 1, 0]);
});
