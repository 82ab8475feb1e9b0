import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { PlayerParams } from './fullPage/params';
import type { NewPlayerParams, VideoPlayerParams } from './lesson/params';
import type { WebviewParams } from './rooms/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    NewPlayer: NewPlayerParams;
    webview: WebviewParams;
    LiveWebview: WebviewParams;
    VideoPlayer: VideoPlayerParams;
    Player: PlayerParams;
    SpecialCourseList: LaterParams | undefined;
    SpecialCourseDetails: LaterParams | undefined;
    PublicDetails: LaterParams | undefined;
    PublicReservation: LaterParams | undefined;
  }
}

export const lessonsRoutes = {
  NewPlayer: {
    load: async () => (await import('./lesson/NewPlayer')).NewPlayer,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  webview: {},
  LiveWebview: {},
  VideoPlayer: {
    load: async () => (await import('./lesson/VideoPlayer')).VideoPlayer,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  Player: {},
  SpecialCourseList: {},
  SpecialCourseDetails: {},
  PublicDetails: {},
  PublicReservation: {},
} satisfies RouteTable;
