import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    PreschoolGuidanceSinglePage: LaterParams | undefined;
    PreschoolGuidanceDom: LaterParams | undefined;
    Livelist: LaterParams | undefined;
    CourseIntroduction: LaterParams | undefined;
  }
}

export const coursesRoutes = {
  PreschoolGuidanceSinglePage: {},
  PreschoolGuidanceDom: {},
  Livelist: {},
  CourseIntroduction: {},
} satisfies RouteTable;
