/**
 * The parameters of every route, by route name. Each feature's `routes.ts` adds its own
 * (`declare module`); a route that takes none is `undefined`.
 */
export interface RouteParams {
  HomeView: undefined;
  HomeNavigator: undefined;
}

export type RouteName = keyof RouteParams;

/** Analytics titles that travel with a route, see `routerNavigate`. */
export interface PageTitle {
  $title: string;
  $screen_name: string;
}

export interface Route {
  key: string;
  routeName: RouteName;
  /** May hold functions, so navigation state is never written as text. */
  params?: Record<string, unknown>;
  /** Only in `HomeNavigator`: its tabs. */
  index?: number;
  routes?: Route[];
}

export interface NavigationState {
  index: number;
  routes: Route[];
}

type Params = object | undefined;

export type NavigationAction =
  | { type: 'Navigation/NAVIGATE'; payload: { routeName: RouteName; params?: Params } }
  | { type: 'Navigation/PUSH'; payload: { routeName: RouteName; params?: Params } }
  | { type: 'Navigation/REPLACE'; payload: { routeName: RouteName; params?: Params } }
  | { type: 'Navigation/RETURN'; payload: { routeName: RouteName; params?: Params } }
  | { type: 'Navigation/RESET'; payload: { routeName: RouteName; params?: Params } }
  | { type: 'Navigation/BACK'; payload: { key?: string } }
  | { type: 'Navigation/SET_PARAMS'; payload: { key: string; params: object } };

/** A route's parameters as arguments: optional where every one of them may be left out. */
export type ParamsArgument<N extends RouteName> = RouteParams[N] extends undefined
  ? [params?: undefined]
  : Partial<RouteParams[N]> extends RouteParams[N]
    ? [params?: RouteParams[N]]
    : [params: RouteParams[N]];
