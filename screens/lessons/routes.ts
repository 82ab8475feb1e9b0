import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { NewPlayerParams, VideoPlayerParams } from './lesson/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    NewPlayer: NewPlayerParams;
    webview: LaterParams | undefined;
    LiveWebview: LaterParams | undefined;
    VideoPlayer: VideoPlayerParams;
    Player: LaterParams | undefined;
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
  Player: {},
  SpecialCourseList: {},
  SpecialCourseDetails: {},
  PublicDetails: {},
  PublicReservation: {},
} satisfies RouteTable;
