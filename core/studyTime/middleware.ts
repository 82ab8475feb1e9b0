import type { Middleware } from 'redux';

export const createRouteMonitorMiddleware = (): Middleware => () => (next) => (action) => next(action);
