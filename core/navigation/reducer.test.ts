import { back, navigate, push, replace, reset, setParams } from './actions';
import { getActiveRoute, getActiveRouteName } from './activeRoute';
import { registerRoutes, routerReducer } from './reducer';
import type { NavigationAction, NavigationState } from './types';

declare module './types' {
  interface RouteParams {
    TestList: { id: number; from?: string };
    TestPage: undefined;
  }
}

registerRoutes(['TestList', 'TestPage']);

const start = routerReducer(undefined, { type: 'start' });
const after = (...actions: NavigationAction[]) => actions.reduce(routerReducer, start);
const names = (state: NavigationState) => state.routes.map((route) => route.routeName);

test('the client starts on the launch screen, which cannot be closed', () => {
  expect(getActiveRouteName(start)).toBe('HomeView');
  expect(routerReducer(start, back())).toBe(start);
  expect(getActiveRouteName(undefined)).toBeNull();
});

test('navigating to an open route returns to it with the new parameters over its old ones', () => {
  const state = after(
    navigate('TestList', { id: 1, from: 'a' }),
    navigate('TestPage'),
    navigate('TestList', { id: 2 }),
  );
  expect(names(state)).toEqual(['HomeView', 'TestList']);
  expect(getActiveRoute(state)?.params).toEqual({ id: 2, from: 'a' });
  expect(names(routerReducer(state, push('TestList', { id: 3 })))).toEqual(['HomeView', 'TestList', 'TestList']);
  expect(names(routerReducer(state, replace('TestPage')))).toEqual(['HomeView', 'TestPage']);
});

test('a tab is shown in the tabs that are open, and what lies above them closes', () => {
  const home = after(reset('HomeNavigator'));
  expect(getActiveRouteName(home)).toBe('XueIndex');
  const [tabs] = home.routes;
  const state = [navigate('TestPage'), navigate('TiKuIndex', { from: 'page' })].reduce(routerReducer, home);
  expect(names(state)).toEqual(['HomeNavigator']);
  expect(getActiveRoute(state)).toMatchObject({ routeName: 'TiKuIndex', params: { from: 'page' } });
  expect(state.routes[0]?.key).toBe(tabs?.key);
});

test('a key names the route to close or to change, also a tab; one that is gone changes nothing', () => {
  const state = after(navigate('TestList', { id: 1 }), navigate('TestPage'));
  const list = state.routes[1];
  expect(names(routerReducer(state, back(list?.key)))).toEqual(['HomeView']);
  expect(routerReducer(state, back('gone'))).toBe(state);
  const home = after(reset('HomeNavigator'));
  const key = getActiveRoute(home)?.key ?? '';
  const press = () => {};
  expect(getActiveRoute(routerReducer(home, setParams(key, { navigatePress: press })))?.params?.navigatePress).toBe(
    press,
  );
});

test('an unknown route changes nothing', () => {
  expect(routerReducer(start, { type: 'Navigation/NAVIGATE', payload: { routeName: 'Nowhere' } } as never)).toBe(start);
});
