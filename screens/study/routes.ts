import type { RouteTable } from '../../components/shell/routeRecord';
import type { PageTitle } from '../../core/navigation';
import type {
  CourseExercisesParams,
  CourseHomeworkParams,
  CourseStageTestParams,
  FillWeaknessDetailsParams,
  FillWeaknessListParams,
  WeakPointTestParams,
} from './params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    StudyReportView: undefined;
    CourseExercises: CourseExercisesParams;
    CourseHomework: CourseHomeworkParams | WeakPointTestParams;
    FillWeaknessTestResults: WeakPointTestParams;
    FillWeaknessList: FillWeaknessListParams;
    FillWeaknessDetails: FillWeaknessDetailsParams;
    CourseStageTest: CourseStageTestParams;
    CourseStageTestResults: CourseStageTestParams;
    MySchedule: { sensorsdataparams?: PageTitle } | undefined;
    CourseTableDetail: { subject?: string } | undefined;
  }
}

export const studyRoutes = {
  StudyReportView: {
    load: async () => (await import('./report/StudyReportView')).StudyReportView,
    title: '学习报告',
    header: 'own',
  },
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
  FillWeaknessTestResults: {
    load: async () => (await import('./results/FillWeaknessTestResults')).FillWeaknessTestResults,
    title: '补短板测试报告',
    header: 'centred',
  },
  FillWeaknessList: {
    load: async () => (await import('./weakPoints/FillWeaknessList')).FillWeaknessList,
    title: '补短板',
    header: 'centred',
  },
  FillWeaknessDetails: {
    load: async () => (await import('./weakPoints/FillWeaknessDetails')).FillWeaknessDetails,
    title: '补短板',
    header: 'own',
    foot: 'own',
  },
  CourseStageTest: {
    load: async () => (await import('./lessonTests/CourseStageTest')).CourseStageTest,
    header: 'own',
    swipeBack: false,
    foot: 'own',
  },
  CourseStageTestResults: {
    load: async () => (await import('./results/CourseStageTestResults')).CourseStageTestResults,
    title: '阶段测试报告',
    header: 'own',
    swipeBack: false,
  },
  MySchedule: {
    load: async () => (await import('./timetables/MySchedule')).MySchedule,
    title: '我的课表',
  },
  CourseTableDetail: {
    load: async () => (await import('./timetables/CourseTableDetail')).CourseTableDetail,
    title: '我的课程表',
    header: 'centred',
  },
} satisfies RouteTable;
