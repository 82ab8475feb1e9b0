export { back, navigate, push, replace, reset, setParams } from './actions';
export { getActiveRoute, getActiveRouteName } from './activeRoute';
export { type TabName, tabNames } from './tabs';
export type { NavigationState, PageTitle, Route, RouteName, RouteParams } from './types';
export { useBackButton, useFront, useParams, useRoute } from './useRoute';
