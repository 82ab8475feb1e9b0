import type { RouteTable } from '../../components/shell/routeRecord';
import { HomeView } from './HomeView';

/** The launch screen is the first thing drawn, so it comes with the client rather than on demand. */
export const launchRoutes = {
  HomeView: { load: async () => HomeView, header: 'own' },
} satisfies RouteTable;
