/*
 * Makes the lesson pages known to the navigation. The interface gives each route name the type of
 * its params, which is what types a call such as `useParams<'LiveWebview'>`, and the table gives
 * the same names a loader and their header, foot and background. A new page needs an entry in
 * both, under one name.
 */
import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
import type { Id } from '../../services/records';
import type { PlayerParams } from './fullPage/params';
import type { NewPlayerParams, VideoPlayerParams } from './lesson/params';
import type { WebviewParams } from './rooms/params';

/**
 * This merges into the navigation's own interface instead of replacing it, so other modules can
 * add their routes in the same way.
 */
declare module '../../core/navigation/types' {
  interface RouteParams {
    NewPlayer: NewPlayerParams;
    webview: WebviewParams;
    LiveWebview: WebviewParams;
    VideoPlayer: VideoPlayerParams;
    Player: PlayerParams;
    SpecialCourseList: undefined;
    /** `title`: for the header, which stands before the course is here. */
    SpecialCourseDetails: { specialId: Id; title?: string };
    /** The public lessons of the major, or the live lessons to come of the current subject. */
    PublicDetails: { sourcePage: 'xueIndex' | 'liveIndex' };
    PublicReservation: { lessonId: Id };
  }
}

/**
 * `satisfies` checks each entry against the table's type but keeps the exact names and values for
 * whoever uses the constant.
 */
export const lessonsRoutes = {
  NewPlayer: {
    // The dynamic import puts off loading the page's module until the route is wanted; importing
    // it again yields the same module.
    load: async () => (await import('./lesson/NewPlayer')).NewPlayer,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  webview: {
    // One route for two screens: type "course" gets a lesson room, anything else a plain page, and
    // neither offers coupons.
    load: async () => (await import('./rooms/WebviewPage')).WebviewPage,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  LiveWebview: {
    // Takes the same params as `webview`, but is a lesson room whatever the type, with coupons
    // unless it is a replay.
    load: async () => (await import('./rooms/LiveWebview')).LiveWebview,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  VideoPlayer: {
    load: async () => (await import('./lesson/VideoPlayer')).VideoPlayer,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  Player: {
    load: async () => (await import('./fullPage/Player')).Player,
    header: 'own',
    foot: 'own',
    background: '#F8F8F8',
  },
  SpecialCourseList: {
    load: async () => (await import('./special/SpecialCourseList')).SpecialCourseList,
    title: '专题课',
    header: 'own',
  },
  SpecialCourseDetails: {
    load: async () => (await import('./special/SpecialCourseDetails')).SpecialCourseDetails,
    title: titleOf<'SpecialCourseDetails'>('title'),
    header: 'own',
  },
  PublicDetails: { header: 'own', load: async () => (await import('./public/days/PublicDetails')).PublicDetails },
  PublicReservation: {
    header: 'own',
    background: colors.card,
    load: async () => (await import('./public/lesson/PublicReservation')).PublicReservation,
  },
} satisfies RouteTable;
