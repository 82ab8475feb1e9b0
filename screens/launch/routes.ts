import type { RouteTable } from '../../components/shell/routeRecord';
import { HomeView } from './HomeView';

export const launchRoutes = {
  HomeView: { screen: HomeView, header: 'own', foot: 'own' },
} satisfies RouteTable;
