import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { orderNumber, pressOrder } from '../support/orderList.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';
const placed = { pageSource: 'orderStatus', price: 399, pay_channel: 1, sales_source: 22, acType: 0 } as const;

/** What the phone's payment service does once a payment has got through. */
const pay = (order: string) =>
  fetch(`http://localhost:${phone.school.port}/log`, {
    method: 'POST',
    body: JSON.stringify({ service: 'wechat', call: 'paid', prepayId: `wx_${order}` }),
  });

const press = (order: number, button: string) => pressOrder(phone, order, button);

for (const os of ['android', 'ios'] as const) {
  test(`all orders, what can be done about them, and an order's page (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ careless: os === 'ios' });
    await phone.openAs(student, 3, 'MyCourse');
    await press(102, '已创建');
    await phone.see('如已付款，请稍后刷新查看');
    await pay('T10005102');
    await phone.tap('刷新');
    await phone.see('激活成功');
    await phone.leave();
    await phone.see('我的订单');
    await phone.page.getByText('已创建').waitFor({ state: 'detached' });

    await press(104, '更多');
    await phone.see('修改地址');
    await press(118, '申请重修');
    await phone.see('审核拒绝！');
    await phone.page.getByLabel('关闭').click();
    await press(120, '申请退款');
    await phone.see('休学中，无法使用该功能！');
    await press(124, '休学申请');
    await phone.see('本考季报名已结束，不能申请休学！');
  });
}

test('whoever has paid reads that he has ordered, and gets to his order', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/orderStatus', drop: true });
  await phone.openAs(student, 3, 'OrderDetails', { ...placed, orderId: 'T10005108' });
  await phone.see('订单已提交，暂未查到结果，请稍候刷新');
  await phone.tell({ path: '/orderNew', status: 503 });
  await phone.tap('刷新');
  await phone.see('订单已提交，暂未查到结果，请稍候刷新');
  await phone.tell({ path: '/orderNew' });
  await phone.tap('刷新');
  await phone.see('会计中级题库');
  const rights = '/app/UserLogin/getMajorAuthNew';
  await phone.tell({ path: rights, drop: true });
  await phone.tap('立即刷题');
  await phone.see('网络连接失败,请检查网络');
  await phone.tell({ path: rights, ret: 500 });
  await phone.tap('立即刷题');
  await phone.see('数据异常，请稍候重试！');
  await phone.tell({ path: rights });
  await phone.tap('立即刷题');
  await phone.see('章节练习');
});

test('a group that runs out has failed', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'MyCourse');
  await phone.see(orderNumber(101));
  await phone.tell({ minutesToGroups: 0.1 });
  await press(101, '已支付');
  await phone.tap('分享邀请拼团');
  await phone.tap('复制链接');
  await phone.see('复制成功');
  await phone.see('团购失败');
  assert.equal(await phone.shown('分享邀请拼团').count(), 0);
});

test('a slow, a refusing and an absent school: nobody is told that he has no orders', async () => {
  phone = await startPhone();
  const path = '/order/orders';
  await phone.tell({ path, delay: 1500 });
  await phone.openAs(student, 3, 'MyCourse');
  await phone.see('正在加载...');
  await phone.see(orderNumber(101));
  await phone.goBack();
  for (const order of [{ ret: 500, msg: '系统繁忙' }, { drop: true }]) {
    await phone.tell({ path, ...order });
    await phone.openAs(student, 3, 'MyCourse');
    await phone.see('重试');
    assert.equal(await phone.shown('当前页面没有内容').count(), 0);
  }
  await phone.tell({ path });
  await phone.tap('重试');
  await phone.see(orderNumber(101));
});
