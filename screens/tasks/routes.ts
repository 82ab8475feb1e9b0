import type { RouteTable } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { PictureOfDayParams } from './daily/params';
import type { TaskExercisesParams } from './exercises/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TaskListView: undefined;
    TaskDetailsView: undefined;
    TaskExercisesView: TaskExercisesParams;
    /** By the task whose day it sums up. */
    TasksKnowledgeReportView: { taskId: Id };
    TaskCalendarView: undefined;
    TaskReportView: undefined;
    DailyPractice: undefined;
    DailyPracticeCalendarView: undefined;
    DailyPracticeShareView: PictureOfDayParams;
    DailyPracticeIndex: undefined;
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
  TaskExercisesView: {
    load: async () => (await import('./exercises/TaskExercisesView')).TaskExercisesView,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  TasksKnowledgeReportView: {
    load: async () => (await import('./reports/TasksKnowledgeReportView')).TasksKnowledgeReportView,
    title: '当日知识点梳理',
  },
  TaskCalendarView: {
    load: async () => (await import('./calendar/TaskCalendarView')).TaskCalendarView,
    title: '任务日历',
    header: 'own',
  },
  TaskReportView: {
    load: async () => (await import('./reports/TaskReportView')).TaskReportView,
    title: '学习报告',
  },
  DailyPractice: {
    load: async () => (await import('./daily/question/DailyPractice')).DailyPractice,
    title: '每日一练',
    header: 'own',
  },
  DailyPracticeCalendarView: {
    load: async () => (await import('./daily/DailyPracticeCalendarView')).DailyPracticeCalendarView,
    title: '签到日历',
    header: 'own',
  },
  DailyPracticeShareView: {
    load: async () => (await import('./daily/DailyPracticeShareView')).DailyPracticeShareView,
    title: '测试报告',
    header: 'centred',
  },
  DailyPracticeIndex: {
    load: async () => (await import('./daily/DailyPracticeIndex')).DailyPracticeIndex,
    title: '每日一练',
    header: 'own',
  },
} satisfies RouteTable;
