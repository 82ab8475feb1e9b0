import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { getActiveRoute, RouteContext, registerRoutes } from '../core/navigation';
import { appStore, getState } from '../core/store';

registerRoutes(['UserInfo', 'Detail']);

/** Draws a test's views on the page that is in front then, so that another page can cover them. */
export function TestPage({ children }: { children: ReactNode }) {
  const [route] = useState(() => getActiveRoute(getState().router));
  return (
    <Provider store={appStore.getStore()}>
      <RouteContext value={route ?? { key: '', routeName: 'HomeView' }}>{children}</RouteContext>
    </Provider>
  );
}
