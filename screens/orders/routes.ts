import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { OrderConfirmParams } from './confirm/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    MyCourse: LaterParams | undefined;
    OrderForms: LaterParams | undefined;
    OrderDetails: LaterParams | undefined;
    OrderConfirm: OrderConfirmParams;
    PayStatus: LaterParams | undefined;
    OrderLogistics: LaterParams | undefined;
    OrderInvoiceView: LaterParams | undefined;
    OrderInfoMailingView: LaterParams | undefined;
    OrderInfoMailingConfirmView: LaterParams | undefined;
    OrderRebuildView: LaterParams | undefined;
    OrderSuspendView: LaterParams | undefined;
    ReceAddress: LaterParams | undefined;
    AddressList: LaterParams | undefined;
    EditAddress: LaterParams | undefined;
  }
}

export const ordersRoutes = {
  MyCourse: {},
  OrderForms: { title: '我的订单', header: 'centred' },
  OrderDetails: {},
  OrderConfirm: { title: '订单确认' },
  PayStatus: { title: '订单状态', header: 'centred' },
  OrderLogistics: {},
  OrderInvoiceView: {},
  OrderInfoMailingView: {},
  OrderInfoMailingConfirmView: {},
  OrderRebuildView: {},
  OrderSuspendView: {},
  ReceAddress: { title: '收货地址', header: 'centred' },
  AddressList: {},
  EditAddress: { title: '编辑地址', header: 'centred' },
} satisfies RouteTable;
