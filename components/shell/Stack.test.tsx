import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigate, registerRoutes } from '../../core/navigation';
import { appStore, dispatch, getState, useSelector } from '../../core/store';
import { Label } from '../Label';
import { Stack } from './Stack';

const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const openRoutes = () => getState().router.routes.map(({ routeName }) => routeName);

const Client = () => (
  <Stack
    canSwipeBack={({ routeName }) => routeName !== 'Selectitem'}
    draw={({ routeName }) => <Label>{routeName}</Label>}
    routes={useSelector((state) => state.router.routes)}
  />
);

test("an iPhone's swipe back closes its screen once, where the route allows it", async () => {
  registerRoutes(['UserLogin', 'Selectitem']);
  await render(
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
        <Client />
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => void dispatch(navigate('UserLogin')));
  await act(async () => void dispatch(navigate('Selectitem')));
  const screenOf = (name: string) => {
    let view = screen.getByText(name).parent;
    while (view && !('gestureEnabled' in view.props)) view = view.parent;
    return view;
  };
  expect(['HomeView', 'UserLogin', 'Selectitem'].map((name) => screenOf(name)?.props.gestureEnabled)).toEqual([
    false,
    true,
    false,
  ]);

  const swiped = screen.getByText('Selectitem');
  await fireEvent(swiped, 'dismissed');
  expect(openRoutes()).toEqual(['HomeView', 'UserLogin']);
  await fireEvent(screen.getByText('UserLogin'), 'dismissed');
  expect(openRoutes()).toEqual(['HomeView']);
});
