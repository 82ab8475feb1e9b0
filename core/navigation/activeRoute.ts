import type { NavigationState, Route } from './types';

/** The route in front; of `HomeNavigator`, the tab that is shown. */
export function getActiveRoute(state?: { index?: number; routes?: Route[] }): Route | undefined {
  const route = state?.routes?.[state.index ?? 0];
  return route?.routes ? getActiveRoute(route) : route;
}

export const getActiveRouteName = (state?: NavigationState) => getActiveRoute(state)?.routeName ?? null;
