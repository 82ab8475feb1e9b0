import type { RouteTable } from '../../components/shell/routeRecord';
import type { PageTitle } from '../../core/navigation';
import type { GoodsDetailParams } from './goods/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    newGoodsDetail: GoodsDetailParams;
    MyCouponList: { sensorsdataparams?: PageTitle } | undefined;
  }
}

export const mallRoutes = {
  ShoppingMall: { load: async () => (await import('./tab/ShoppingMall')).ShoppingMall },
  newGoodsDetail: {
    load: async () => (await import('./goods/NewGoodsDetail')).NewGoodsDetail,
    title: '商品描述',
    header: 'own',
    foot: 'own',
  },
  MyCouponList: {
    load: async () => (await import('./coupons/MyCouponList')).MyCouponList,
    title: '优惠券',
    header: 'centred',
  },
} satisfies RouteTable;
