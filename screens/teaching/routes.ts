import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    Demonstrate: LaterParams | undefined;
    SearchForView: LaterParams | undefined;
    Exampledetails: LaterParams | undefined;
    Practise: LaterParams | undefined;
    Simulation: LaterParams | undefined;
    DoQuestion: LaterParams | undefined;
    MyComments: LaterParams | undefined;
    Commentdetails: LaterParams | undefined;
    Agreenment: LaterParams | undefined;
  }
}

export const teachingRoutes = {
  Demonstrate: {},
  SearchForView: {},
  Exampledetails: {},
  Practise: { title: '顺序练习', header: 'centred' },
  Simulation: { title: '实战模拟', header: 'centred' },
  DoQuestion: {},
  MyComments: { title: '我的点评', header: 'centred' },
  Commentdetails: {},
  Agreenment: {},
} satisfies RouteTable;
