import type { ListedOrder } from '../../../services/orders';
import { skuLine } from '../labels';
import { buttonsOf, isSuspended, nameOf } from './orderButtons';
import { orderState } from './orderState';

const order = (fields: Partial<ListedOrder>): ListedOrder => ({ order_no: 'T1', snap_items: '', ...fields });
const sent = { need_logistics: 1, hand_send: 0 };

test.each<[string[], string[], Partial<ListedOrder>]>([
  [
    ['申请退款', '订单评价', '查看物流'],
    ['申请发票', '修改地址'],
    { ...sent, goods_id: 6, refund_show: '1', waybillNo: null, invoicing: '0', invoice: {} },
  ],
  [
    ['查看发票', '申请重修', '资料邮寄'],
    ['休学申请'],
    { hand_send: '1', need_logistics: 1, show_rebuild: 1, invoicing: 1, invoice: { id: 1 }, show_suspend: 1 },
  ],
  // A group that isn't complete; with the field, whatever it holds, the order is of a group.
  [['订单评价'], [], { ...sent, goods_id: 6, refund_show: 1, groupon_state: null }],
  [['查看物流'], [], { ...sent, refund_show: 1, groupon_state: '1', goods_id: null, invoicing: 0 }],
  [['退款中'], [], { refund_status: 0, refund_show: 1 }],
  [[], [], { ...sent, refund_status: '0', refund_show: 1, goods_id: 6 }],
])('%j and %j', (onCard, more, fields) => {
  const found = buttonsOf(order(fields));
  const names = (buttons: typeof found.more) => buttons.map((button) => nameOf(button, order(fields)));
  expect([names(found.onCard), names(found.more)]).toEqual([onCard, more]);
});

test.each<[string | undefined, Partial<ListedOrder>]>([
  ['已创建', { status: 1 }],
  ['激活成功', { status: '3' }],
  ['支付成功', { status: 4, class_id: '3' }],
  ['激活失败', { status: 4, class_id: 1 }],
  ['退款中', { status: 3, groupon_state: 2 }],
  ['已退款', { status: 6, groupon_state: 2 }],
  [undefined, { status: 5 }],
])('an order reads %s', (word, fields) => {
  expect(orderState(order(fields))?.word).toBe(word);
});

test('who suspends his studies, and the sku as it was ordered', () => {
  expect(['1', '3', 3, null].map((suspend_status) => isSuspended(order({ suspend_status })))).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(skuLine('{"category_name":"精讲班","name":"三科"}')).toBe('精讲班 | 三科');
  expect(skuLine('{"category_name":null,"name":"三科"}')).toBe('三科');
  expect(skuLine('{')).toBe('');
});
