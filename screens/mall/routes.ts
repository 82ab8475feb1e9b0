import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    newGoodsDetail: LaterParams | undefined;
    MyCouponList: LaterParams | undefined;
  }
}

export const mallRoutes = {
  newGoodsDetail: {},
  MyCouponList: {},
} satisfies RouteTable;
