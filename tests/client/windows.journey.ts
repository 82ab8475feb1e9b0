/*
 * Checks that the app's windows, such as welcome, new version, reminder, agreement and coupon,
 * come one at a time and that none gets lost. The tests hold or delay answers of the school, close
 * one window and look for the next. That a window is absent is checked only after a pause, as one
 * that comes too early needs time to show itself. One phone is shared by all tests and stopped
 * after each.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { coupon } from '../../school/data/courseAdverts.ts';
import { type Phone, startPhone } from '../support/phone.ts';

const newcomer = '13800000006';
const welcome = '/app/newUserRun/getIndexPop';
const ownPop = '/app/newUserRun/getTestlibPop';

let phone: Phone;
afterEach(() => phone.stop());

const fill = (name: string, text: string) => phone.labelled(name).first().fill(text);

for (const os of ['android', 'ios'] as const) {
  test(`who signs in on another tab is welcomed on the first one (${os})`, async () => {
    phone = await startPhone({ os, ...(os === 'ios' && { width: 393, height: 852 }) });
    await phone.open();
    if (os === 'android') await phone.tap('同意');
    await phone.tap('会计中级');
    await phone.tap('我的');
    await phone.tap('个人主页');
    await phone.tap('确认');
    await phone.tap('已阅读并同意');
    await fill('请输入手机号', newcomer);
    await fill('请输入密码', 'abc123');
    await phone.tap('登录');
    await phone.page.waitForTimeout(1500);
    await phone.tap('首页');
    await phone.labelled('查看详情').waitFor();
    // The welcome was asked for once in all, although the student signed in on one tab and was
    // then shown the window on another.
    assert.equal((await phone.asked(/getIndexPop/)).length, 1);
  });

  test(`windows wait for the offer of a new version (${os})`, async () => {
    phone = await startPhone({ os });
    // Each system asks for its version at another path, so the offer has to be put at the right
    // one.
    const version = os === 'ios' ? '/iosVesCtr.json' : '/adVesCtr.json';
    await phone.tell({ path: version, versionCode: 9, versionName: '1.1.0' });
    await phone.openAs(newcomer, 3);
    await phone.see('残忍拒绝');
    await phone.page.waitForTimeout(2000);
    assert.equal(await phone.labelled('查看详情').count(), 0);
    await phone.tap('残忍拒绝');
    await phone.labelled('查看详情').waitFor();
  });
}

test('reminder, agreement and coupon of the learning centre come one after the other', async () => {
  phone = await startPhone();
  await phone.openAs(newcomer, 14);
  await phone.labelled('关闭').click();
  // Who has seen the tab's guide is reminded.
  await phone.page.evaluate(() => localStorage.setItem('SVipIndex1', '{"text":"{}"}'));
  // The home tab has its own adverts by then.
  while ((await phone.asked(/GetNewAdvShow/)).length === 0) await phone.page.waitForTimeout(100);
  await phone.tell({ path: '/?service=NApp.Advmsg.GetNewAdvShow', ret: 200, data: { pop: coupon } });
  await phone.tap('学习中心');
  await phone.see('到期提醒');
  await phone.page.waitForTimeout(1500);
  // The reminder is still open here. Had the agreement not waited for it, the pause would have let
  // it appear.
  assert.equal(await phone.page.getByText('课程服务协议').filter({ visible: true }).count(), 0);
  await phone.tap('取消');
  await phone.see('课程服务协议');
  assert.equal(await phone.labelled('查看详情').count(), 0);
  await phone.tap('关闭');
  await phone.labelled('查看详情').waitFor();
});

test('taps on a tab while its window is on its way, or still open, don’t lose it', async () => {
  phone = await startPhone();
  const home = () => phone.page.getByRole('tab', { name: '首页' }).click();
  // The answer stays back until the returned function is called, so both taps on the tab surely
  // fall before the window.
  const letWelcome = await phone.hold(welcome);
  await phone.openAs(newcomer, 3);
  await phone.see('真题');
  await home();
  await phone.page.waitForTimeout(400);
  await home();
  await letWelcome();
  await phone.labelled('查看详情').waitFor();
  // The repeated taps must not have asked a second time.
  assert.equal((await phone.asked(/getIndexPop/)).length, 1);
  await phone.labelled('关闭').click();

  // This answer is never let go, so for the second student no welcome can get in the way of the
  // window of the question bank.
  await phone.hold(welcome);
  await phone.openAs('13800000005', 3);
  const pop = { testlib_pop: { action: 'go_every_day', desc: '今天的每日一练还没有做' } };
  await phone.tell({ path: ownPop, data: pop, ret: 200, times: 1 });
  const letPop = await phone.hold(ownPop);
  await phone.tap('题库');
  await phone.see('个人记录');
  await phone.page.getByRole('tab', { name: '题库' }).click();
  await letPop();
  await phone.see('今天的每日一练还没有做');
});
