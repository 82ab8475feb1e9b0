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
  MyCourse: { load: async () => (await import('./list/MyCourse')).MyCourse, title: '我的课程', header: 'own' },
  OrderForms: {
    load: async () => (await import('./list/OrderForms')).OrderForms,
    title: '我的订单',
    header: 'centred',
  },
  OrderDetails: {
    load: async () => (await import('./order/OrderDetails')).OrderDetails,
    title: '订单详情',
    header: 'centred',
    background: '#F9F9F9',
  },
  OrderConfirm: {
    load: async () => (await import('./confirm/OrderConfirm')).OrderConfirm,
    title: '订单确认',
    foot: 'own',
    swipeBack: false,
  },
  PayStatus: {
    load: async () => (await import('./order/PayStatus')).PayStatus,
    title: '订单状态',
    header: 'centred',
  },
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
