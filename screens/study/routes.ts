import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    StudyReportView: LaterParams | undefined;
    CourseExercises: LaterParams | undefined;
    CourseHomework: LaterParams | undefined;
    FillWeaknessTestResults: LaterParams | undefined;
    FillWeaknessList: LaterParams | undefined;
    FillWeaknessDetails: LaterParams | undefined;
    CourseStageTest: LaterParams | undefined;
    CourseStageTestResults: LaterParams | undefined;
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
