export { back, navigate, push, replace, reset, returnTo, setParams } from './actions';
export { getActiveRoute, getActiveRouteName } from './activeRoute';
export { registerRoutes } from './reducer';
export { type TabName, tabNames } from './tabs';
export type { NavigationState, PageTitle, Route, RouteName, RouteParams } from './types';
export { RouteContext, useBackButton, useFront, useFrontCheck, useParams, useRoute, useVisit } from './useRoute';
