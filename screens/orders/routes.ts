import type { RouteTable } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
import type { PageTitle } from '../../core/navigation';
import type { AddressListParams, EditAddressParams } from './addresses/params';
import type {
  InvoiceParams,
  LogisticsParams,
  MailingConfirmParams,
  MailingParams,
  RebuildParams,
  SuspensionParams,
} from './afterSales/params';
import type { OrderConfirmParams } from './confirm/params';
import type { OrderDetailsParams, PlacedOrderParams } from './order/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    MyCourse: { originalPage?: string; sensorsdataparams?: PageTitle } | undefined;
    OrderForms: undefined;
    OrderDetails: OrderDetailsParams;
    OrderConfirm: OrderConfirmParams;
    PayStatus: PlacedOrderParams;
    OrderLogistics: LogisticsParams;
    OrderInvoiceView: InvoiceParams;
    OrderInfoMailingView: MailingParams;
    OrderInfoMailingConfirmView: MailingConfirmParams;
    OrderRebuildView: RebuildParams;
    OrderSuspendView: SuspensionParams;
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
    header: 'centred',
    foot: 'own',
    swipeBack: false,
  },
  PayStatus: {
    load: async () => (await import('./order/PayStatus')).PayStatus,
    title: '订单状态',
    header: 'centred',
  },
  OrderLogistics: {
    load: async () => (await import('./afterSales/logistics/OrderLogistics')).OrderLogistics,
    title: '物流详情',
    header: 'own',
  },
  OrderInvoiceView: {
    load: async () => (await import('./afterSales/invoice/OrderInvoiceView')).OrderInvoiceView,
    title: '发票申请',
    header: 'own',
  },
  OrderInfoMailingView: {
    load: async () => (await import('./afterSales/mailing/OrderInfoMailingView')).OrderInfoMailingView,
    title: '资料邮寄',
    header: 'centred',
    swipeBack: false,
  },
  OrderInfoMailingConfirmView: {
    load: async () => (await import('./afterSales/mailing/OrderInfoMailingConfirmView')).OrderInfoMailingConfirmView,
    title: '资料邮寄确认',
    header: 'centred',
    swipeBack: false,
  },
  OrderRebuildView: {
    load: async () => (await import('./afterSales/rebuild/OrderRebuildView')).OrderRebuildView,
    title: '申请重修',
    header: 'own',
    background: colors.card,
  },
  OrderSuspendView: {
    load: async () => (await import('./afterSales/suspension/OrderSuspendView')).OrderSuspendView,
    title: '申请休学',
    header: 'centred',
    background: colors.card,
    swipeBack: false,
  },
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
