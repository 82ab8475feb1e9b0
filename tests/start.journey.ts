import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';

let phone: Phone;
afterEach(async () => {
  const { errors } = phone;
  await phone.stop();
  assert.deepEqual(errors, []);
});

const student = '13800000001';
const launchPicture = () => phone.page.getByLabel('Tarvel网校');
const atHome = () => phone.see('学习中心');

test('an Android user is asked for consent once, and who refuses leaves the client', async () => {
  phone = await startPhone();
  await phone.open();
  await phone.see('温馨提示');
  assert.deepEqual(await phone.asked(/visitorLogin|analytics/), []);
  await phone.tap('不同意并退出APP');
  await phone.page.waitForURL('about:blank');

  await phone.open();
  await phone.tap('同意');
  await phone.see('选择专业');
  assert.equal(phone.school.log.find(({ path }) => path === '/auth/visitorLogin')?.body?.anonymous_id, 'browser');
  await phone.open();
  await phone.see('选择专业');
  assert.equal(await phone.page.getByText('温馨提示').count(), 0);
});

test('an iPhone asks for nothing and leads on at once', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.open();
  await phone.see('选择专业');
  assert.equal((await phone.asked(/visitorLogin/)).length, 1);
});

test('a student who has signed in before lands on the tabs, which two presses of back leave', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/auth/appAutoLogin', delay: 1000 });
  await phone.openAs(student, 3);
  await launchPicture().waitFor();
  await atHome();
  await phone.tap('题库');
  await phone.back();
  await phone.see('再点一次退出应用');
  await phone.page.waitForTimeout(2100);
  await phone.back();
  await phone.see('再点一次退出应用');
  await phone.back();
  await phone.page.waitForURL('about:blank');
});

test('a token that has run out is renewed without the student noticing', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3);
  await atHome();
  await phone.tell({ expireTokens: true });
  await phone.tap('题库');
  await phone.see('距离考试还有');
  assert.equal((await phone.asked(/refreshToken/)).length, 1);
  assert.equal(await phone.page.getByText('提醒', { exact: true }).count(), 0);
});

test('whom the school signs out reads why, and signs in again with a visitor’s sign-in behind the page', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3);
  await atHome();
  await phone.tell({ path: '*', ret: 415 });
  await phone.tap('题库');
  await phone.see('您的账号已在其它端登录，您已被迫下线!');
  await phone.tell({ path: '*' });
  // Neither the back button nor a tap beside the dialog closes it.
  await phone.back();
  await phone.page.mouse.click(5, 5);
  assert.deepEqual(await phone.asked(/visitorLogin/), []);
  await phone.tap('确认');
  await phone.see('账号密码登录');
  await phone.back();
  await phone.see('距离考试还有');
  assert.equal((await phone.asked(/visitorLogin/)).length, 1);
});

for (const os of ['android', 'ios'] as const) {
  test(`without a network the launch picture stays, and a tap leads on once there is one (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ path: '*', drop: true });
    await phone.openAs(student, 3);
    await phone.see('网络连接失败,请检查网络');
    await launchPicture().click();
    await phone.see('网络连接失败,请检查网络');
    await phone.tell({ path: '*' });
    await launchPicture().click();
    await atHome();
  });
}
