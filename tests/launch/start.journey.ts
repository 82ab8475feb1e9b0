import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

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

  // Back on the launch picture, a tap leads on again.
  await phone.back();
  await launchPicture().click();
  await phone.see('选择专业');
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
  await phone.tap('题库');
  await phone.see('距离考试还有');
  await phone.tell({ expireTokens: true });
  await phone.tap('章节练习');
  await phone.see('分节练习');
  assert.equal((await phone.asked(/refreshToken/)).length, 1);
  assert.equal(await phone.page.getByText('提醒', { exact: true }).count(), 0);
});

test('whom the school signs out reads why, and finds the sign-in with a visitor behind it', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3);
  await atHome();
  await phone.tell({ path: '/app/CountDown/getContent', ret: 415, times: 1 });
  await phone.tap('题库');
  await phone.see('您的账号已在其它端登录，您已被迫下线!');
  // Neither the back button nor a tap beside the dialog closes it.
  await phone.back();
  await phone.page.mouse.click(5, 5);
  await phone.tap('确认');
  await phone.see('账号密码登录');
  await phone.goBack();
  await phone.tap('题库');
  await phone.see('距离考试还有');
  assert.equal((await phone.asked(/visitorLogin/)).length, 1);
});

test('who learns at the start that he was signed out reads why, also after the offer of a new version, and goes on in his major', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/adVesCtr.json', versionCode: 9, versionName: '1.1.0', delay: 2000 });
  await phone.tell({ path: '/auth/appAutoLogin', ret: 415 });
  await phone.tell({ path: '/app/UserLogin/getMajorAuthNew', ret: 415, times: 1 });
  await phone.openAs(student, 3);
  await phone.see('您的账号已在其它端登录，您已被迫下线!');
  assert.equal(await phone.page.getByText('数据异常').count(), 0);
  await phone.tap('残忍拒绝');
  await phone.signInAgain(student);
  await atHome();
  await phone.tap('题库');
  await phone.see('会计中级');
});

const waysOn = { android: () => launchPicture().click(), ios: () => phone.leaveAndReturn() };
const rights = '/app/UserLogin/getMajorAuthNew';

for (const os of ['android', 'ios'] as const) {
  test(`without a network a first start stays on the launch picture, and leads on once there is one (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ path: rights, drop: true });
    await phone.openAs(student, 3);
    const note = phone.page.getByText('网络连接失败,请检查网络');
    await note.waitFor();
    await note.waitFor({ state: 'hidden' });
    await waysOn[os]();
    await note.waitFor();
    await phone.tell({ path: rights });
    await waysOn[os]();
    await atHome();
  });
}

test('who has started before gets the tabs without a network, and what they lack once it is back', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3);
  await atHome();
  await phone.tell({ path: '*', status: 503 });
  await phone.open();
  await atHome();

  await phone.tell({ path: '*', drop: true });
  await phone.open();
  await phone.tap('题库');
  await phone.see('章节练习');
  await phone.tell({ path: '*' });
  await phone.page.evaluate(() => dispatchEvent(new Event('online')));
  await phone.see('距离考试还有');
  await phone.page.locator('img[src*="specialExercise"]').first().waitFor({ state: 'attached' });
});

test('what a student has begun to write on a tab stays when the school answers again, and what had failed there comes', async () => {
  phone = await startPhone();
  await phone.openAs('13800000006', 3);
  for (const _ of ['first run', 'offer']) {
    await phone.labelled('关闭').click();
    await phone.page.waitForTimeout(500);
  }
  const publicLessons = '/course/app/publicCourse/getList';
  for (const path of [rights, publicLessons]) await phone.tell({ path, status: 503 });
  await phone.open();
  await phone.tap('学习中心');
  const name = phone.labelled('乙方姓名：');
  await name.fill('周一');
  const lessons = phone.page.getByText('精选专题');
  assert.equal(await lessons.count(), 0);
  for (const path of [rights, publicLessons]) await phone.tell({ path });
  await phone.page.evaluate(() => dispatchEvent(new Event('online')));
  await lessons.waitFor({ state: 'attached' });
  await phone.page.waitForTimeout(1000);
  assert.equal(await name.inputValue(), '周一');
});

test('on a wide page the client starts once, in a window of a phone’s size', async () => {
  phone = await startPhone({ width: 1200, height: 900 });
  await phone.open();
  const inside = phone.page.frameLocator('iframe');
  await inside.getByText('温馨提示').waitFor();
  assert.equal((await phone.asked(/GetTeachers/)).length, 1);
  assert.equal((await phone.page.locator('iframe').boundingBox())?.width, 390);
});
