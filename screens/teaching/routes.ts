import type { RouteTable } from '../../components/shell/routeRecord';
import { titleOf } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { CommentParams, ExampleParams, MyCommentsParams, SubjectParams } from './lectures/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    Demonstrate: SubjectParams;
    SearchForView: undefined;
    Exampledetails: ExampleParams;
    Practise: LaterParams | undefined;
    Simulation: LaterParams | undefined;
    DoQuestion: LaterParams | undefined;
    MyComments: MyCommentsParams;
    Commentdetails: CommentParams;
    Agreenment: LaterParams | undefined;
  }
}

export const teachingRoutes = {
  Demonstrate: {
    load: async () => (await import('./lectures/Demonstrate')).Demonstrate,
    title: '试讲示范',
    header: 'own',
  },
  SearchForView: {
    load: async () => (await import('./lectures/SearchForView')).SearchForView,
    title: '搜索',
    header: 'own',
  },
  Exampledetails: {
    load: async () => (await import('./lectures/Exampledetails')).Exampledetails,
    title: titleOf<'Exampledetails'>('title'),
  },
  Practise: { title: '顺序练习', header: 'centred' },
  Simulation: { title: '实战模拟', header: 'centred' },
  DoQuestion: {},
  MyComments: {
    load: async () => (await import('./lectures/MyComments')).MyComments,
    title: '我的点评',
    header: 'centred',
  },
  Commentdetails: {
    load: async () => (await import('./lectures/Commentdetails')).Commentdetails,
    title: '查看点评',
  },
  Agreenment: {},
} satisfies RouteTable;
