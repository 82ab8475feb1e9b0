import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type {
  CourseExercisesParams,
  CourseHomeworkParams,
  CourseStageTestParams,
  FillWeaknessListParams,
  WeakPointTestParams,
} from './params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    StudyReportView: LaterParams | undefined;
    CourseExercises: CourseExercisesParams;
    CourseHomework: CourseHomeworkParams | WeakPointTestParams;
    FillWeaknessTestResults: WeakPointTestParams;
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
  CourseExercises: {
    load: async () => (await import('./pointPractice/CourseExercises')).CourseExercises,
    header: 'own',
    swipeBack: false,
    foot: 'own',
  },
  CourseHomework: {
    load: async () => (await import('./lessonTests/CourseHomework')).CourseHomework,
    header: 'own',
    swipeBack: false,
    foot: 'own',
  },
  FillWeaknessTestResults: {},
  FillWeaknessList: {},
  FillWeaknessDetails: {},
  CourseStageTest: {
    load: async () => (await import('./lessonTests/CourseStageTest')).CourseStageTest,
    header: 'own',
    swipeBack: false,
    foot: 'own',
  },
  CourseStageTestResults: {},
  MySchedule: { title: '我的课表' },
  CourseTableDetail: { title: '我的课程表', header: 'centred' },
} satisfies RouteTable;
