import { type TabName, tabNames } from './tabs';
import type { NavigationAction, NavigationState, Route, RouteName } from './types';

let lastKey = 0;
/** Routes of the route table, handed in when the client starts; no other name is ever opened. */
const knownRoutes = new Set<string>(['HomeView', 'HomeNavigator', ...tabNames]);
export const registerRoutes = (names: Iterable<string>) => {
  for (const name of names) knownRoutes.add(name);
};

function createRoute(routeName: RouteName, params?: object): Route {
  lastKey += 1;
  const route: Route = { key: `${routeName}-${lastKey}`, routeName, params: params as Route['params'] };
  if (routeName !== 'HomeNavigator') return route;
  return { ...route, index: 0, routes: tabNames.map((name) => createRoute(name)) };
}

const withParams = (route: Route, params?: object): Route =>
  params ? { ...route, params: { ...route.params, ...params } } : route;

const stack = (routes: Route[]): NavigationState => ({ index: routes.length - 1, routes });

const start = stack([createRoute('HomeView')]);

function showTab(home: Route, tab: RouteName, params?: object): Route {
  const index = tabNames.indexOf(tab as TabName);
  return {
    ...home,
    index,
    routes: home.routes?.map((route, place) => (place === index ? withParams(route, params) : route)),
  };
}

function navigateTo(routes: Route[], name: RouteName, params?: object): Route[] {
  const isTab = (tabNames as readonly string[]).includes(name);
  const place = routes.findLastIndex((route) => route.routeName === (isTab ? 'HomeNavigator' : name));
  const kept = place < 0 ? routes : routes.slice(0, place);
  if (isTab) return [...kept, showTab(routes[place] ?? createRoute('HomeNavigator'), name, params)];
  const open = routes[place];
  return [...kept, open ? withParams(open, params) : createRoute(name, params)];
}

const setRouteParams = (routes: Route[], key: string, params: object): Route[] =>
  routes.map((route) => {
    if (route.key === key) return withParams(route, params);
    return route.routes ? { ...route, routes: setRouteParams(route.routes, key, params) } : route;
  });

function goBack(routes: Route[], key?: string): Route[] {
  const place = key === undefined ? routes.length - 1 : routes.findIndex((route) => route.key === key);
  return place > 0 ? routes.slice(0, place) : routes;
}

/** The next navigation state. Whatever names an unknown route or a closed one changes nothing. */
export function routerReducer(state: NavigationState = start, action: NavigationAction | { type: string }) {
  if (!action.type.startsWith('Navigation/')) return state;
  const { type, payload } = action as NavigationAction;
  if ('routeName' in payload && !knownRoutes.has(payload.routeName)) return state;
  const { routes } = state;
  switch (type) {
    case 'Navigation/NAVIGATE':
      return stack(navigateTo(routes, payload.routeName, payload.params));
    case 'Navigation/PUSH':
      return stack([...routes, createRoute(payload.routeName, payload.params)]);
    case 'Navigation/REPLACE':
      return stack([...routes.slice(0, -1), createRoute(payload.routeName, payload.params)]);
    case 'Navigation/RETURN':
      return stack(navigateTo(routes.slice(0, -1), payload.routeName, payload.params));
    case 'Navigation/RESET':
      return stack([createRoute(payload.routeName, payload.params)]);
    case 'Navigation/BACK': {
      const kept = goBack(routes, payload.key);
      return kept === routes ? state : stack(kept);
    }
    case 'Navigation/SET_PARAMS':
      return { ...state, routes: setRouteParams(routes, payload.key, payload.params) };
  }
}
