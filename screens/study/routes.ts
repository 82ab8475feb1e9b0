import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type {
  CourseExercisesParams,
  CourseHomeworkParams,
  CourseStageTestParams,
  FillWeaknessListParams,
} from './params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    StudyReportView: LaterParams | undefined;
    CourseExercises: CourseExercisesParams;
    CourseHomework: CourseHomeworkParams;
    FillWeaknessTestResults: LaterParams | undefined;
    FillWeaknessList: FillWeaknessListParams;
    FillWeaknessDetails: LaterParams | undefined;
    CourseStageTest: CourseStageTestParams;
    CourseStageTestResults: CourseStageTestParams;
    MySchedule: LaterParams | undefined;
    CourseTableDetail: LaterParams | undefined;
  }
}

export const studyRoutes = {
  StudyReportView: {},
  CourseExercises: {},
  CourseHomework: {},
  FillWeaknessTestResults: {},
  FillWeaknessList: {},
  FillWeaknessDetails: {},
  CourseStageTest: {},
  CourseStageTestResults: {},
  MySchedule: { title: '我的课表' },
  CourseTableDetail: { title: '我的课程表', header: 'centred' },
} satisfies RouteTable;
