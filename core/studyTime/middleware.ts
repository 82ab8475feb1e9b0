import type { Middleware } from 'redux';
import { currentAppState, onAppState } from '../../platform/appState';
import type { Reply } from '../requests/types';
import type { State } from '../store/types';
import { createStudyMonitor, type UsageTimeReport } from './monitor';

let report: (body: UsageTimeReport) => Promise<Reply> = async () => undefined;

/** Hands in the call that tells the school how long the student has studied. */
export function connectStudyTime(connections: { report: typeof report }) {
  report = connections.report;
}

/** Shows each change of route to the study-time monitor. */
export const createRouteMonitorMiddleware =
  (): Middleware =>
  ({ getState }) => {
    const monitor = createStudyMonitor(getState, (body) => report(body), currentAppState());
    onAppState(monitor.onAppState);
    return (next) => (action) => {
      const before: State = getState();
      const result = next(action);
      if ((action as { type: string }).type.startsWith('Navigation/')) {
        try {
          monitor.onNavigation(before.router, getState().router);
        } catch (error) {
          console.log('路由监听处理出错:', error);
        }
      }
      return result;
    };
  };
