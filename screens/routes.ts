import type { RouteTable } from '../components/shell/routeRecord';
import { articlesRoutes } from './articles/routes';
import { coursesRoutes } from './courses/routes';
import { downloadsRoutes } from './downloads/routes';
import { examsRoutes } from './exams/routes';
import { homeRoutes } from './home/routes';
import { launchRoutes } from './launch/routes';
import { lessonsRoutes } from './lessons/routes';
import { mallRoutes } from './mall/routes';
import { myRoutes } from './my/routes';
import { ordersRoutes } from './orders/routes';
import { practiceRoutes } from './practice/routes';
import { signInRoutes } from './signIn/routes';
import { studyRoutes } from './study/routes';
import { tasksRoutes } from './tasks/routes';
import { teachingRoutes } from './teaching/routes';

/** Every route of the client, a table a feature. */
export const routes: RouteTable = {
  ...launchRoutes,
  ...signInRoutes,
  ...homeRoutes,
  ...practiceRoutes,
  ...examsRoutes,
  ...tasksRoutes,
  ...coursesRoutes,
  ...lessonsRoutes,
  ...studyRoutes,
  ...mallRoutes,
  ...ordersRoutes,
  ...myRoutes,
  ...articlesRoutes,
  ...downloadsRoutes,
  ...teachingRoutes,
};
