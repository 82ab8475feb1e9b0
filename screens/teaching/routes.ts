/*
 * Declares the teaching pages twice over: the parameters that each route takes, for the type
 * checker, and how each page is loaded, titled and framed, for the shell. A new page needs an
 * entry in both, under the same name.
 */
import type { RouteTable } from '../../components/shell/routeRecord';
import type { CommentParams, ExampleParams, MyCommentsParams, SubjectParams } from './lectures/params';
import type { ExamParams, PracticeParams, SubmissionParams } from './practice/params';

/**
 * Merges these names into the shared RouteParams interface, so the navigation core need not import
 * the pages. Undefined marks a route without parameters.
 */
declare module '../../core/navigation/types' {
  interface RouteParams {
    Demonstrate: SubjectParams;
    SearchForView: undefined;
    Exampledetails: ExampleParams;
    Practise: PracticeParams;
    Simulation: ExamParams;
    DoQuestion: SubmissionParams;
    MyComments: MyCommentsParams;
    Commentdetails: CommentParams;
    Agreenment: undefined;
  }
}

export const teachingRoutes = {
  Demonstrate: {
    // The import runs only when load is called, so listing a page here does not load its module.
    load: async () => (await import('./lectures/Demonstrate')).Demonstrate,
    title: '试讲示范',
    header: 'own',
    swipeBack: false,
  },
  SearchForView: {
    load: async () => (await import('./lectures/SearchForView')).SearchForView,
    title: '搜索',
    header: 'own',
  },
  Exampledetails: {
    load: async () => (await import('./lectures/Exampledetails')).Exampledetails,
    // Takes the title from the route's parameters; the fixed one serves when it is null or
    // undefined.
    title: ({ title }) => String(title ?? '示范详情'),
  },
  Practise: {
    load: async () => (await import('./practice/Practise')).Practise,
    title: '顺序练习',
    header: 'centred',
  },
  Simulation: {
    load: async () => (await import('./practice/Simulation')).Simulation,
    title: '实战模拟',
    header: 'centred',
  },
  DoQuestion: {
    load: async () => (await import('./practice/DoQuestion')).DoQuestion,
    title: '点评上传',
  },
  MyComments: {
    load: async () => (await import('./lectures/MyComments')).MyComments,
    title: '我的点评',
    header: 'centred',
    swipeBack: false,
  },
  Commentdetails: {
    load: async () => (await import('./lectures/Commentdetails')).Commentdetails,
    title: '查看点评',
  },
  Agreenment: {
    load: async () => (await import('./practice/Agreenment')).Agreenment,
    title: '《试讲文件上传分享协议》',
  },
} satisfies RouteTable;
