import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { LessonListParams } from './lessons/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    PreschoolGuidanceSinglePage: LaterParams | undefined;
    PreschoolGuidanceDom: LaterParams | undefined;
    Livelist: LessonListParams;
    CourseIntroduction: LaterParams | undefined;
  }
}

export const coursesRoutes = {
  PreschoolGuidanceSinglePage: {},
  PreschoolGuidanceDom: {},
  Livelist: {
    load: async () => (await import('./lessons/Livelist')).Livelist,
    title: titleOf<'Livelist'>('stageName'),
    header: 'own',
    foot: 'own',
  },
  CourseIntroduction: {},
} satisfies RouteTable;
