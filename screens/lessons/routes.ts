import type { RouteTable } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    NewPlayer: LaterParams | undefined;
    webview: LaterParams | undefined;
    LiveWebview: LaterParams | undefined;
    VideoPlayer: LaterParams | undefined;
    Player: LaterParams | undefined;
    SpecialCourseList: undefined;
    /** `title`: for the header, which stands before the course is here. */
    SpecialCourseDetails: { specialId: Id; title?: string };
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
