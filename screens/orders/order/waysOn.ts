import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import type { Id } from '../../../services/records';

export const openOrder = (number: Id) =>
  routerNavigate('OrderDetails', { pageSource: 'orderList', msg: number, source: '1' }, '订单详情');

export const study = () => dispatch(navigate('SVipIndex'));
