import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

type Options = Parameters<typeof startPhone>[0];

const newNumber = '13900000009';
const atHome = () => phone.see('学习中心');
const fill = (label: string, text: string) => phone.labelled(label).first().fill(text);
/** To the sign-in pages, by way of a sign-in that the servers no longer take. */
async function openSignIn(options?: Options) {
  phone = await startPhone(options);
  await phone.open();
  if (options?.os !== 'ios') await phone.tap('同意');
  await phone.tell({ path: '/app/UserLogin/getMajorAuthNew', ret: 401, times: 1 });
  await phone.tap('会计中级');
  await phone.tap('确认');
}

async function signInByPassword(number: string, password = 'abc123') {
  await fill('请输入手机号', number);
  await fill('请输入密码', password);
  await phone.tap('登录');
}

test('a first start takes a visitor home in three taps, and the next one by itself', async () => {
  phone = await startPhone();
  await phone.open();
  await phone.tap('同意');
  await phone.tap('教资笔试');
  await phone.tap('小学');
  await atHome();
  await phone.open();
  await atHome();
  await phone.tap('题库');
  await phone.see('教师资格证（小学）');
  await phone.see('综合素质');
  assert.equal((await phone.asked(/visitorLogin/)).length, 1);
});

test('an iPhone, whose user cannot leave the first choice of a major, waits for the colleges until they come', async () => {
  phone = await startPhone({ os: 'ios' });
  // One of the two is asked for with the visitor's sign-in.
  await phone.tell({ path: '/app/College/getCollegesWithMajors', ret: 200, data: [], times: 2 });
  await phone.open();
  await phone.see('选择专业');
  await phone.swipeBack();
  await phone.tap('会计中级');
  await atHome();
});

test('a first start over a bad connection leads to the home tabs', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/app/College/getCollegesWithMajors', status: 500, times: 1 });
  await phone.tell({ path: '/auth/visitorLogin', status: 500, times: 1 });
  await phone.open();
  await phone.tap('同意');
  await phone.tap('教师学院');
  await phone.back();
  await phone.page.getByLabel('Tarvel网校').click();
  await phone.tap('教资笔试');
  await phone.tap('小学');
  await atHome();
});

test('by password: refused, lost, then signed in and remembered', async () => {
  await openSignIn();
  await signInByPassword('138-0000-0003', 'wrong1');
  await phone.see('请同意用户隐私协议');
  await phone.tap('已阅读并同意');
  await phone.tap('登录');
  await phone.see('账号或密码错误');
  await phone.tell({ path: '/auth/appLogin', ret: 200, msg: '成功', data: { tokens: null }, times: 1 });
  await phone.tap('登录');
  await phone.see('登录失败');
  await phone.tell({ path: '/auth/appLogin', status: 500, times: 1 });
  await signInByPassword('13800000003');
  await phone.tap('登录');
  await atHome();
  assert.equal((await phone.asked(/UpdateByUserid/)).length, 1);
  await phone.open();
  await atHome();
});

test('a refusal of what the visitor before still asked does not reach the student who has signed in', async () => {
  await openSignIn();
  await phone.tell({ path: '?service=NApp.Advmsg.UpdateByUserid', ret: 415, delay: 3000 });
  await phone.tap('已阅读并同意');
  await signInByPassword('13800000003');
  const refusal = phone.page.waitForResponse((response) => response.url().includes('UpdateByUserid'));
  await atHome();
  await refusal;
  await phone.page.waitForTimeout(500);
  assert.equal(await phone.page.getByText('您已被迫下线').count(), 0);
  await phone.tap('题库');
  await phone.see('距离考试还有');
  assert.equal((await phone.asked(/visitorLogin/)).length, 2);
});

test('who must bind WeChat is asked again at the next start, and gets home by every way out', async () => {
  await openSignIn({ wechat: 'yes' });
  await phone.tap('账号密码登录');
  await phone.tap('已阅读并同意');
  await signInByPassword('13800000002');
  await phone.see('立即绑定');
  await phone.back();
  await atHome();
  await phone.open();
  await phone.see('立即绑定');
  await phone.back();
  await atHome();
  await phone.open();
  await phone.tell({ path: '/app/thirdLogin', ret: 500, msg: '该微信已绑定其他账号', times: 1 });
  await phone.tap('立即绑定');
  await phone.tap('联系客服');
  await phone.goBack();
  await atHome();
  const rights = phone.school.log.findLast(({ path }) => path === '/app/UserLogin/getMajorAuthNew');
  assert.notEqual(rights?.body?.id, '10002');
  // Signed out, the device goes on as a visitor, who is not asked.
  await phone.open();
  await atHome();
});

test('on an iPhone a new number gets an account by code, and an Apple user is bound to it', async () => {
  await openSignIn({ os: 'ios', wechat: 'yes' });
  await phone.tap('手机号登录');
  await fill('请输入手机号', newNumber);
  await phone.getCode();
  await fill('验证码', '123456');
  await phone.tap('已阅读并同意');
  await phone.tap('登录');
  await phone.see('跳过');
  await phone.swipeBack();
  await atHome();

  await phone.tell({ path: '/auth/appAutoLogin', ret: 401, times: 1 });
  await phone.open();
  await phone.tap('确认');
  await phone.tap('已阅读并同意');
  await phone.page.getByLabel('苹果ID登录').last().click();
  await fill('手机号码', newNumber);
  await phone.getCode();
  await fill('6-12位字母和数字', 'abc123');
  await fill('验证码', '000000');
  await phone.tap('完成绑定');
  await phone.see('绑定手机号失败,验证码错误');
  await fill('验证码', '123456');
  await phone.tap('完成绑定');
  await atHome();
});

test('a WeChat identity that the school does not know gets a phone number', async () => {
  await openSignIn({ wechat: 'yes' });
  await phone.tell({ wechatUser: 'wechat-new' });
  await phone.tap('已阅读并同意');
  await phone.tap('微信登录');
  await fill('手机号码', newNumber);
  await phone.getCode();
  await fill('验证码', '654321');
  await fill('6-12位字母和数字', 'abc123');
  await phone.tap('完成绑定');
  await phone.see('绑定手机号失败,验证码错误');
  await fill('验证码', '123456');
  await phone.tap('完成绑定');
  await atHome();
});

test('a new account and a new password are for signing in with', async () => {
  await openSignIn();
  await phone.tap('注册账号');
  await phone.tap('获取验证码');
  await phone.see('请同意用户隐私协议');
  await phone.tap('已阅读并同意');
  await fill('手机号码', newNumber);
  await phone.getCode();
  await fill('验证码', '123456');
  await fill('6-12位字母和数字', 'abc123');
  await phone.tap('立即注册');
  await phone.tap('忘记密码');
  await fill('手机号码', newNumber);
  await phone.getCode();
  await fill('验证码', '123456');
  await fill('6-12位字母和数字', 'new456');
  await phone.tap('重置密码');
  await phone.see('密码修改成功');
  await phone.tap('已阅读并同意');
  await signInByPassword(newNumber);
  await phone.see('账号或密码错误');
  await signInByPassword(newNumber, 'new456');
  await phone.tap('跳过');
  await atHome();
});
