import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';

let phone: Phone;
afterEach(async () => {
  const { errors } = phone;
  await phone.stop();
  assert.deepEqual(errors, []);
});

const student = { known: '13800000003', withoutWeChat: '13800000004', mustBind: '13800000002', fresh: '13900000009' };

const fill = (label: string, text: string) =>
  phone.page.getByLabel(label, { exact: true }).filter({ visible: true }).first().fill(text);

const asked = (path: string) => phone.school.log.filter((entry) => entry.path === path);

/** Opens the client; an Android user agrees to what it asks first. */
async function open(options?: Parameters<typeof startPhone>[0]) {
  phone = await startPhone(options);
  await phone.open();
  if (options?.os !== 'ios') await phone.tap('同意');
  await phone.see('会计中级');
}

/** To the sign-in pages, by way of a sign-in that the servers no longer take. */
async function openSignIn(options?: Parameters<typeof startPhone>[0]) {
  await open(options);
  await phone.tell({ path: '/app/UserLogin/getMajorAuthNew', ret: 401, times: 1 });
  await phone.tap('会计中级');
  await phone.tap('确认');
}

const atHome = () => phone.see('学习中心');

async function passCheck() {
  const knob = phone.page.getByLabel('滑块').filter({ visible: true });
  await knob.locator('img').waitFor({ state: 'attached' });
  await phone.page.waitForTimeout(500);
  const box = await knob.boundingBox();
  assert(box);
  const [x, y] = [box.x + 20, box.y + 20];
  await phone.page.mouse.move(x, y);
  await phone.page.mouse.down();
  await phone.page.mouse.move(x + 60, y, { steps: 4 });
  await phone.page.mouse.move(x + 120, y, { steps: 4 });
  await phone.page.mouse.up();
}

async function getCode() {
  await phone.tap('获取验证码');
  await passCheck();
  await phone.see('手机验证码已发送！');
}

test('a first start leads to the home tabs, a level of the teachers’ exam being chosen on the way', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/app/College/getCollegesWithMajors', drop: true, times: 1 });
  await phone.tell({ path: '/auth/visitorLogin', drop: true, times: 1 });
  await phone.open();
  await phone.tap('同意');
  // The colleges and the visitor's sign-in are asked for again.
  await phone.tap('教师学院');
  await phone.tap('教资笔试');
  await phone.tap('小学');
  await atHome();
  assert.equal(asked('/auth/visitorLogin').length, 2);
  assert.equal(asked('/app/UserLogin/getMajorAuthNew').at(-1)?.body?.major_id, '12');
});

test('back from the choice of major the launch picture leads on again', async () => {
  await open();
  await phone.back();
  await phone.page.getByLabel('Tarvel网校').click();
  await phone.tap('会计中级');
  await atHome();
});

test('by password: refused, lost, then signed in, and remembered for the next time', async () => {
  await openSignIn();
  await phone.see('账号密码登录');
  await phone.back();
  await fill('请输入手机号', '138-0000-0003');
  await fill('请输入密码', 'wrong1');
  await phone.tap('登录');
  await phone.see('请同意用户隐私协议');
  await phone.tap('已阅读并同意');
  await phone.tap('登录');
  await phone.see('账号或密码错误');
  await fill('请输入密码', 'abc123');
  await phone.tell({ path: '/auth/appLogin', drop: true, times: 1 });
  await phone.tap('登录');
  await phone.tell({ path: '/adverts/?service=NApp.Advmsg.UpdateByUserid', status: 500 });
  await phone.tap('登录');
  await atHome();
  const stored = await phone.page.evaluate(() => JSON.stringify(localStorage));
  assert.match(stored, /13800000003/);
  await phone.open();
  await atHome();
});

test('by code on an iPhone: a new number gets an account and may leave WeChat for later', async () => {
  await openSignIn({ os: 'ios' });
  await phone.tap('手机号登录');
  await fill('请输入手机号', student.fresh);
  await getCode();
  await phone.see('秒后重发');
  await fill('验证码', '123456');
  await phone.tap('已阅读并同意');
  await phone.tap('登录');
  await phone.tap('跳过');
  await atHome();
});

test('WeChat: a refusal, then an identity that gets a phone number', async () => {
  await openSignIn({ wechat: 'yes' });
  await phone.tell({ wechatUser: 'wechat-new' });
  await phone.tap('已阅读并同意');
  await phone.tap('微信登录');
  await fill('手机号码', student.fresh);
  await getCode();
  await fill('验证码', '000000');
  await fill('6-12位字母和数字', 'abc123');
  await phone.tap('完成绑定');
  await phone.see('绑定手机号失败,验证码错误');
  await fill('验证码', '123456');
  await phone.tap('完成绑定');
  await atHome();
});
