import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TaskListView: LaterParams | undefined;
    TaskDetailsView: LaterParams | undefined;
    TaskExercisesView: LaterParams | undefined;
    TasksKnowledgeReportView: LaterParams | undefined;
    TaskCalendarView: LaterParams | undefined;
    TaskReportView: LaterParams | undefined;
    DailyPractice: LaterParams | undefined;
    DailyPracticeCalendarView: LaterParams | undefined;
    DailyPracticeShareView: LaterParams | undefined;
    DailyPracticeIndex: LaterParams | undefined;
  }
}

export const tasksRoutes = {
  TaskListView: {},
  TaskDetailsView: {},
  TaskExercisesView: {},
  TasksKnowledgeReportView: {},
  TaskCalendarView: {},
  TaskReportView: {},
  DailyPractice: {},
  DailyPracticeCalendarView: {},
  DailyPracticeShareView: {},
  DailyPracticeIndex: {},
} satisfies RouteTable;
