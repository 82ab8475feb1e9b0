import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { IntroductionParams } from './introduction/params';
import type { LessonListParams } from './lessons/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    /** `typePage` 1: from the guide's own button, 0: past it. */
    PreschoolGuidanceSinglePage: { typePage: 0 | 1; majorId: Id; uid: Id };
    PreschoolGuidanceDom: { majorId: Id; uid: Id };
    Livelist: LessonListParams;
    CourseIntroduction: IntroductionParams;
  }
}

export const coursesRoutes = {
  SVipIndex: { load: async () => (await import('./centre/SVipIndex')).SVipIndex },
  PreschoolGuidanceSinglePage: {
    load: async () => (await import('./guide/GuideEnd')).GuideEnd,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  PreschoolGuidanceDom: {
    load: async () => (await import('./guide/PreschoolGuidance')).PreschoolGuidance,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  Livelist: {
    load: async () => (await import('./lessons/Livelist')).Livelist,
    title: titleOf<'Livelist'>('stageName'),
    header: 'own',
    foot: 'own',
  },
  CourseIntroduction: {
    load: async () => (await import('./introduction/CourseIntroduction')).CourseIntroduction,
    title: '课程详情',
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
} satisfies RouteTable;
