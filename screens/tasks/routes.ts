import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TaskListView: undefined;
    TaskDetailsView: undefined;
    TaskExercisesView: LaterParams | undefined;
    TasksKnowledgeReportView: LaterParams | undefined;
    TaskCalendarView: undefined;
    TaskReportView: LaterParams | undefined;
    DailyPractice: LaterParams | undefined;
    DailyPracticeCalendarView: LaterParams | undefined;
    DailyPracticeShareView: LaterParams | undefined;
    DailyPracticeIndex: LaterParams | undefined;
  }
}

export const tasksRoutes = {
  TaskListView: {
    load: async () => (await import('./list/TaskListView')).TaskListView,
    title: '任务',
    header: 'own',
  },
  TaskDetailsView: {
    load: async () => (await import('./selfBuilt/TaskDetailsView')).TaskDetailsView,
    title: '任务详情',
    foot: 'own',
  },
  TaskExercisesView: {},
  TasksKnowledgeReportView: {},
  TaskCalendarView: {
    load: async () => (await import('./calendar/TaskCalendarView')).TaskCalendarView,
    title: '任务日历',
    header: 'own',
  },
  TaskReportView: {},
  DailyPractice: {},
  DailyPracticeCalendarView: {},
  DailyPracticeShareView: {},
  DailyPracticeIndex: {},
} satisfies RouteTable;
