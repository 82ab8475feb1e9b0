import type { RouteTable } from '../../components/shell/routeRecord';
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
  Livelist: {},
  CourseIntroduction: {},
} satisfies RouteTable;
