import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { addAddress } from '../support/address.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000001';
/** Opens the confirmation as the goods' page does. */
const confirm = (goodsId: number, skuInfoId: number, who = student) =>
  phone.openAs(who, 3, 'OrderConfirm', {
    goodsId,
    skuInfoId,
    skuGoodId: Math.floor(skuInfoId / 10),
    isOriginalPrice: 0,
    goodsName: '',
    goods_type: '',
    sku_name: '',
  });
const label = (text: string) => phone.page.getByLabel(text).filter({ visible: true }).last();
const placed = async () => (await phone.asked(/placeAppOrderNew/)).length;

for (const [os, method] of [
  ['android', '微信支付'],
  ['ios', '支付宝支付'],
] as const) {
  test(`a course with materials, another coupon, a first address, and on into the course (${os})`, async () => {
    phone = await startPhone({ os, wechat: 'yes' });
    await phone.tell({ careless: os === 'ios' });
    const { ask } = await phone.signIn(student);
    for (const coupon_class of [73017, 73013])
      await ask('/newpay/appSafe/coupons/receiveCoupon', { promotion_id: 7301, coupon_class });
    await phone.openAs(student, 3, 'newGoodsDetail', { goodsId: 601 });
    await phone.tap('立即购买');
    await phone.see('选择课程类型');
    await phone.tap('立即购买');

    await phone.see('合计 ¥1900');
    await label('选择优惠券').click();
    await label('选择每月学习券').click();
    await phone.page.mouse.click(180, 60);
    await phone.tap('立即支付');
    await phone.see('请先完善您的收货地址！');
    await addAddress(phone, student);

    await phone.see('北京市市辖区海淀区学院路37号');
    await phone.see('合计 ¥1960');
    await phone.tap(method);
    await phone.tap('立即支付');
    await phone.tap('确认支付');
    await phone.see('激活成功');
    await phone.goBack();
    await phone.tap('立即购买');
    await phone.see('三科联报(已购买)');
    await phone.openAs(student, 3, 'MyCourse');
    await phone.tap('激活成功');
    await phone.tell({ careless: false });
    await phone.tap('立即听课');
    await phone.see('基础精讲');
  });
}

test('what costs nothing is ordered without a payment: a free course, and what a team has earned', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'newGoodsDetail', { goodsId: 605 });
  await phone.tap('免费激活');
  await phone.see('选择课程类型');
  await phone.tap('免费激活');
  await phone.see('合计 ¥0');
  await phone.tap('立即支付');
  await phone.see('激活成功');
  await phone.tell({ friends: 3 });
  await phone.openAs(student, 3, 'newGoodsDetail', { goodsId: 613 });
  await phone.tap('立即免费领取');
  await phone.tap('点击领取');
  await phone.see('合计 ¥0');
  await phone.tap('立即支付');
  await phone.see('激活成功');
  assert.deepEqual(await phone.asked(/placeAppOrderNew|ipay|wechat|(zero|free)Order/), ['/zeroOrder', '/freeOrder']);
});

test('a declined payment leaves the page as it was', async () => {
  phone = await startPhone({ wechat: 'yes', pays: 'no' });
  await confirm(602, 60211);
  await phone.tap('立即支付');
  await phone.see('支付失败');
  await phone.tap('支付宝支付');
  await phone.tap('立即支付');
  await phone.see('支付失败用户取消6001');
  assert.equal(await placed(), 2);
  await phone.goBack();
  await phone.see('首页');
});

test('a payment of which the client never hears opens the order, which the school knows to be paid', async () => {
  phone = await startPhone({ os: 'ios', wechat: 'yes', pays: 'silently' });
  await confirm(602, 60211);
  await phone.tap('立即支付');
  await phone.page.waitForTimeout(500);
  await phone.leaveAndReturn();
  await phone.see('激活成功');
  assert.equal(await placed(), 1);
});

test('who goes back before the payment service has answered has what he paid for, and is told so', async () => {
  phone = await startPhone({ wechat: 'yes', pays: 'silently' });
  await confirm(351, 35111);
  await phone.tap('立即支付');
  await phone.page.waitForTimeout(500);
  await phone.goBack();
  await phone.leaveAndReturn();
  await phone.see('激活成功！可到“我的订单”中查看');
  await phone.tap('题库');
  await phone.tap('密训押题');
  await phone.see('开始练习');
});

test('a slow, a refusing and an absent school: nothing is ordered twice, and no page is a trap', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await phone.tell({ path: '/newpay/appSafe/order/confirm', drop: true });
  await confirm(602, 60211);
  await phone.see('加载失败了，请稍候重试!');
  await phone.tell({ path: '/newpay/appSafe/order/confirm' });
  await phone.tap('重试');
  await phone.see('合计 ¥399');

  await phone.tell({ surcharge: 20 });
  await phone.tap('立即支付');
  await phone.see('创建订单失败,商品价格已变动，请重新确认订单');
  await phone.see('合计 ¥419');

  await phone.tell({ path: '/placeAppOrderNew', status: 503, times: 1 });
  await phone.tap('立即支付');
  await phone.see('订单可能已经提交');
  await phone.tap('知道了');
  await phone.see('合计 ¥419');

  const before = await placed();
  await phone.tell({ path: '/placeAppOrderNew', delay: 1500 });
  await phone.tap('立即支付');
  await label('立即支付').click({ force: true });
  await phone.goBack();
  await phone.see('首页');
  await phone.page.waitForTimeout(2000);
  assert.equal((await placed()) - before, 1);
  assert.deepEqual(await phone.asked(/wechat/), []);
  await phone.see('首页');
});
