import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { getActiveRoute, RouteContext, registerRoutes } from '../core/navigation';
import { appStore, getState } from '../core/store';

registerRoutes(['UserInfo', 'Detail']);

/** Draws a test's views on the page that is in front then, so that another page can cover them. */
export function TestPage({ children }: { children: ReactNode }) {
  const [first] = useState(() => getActiveRoute(getState().router) ?? { key: '', routeName: 'HomeView' as const });
  // A page that is returned to may get other parameters.
  const route = useSyncExternalStore(
    appStore.getStore().subscribe,
    () => getState().router.routes.find(({ key }) => key === first.key) ?? first,
  );
  return (
    <Provider store={appStore.getStore()}>
      <RouteContext value={route}>{children}</RouteContext>
    </Provider>
  );
}

let time = 1_000_000;
/** No two taps of a test are a double tap. */
export const tapSlowly = () =>
  jest.spyOn(performance, 'now').mockImplementation(() => {
    time += 1000;
    return time;
  });
