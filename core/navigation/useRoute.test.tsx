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

registerRoutes(['OrderForms', 'MyCourse']);

function Screen({ onBack }: { onBack: () => boolean | void }) {
  useBackButton(onBack);
  return null;
}

test('only the screen in front takes the back button, whichever listened last', async () => {
  await act(async () => {
    dispatch(push('OrderForms'));
    dispatch(push('MyCourse'));
  });
  const [launch, list, details] = [jest.fn(), jest.fn(), jest.fn(() => false)];
  const handlers = [launch, list, details];
  const screens = getState().router.routes.map((route, place) => (
    <RouteContext key={route.key} value={route}>
      <Screen onBack={handlers[place] ?? launch} />
    </RouteContext>
  ));
  // The covered screens listen last, as those do that have loaded slowly.
  await render(<Provider store={appStore.getStore()}>{screens.reverse()}</Provider>);
  expect(press()).toBe(false);
  await act(async () => dispatch(back()));
  expect(press()).toBe(true);
  expect(handlers.map((handler) => handler.mock.calls.length)).toEqual([0, 1, 1]);
});
