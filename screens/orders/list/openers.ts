import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import type { ListedOrder } from '../../../services/orders';
import { hasInvoice, hasSuspension, isSuspended, type OrderAction } from './orderButtons';

const pageType = 'OrderList';

function openSuspension(order: ListedOrder) {
  if (!Number(order.allow_suspend)) return showToast({ msg: order.suspend_msg || '获取休学权限失败' });
  dispatch({
    type: 'app/updateState',
    payload: { orderSuspendData: hasSuspension(order) ? order.suspend_apply : null },
  });
  routerNavigate('OrderSuspendView', { orderNo: order.order_no, pageType }, '休学申请');
}

export function openOrder(order: ListedOrder) {
  const listed = { msg: order.order_no, source: order.source || '1', isSuspended: isSuspended(order) };
  routerNavigate('OrderDetails', { pageSource: 'orderList', ...listed }, '订单详情');
}

/** The pages on which a student does something with an order. */
export const openers: Record<Exclude<OrderAction, 'refund'>, (order: ListedOrder) => void> = {
  mail: ({ order_no, source, is_presale = '0' }) =>
    void dispatch(navigate('OrderInfoMailingView', { orderNo: order_no, source, isPresale: is_presale })),
  logistics: ({ order_no, source, is_presale = '0' }) =>
    void dispatch(navigate('OrderLogistics', { orderno: order_no, source, isPresale: is_presale })),
  appraise: ({ goods_id }) =>
    void dispatch(navigate('sendLearnExprience', { pageType: 'orderList', goodsId: goods_id })),
  rebuild: ({ order_no }) => void dispatch(navigate('OrderRebuildView', { pageType: 'orderList', orderNo: order_no })),
  address: ({ order_no }) => routerNavigate('EditAddress', { orderNo: order_no, pageType }, '编辑地址'),
  invoice: (order) =>
    routerNavigate(
      'OrderInvoiceView',
      { isListInvoice: hasInvoice(order), orderNo: order.order_no, pageType },
      '申请发票',
    ),
  suspension: openSuspension,
};
