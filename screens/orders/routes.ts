import type { RouteTable } from '../../components/shell/routeRecord';
import type { PageTitle } from '../../core/navigation';
import type { LaterParams } from '../laterParams';
import type { AddressListParams, EditAddressParams } from './addresses/params';
import type { OrderConfirmParams } from './confirm/params';
import type { OrderDetailsParams, PlacedOrderParams } from './order/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    MyCourse: { originalPage?: string; sensorsdataparams?: PageTitle } | undefined;
    OrderForms: undefined;
    OrderDetails: OrderDetailsParams;
    OrderConfirm: OrderConfirmParams;
    PayStatus: PlacedOrderParams;
    OrderLogistics: LaterParams | undefined;
    OrderInvoiceView: LaterParams | undefined;
    OrderInfoMailingView: LaterParams | undefined;
    OrderInfoMailingConfirmView: LaterParams | undefined;
    OrderRebuildView: LaterParams | undefined;
    OrderSuspendView: LaterParams | undefined;
    ReceAddress: OrderConfirmParams;
    AddressList: AddressListParams;
    EditAddress: EditAddressParams;
  }
}

export const ordersRoutes = {
  MyCourse: {},
  OrderForms: { title: '我的订单', header: 'centred' },
  OrderDetails: {},
  OrderConfirm: {
    load: async () => (await import('./confirm/OrderConfirm')).OrderConfirm,
    title: '订单确认',
    foot: 'own',
    swipeBack: false,
  },
  PayStatus: { title: '订单状态', header: 'centred' },
  OrderLogistics: {},
  OrderInvoiceView: {},
  OrderInfoMailingView: {},
  OrderInfoMailingConfirmView: {},
  OrderRebuildView: {},
  OrderSuspendView: {},
  ReceAddress: {
    load: async () => (await import('./addresses/ReceAddress')).ReceAddress,
    title: '收货地址',
    header: 'centred',
  },
  AddressList: { load: async () => (await import('./addresses/AddressList')).AddressList, header: 'own' },
  EditAddress: {
    load: async () => (await import('./addresses/EditAddress')).EditAddress,
    title: '编辑地址',
    header: 'centred',
    swipeBack: false,
  },
} satisfies RouteTable;
