import type { NavigationAction, ParamsArgument, RouteName, RouteParams } from './types';

/**
 * Opens a route. One that is already open is returned to: what lies above it closes and the new
 * parameters are laid over its old ones.
 */
export const navigate = <N extends RouteName>(routeName: N, ...[params]: ParamsArgument<N>): NavigationAction => ({
  type: 'Navigation/NAVIGATE',
  payload: { routeName, params },
});

/** Opens a route anew, also where it is already open. */
export const push = <N extends RouteName>(routeName: N, ...[params]: ParamsArgument<N>): NavigationAction => ({
  type: 'Navigation/PUSH',
  payload: { routeName, params },
});

/** Puts a route in the place of the one in front. */
export const replace = <N extends RouteName>(routeName: N, ...[params]: ParamsArgument<N>): NavigationAction => ({
  type: 'Navigation/REPLACE',
  payload: { routeName, params },
});

/**
 * Goes back to a route that is still open below the one in front, as `navigate` does; where there is none, it takes the
 * place of the one in front.
 */
export const returnTo = <N extends RouteName>(routeName: N, ...[params]: ParamsArgument<N>): NavigationAction => ({
  type: 'Navigation/RETURN',
  payload: { routeName, params },
});

/** Closes everything and leaves this one route. */
export const reset = <N extends RouteName>(routeName: N, ...[params]: ParamsArgument<N>): NavigationAction => ({
  type: 'Navigation/RESET',
  payload: { routeName, params },
});

/** Closes the route with that key and all above it, or the one in front. */
export const back = (key?: string): NavigationAction => ({ type: 'Navigation/BACK', payload: { key } });

export const setParams = <N extends RouteName>(key: string, params: Partial<RouteParams[N]>): NavigationAction => ({
  type: 'Navigation/SET_PARAMS',
  payload: { key, params },
});
