import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const rights = '/app/UserLogin/getMajorAuthNew';
const vip = '13800000003';
const fill = (label: string, text: string) => phone.labelled(label).first().fill(text);

/** A visitor with the home tabs open, who goes to sign in. */
async function openSignIn(options: Parameters<typeof startPhone>[0]) {
  phone = await startPhone(options);
  await phone.open();
  if (options?.os !== 'ios') await phone.tap('同意');
  await phone.tap('会计中级');
  await phone.tap('我的');
  await phone.tap('个人主页');
  await phone.tap('确认');
  await phone.tap('已阅读并同意');
}

/** What only a VIP may do; where he may not, "升级题库" stands there. */
async function openForecast() {
  await phone.tap('题库');
  await phone.tap('密训押题');
  await phone.shown('开始练习').first().waitFor();
  assert.equal(await phone.shown('升级题库').count(), 0);
}

for (const [os, way] of [
  ['android', '微信登录'],
  ['ios', '苹果ID登录'],
] as const) {
  test(`who binds his number to a first ${way} has the rights of its account at once`, async () => {
    await openSignIn({ os, wechat: 'yes' });
    await phone.tell({ wechatUser: 'wechat-new' });
    if (os === 'ios') await phone.page.getByLabel(way).last().click();
    else await phone.tap(way);
    await fill('手机号码', vip);
    await phone.getCode();
    await fill('验证码', '123456');
    await fill('6-12位字母和数字', 'abc123');
    await phone.tap('完成绑定');
    await openForecast();
    const adverts = phone.school.log.findLast(
      ({ path, body }) => path?.includes('GetNewAdvShow') && body?.pk_id === '1',
    );
    assert.equal(adverts?.body?.power_id, '7');
  });
}

test('rights that the school refuses at first are asked for with a tap, and nothing is for sale until then', async () => {
  await openSignIn({});
  await phone.tell({ path: rights, ret: 500, times: 2 });
  await fill('请输入手机号', vip);
  await fill('请输入密码', 'abc123');
  await phone.tap('登录');
  await phone.tap('题库');
  await phone.tap('密训押题');
  await phone.see('您的使用权限加载失败，请稍候重试!');
  await openForecast();
});

test('signed out by another phone while no visitor can be signed in, the client says so and goes on by itself', async () => {
  phone = await startPhone();
  await phone.openAs(vip, 3);
  await phone.see('学习中心');
  await phone.tell({ path: '/auth/visitorLogin', ret: 500, msg: '系统维护中' });
  await phone.tell({ path: '/app/CountDown/getContent', ret: 415, times: 1 });
  await phone.tap('题库');
  await phone.tap('确认');
  await phone.see('系统维护中');
  await phone.goBack();
  await phone.tap('我的');
  await phone.see('未登录');
  await phone.tap('我的优惠券');
  await phone.see('正在连接学校，请稍候…');
  await phone.tell({ path: '/auth/visitorLogin' });
  await phone.tap('重试');
  await phone.shown('正在连接学校，请稍候…').waitFor({ state: 'detached' });
});

for (const [os, pays] of [
  ['android', '微信支付'],
  ['ios', '支付宝支付'],
] as const) {
  test(`who buys the question bank finds the page open from which he went to buy it (${os})`, async () => {
    phone = await startPhone({ os, wechat: 'yes' });
    await phone.openAs('13800000001', 3);
    await phone.tap('题库');
    await phone.tap('专项练习');
    await phone.shown('开始练习').first().click();
    await phone.tap('升级智能题库');
    await phone.tap('立即购买');
    await phone.see('选择课程类型');
    await phone.tap('立即购买');
    await phone.tap(pays);
    await phone.tap('立即支付');
    await phone.see('激活成功');
    await phone.goBack();
    await phone.goBack();
    await phone.shown('开始练习').first().click();
    await phone.see('答题卡');
  });
}
