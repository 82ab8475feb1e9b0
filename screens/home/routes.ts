import type { RouteTable } from '../../components/shell/routeRecord';

export const homeRoutes = {
  XueIndex: { load: async () => (await import('./XueIndex')).XueIndex },
} satisfies RouteTable;
