import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { pressOrder } from '../support/orderList.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';
const press = (order: number, button: string) => pressOrder(phone, order, button);
const write = (label: string, text: string) => phone.page.getByLabel(label, { exact: true }).last().fill(text);
const asked = async (call: string) => (await phone.asked(new RegExp(`/${call}$`))).length;
const photo = () => ({ name: '成绩单.png', mimeType: 'image/png', buffer: Buffer.from(dot, 'base64') });
const dot = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

for (const os of ['android', 'ios'] as const) {
  test(`parcels, a refund, an invoice and the exam again, from the order list and back (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ careless: os === 'ios' });
    await phone.openAs(student, 3, 'MyCourse');

    await press(106, '查看物流');
    await phone.see('已签收');
    await phone.tap('物流2');
    await phone.see('运输中');
    await phone.leave();

    await press(103, '申请退款');
    await phone.tap('退货退款');
    await phone.tap('请选择物流公司');
    await phone.page.getByLabel('圆通速递').click();
    await phone.tap('保存');
    await write('快递单号', '8800');
    await write('退款原因', '讲义有缺页');
    await phone.tap('提交');
    await phone.see('更改退款类型');
    await phone.see('圆通速递');
    await phone.page.getByLabel('关闭').click();

    await press(101, '申请发票');
    await phone.tap('公司');
    await write('单位名称', '小满财务');
    await write('单位税号', '9133');
    await write('接收邮箱', 'xiaoman@tarvel.invalid');
    await phone.tap('提交');
    await phone.see('提交成功！');
    await press(101, '查看发票');
    await phone.see('小满财务');
    await phone.tap('修改');
    await write('抬头名称', '王小满');
    await write('接收邮箱', 'xiaoman@tarvel.invalid');
    await phone.tap('提交');
    await press(101, '查看发票');
    await phone.see('王小满');
    await phone.goBack();

    await press(126, '申请重修');
    await phone.tap('经济法');
    const [chooser] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.tap('上传图片')]);
    await chooser.setFiles([photo(), photo()]);
    await phone.page.getByLabel('已选图片2').waitFor();
    await phone.tap('提交申请');
    await phone.see('请输入未通过原因及支撑');
    await write('未通过原因及支撑', '复习时间不够');
    await phone.tap('提交申请');
    await phone.see('提交成功！');
    await press(126, '申请重修');
    await phone.see('审核中,请耐心等待');
  });
}

test('materials are mailed to another address; studies are suspended, and go on', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'MyCourse');
  await press(108, '资料邮寄');
  await phone.tap('去发货');
  await phone.see('请选择要邮寄的资料！');
  await phone.tap('中级会计实务');
  await phone.tap('去发货');
  await phone.see('返回修改');
  await phone.page.getByLabel('选择收货地址').click();
  await phone.tap('王建国');
  await phone.see('返回修改');
  await phone.see('王建国');
  await phone.tap('申请发货');
  await phone.see('没有可以申请的资料');
  await phone.tap('已申请');
  await phone.see('中级会计实务');
  await phone.tap('查看物流');
  await phone.see('已签收');
  await phone.goBack();
  await phone.see('查看物流');
  await phone.goBack();

  await press(108, '更多');
  await phone.tap('休学申请');
  await write('休学原因', '工作太忙了');
  await phone.tap('下一步');
  await phone.tap('确定');
  await phone.see('休学中');
  await phone.tap('我要复学');
  await phone.tap('确定');
  await phone.see('复学审核中');
  await phone.back();
  await press(108, '资料邮寄');
  await phone.see('休学中，无法使用该功能！');
});

test('a slow, a refusing and an absent school: everything is asked for once, and no page is a trap', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'MyCourse');
  const tell = (call: string, order: object = {}) => phone.tell({ path: `/newpay/${call}`, ...order });

  await tell('appSafe/order/submitRefund', { delay: 1000 });
  await press(103, '申请退款');
  await write('退款原因', '买错了');
  await phone.page.getByText('提交', { exact: true }).dblclick();
  await phone.see('更改退款类型');
  assert.equal(await asked('submitRefund'), 1);
  await phone.back();

  await tell('appSafe/order/applyForInvoice', { drop: true });
  await press(101, '申请发票');
  await write('抬头名称', '王小满');
  await write('接收邮箱', 'xiaoman@tarvel.invalid');
  await phone.tap('提交');
  await phone.see('提交发票申请失败err--网络连接失败');
  await tell('appSafe/order/applyForInvoice', { delay: 1500 });
  await phone.tap('提交');
  await phone.goBack();
  await phone.see('提交成功！');
  await phone.see('我的订单');

  await tell('app/order/getMultipleLogisticsInfo', { ret: 500 });
  await press(106, '查看物流');
  await phone.see('加载失败了');
  await tell('app/order/getMultipleLogisticsInfo');
  await phone.tap('重试');
  await phone.see('已签收');
  await phone.goBack();

  await tell('appSafe/suspendSchooling', { drop: true });
  await press(108, '更多');
  await phone.tap('休学申请');
  await write('休学原因', '工作太忙了');
  await phone.tap('下一步');
  await phone.tap('确定');
  await phone.see('数据提交失败！err---网络连接失败');
  await tell('appSafe/suspendSchooling');
  await phone.tap('确定');
  await phone.see('休学中');
});
