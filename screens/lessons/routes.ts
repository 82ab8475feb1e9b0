import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { PlayerParams } from './fullPage/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    NewPlayer: LaterParams | undefined;
    webview: LaterParams | undefined;
    LiveWebview: LaterParams | undefined;
    VideoPlayer: LaterParams | undefined;
    Player: PlayerParams;
    SpecialCourseList: LaterParams | undefined;
    SpecialCourseDetails: LaterParams | undefined;
    PublicDetails: LaterParams | undefined;
    PublicReservation: LaterParams | undefined;
  }
}

export const lessonsRoutes = {
  NewPlayer: {},
  webview: {},
  LiveWebview: {},
  VideoPlayer: { swipeBack: false },
  Player: {
    load: async () => (await import('./fullPage/Player')).Player,
    header: 'own',
    foot: 'own',
    background: '#F8F8F8',
  },
  SpecialCourseList: {},
  SpecialCourseDetails: {},
  PublicDetails: {},
  PublicReservation: {},
} satisfies RouteTable;
