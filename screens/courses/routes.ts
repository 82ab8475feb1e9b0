import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { IntroductionParams } from './introduction/params';
import type { LessonListParams } from './lessons/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    PreschoolGuidanceSinglePage: LaterParams | undefined;
    PreschoolGuidanceDom: LaterParams | undefined;
    Livelist: LessonListParams;
    CourseIntroduction: IntroductionParams;
  }
}

export const coursesRoutes = {
  SVipIndex: { load: async () => (await import('./centre/SVipIndex')).SVipIndex },
  PreschoolGuidanceSinglePage: {},
  PreschoolGuidanceDom: {},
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
