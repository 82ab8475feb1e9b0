import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import type { RouteName } from '../../core/navigation/index.ts';
import { openRoute } from '../support/openRoute.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const fill = (label: string, text: string) => phone.labelled(label).last().fill(text);
const open = (routeName: RouteName) => phone.page.waitForFunction(openRoute, { routeName });
const tick = () => phone.page.getByRole('checkbox').filter({ visible: true }).last().click();

async function byPassword(number: string, password = 'abc123') {
  await open('phoneLogin');
  await fill('请输入手机号', number);
  await fill('请输入密码', password);
  await tick();
  await phone.tap('登录');
}

/** The ways to sign in, by the address that the school answers: each from its page to the tap that asks for it. */
const ways = {
  '/app/wxCheckUser': async () => {
    await open('weChatLogin');
    await tick();
    await phone.tap('微信登录');
  },
  '/auth/appLogin': () => byPassword('13800000005'),
  '/auth/updateVisitor': async () => {
    await open('PerfectInfo');
    await fill('手机', '13900000009');
    await phone.getCode('已发送验证码');
    await fill('密码', 'abc123');
    await fill('确认密码', 'abc123');
    await fill('验证码', '123456');
    await phone.tap('确认完成');
  },
};

async function byCode() {
  await open('VerificationCodeLoginDom');
  await fill('请输入手机号', '13800000003');
  await phone.getCode();
  await fill('验证码', '123456');
  await tick();
  await phone.tap('登录');
  await phone.see('登录成功');
}

async function refused() {
  await byPassword('13800000003', 'wrong1');
  await phone.see('账号或密码错误');
  await phone.goBack();
  await phone.goBack();
}

const crossings: [keyof typeof ways, string, () => Promise<unknown>, string][] = [
  ['/app/wxCheckUser', 'a password', () => byPassword('13800000003'), '中级一次过'],
  ['/app/wxCheckUser', 'a password that was refused', refused, '未登录'],
  ['/auth/appLogin', 'a code', byCode, '中级一次过'],
  ['/auth/updateVisitor', 'a password', () => byPassword('13800000003'), '中级一次过'],
];

for (const [late, next, signIn, name] of crossings) {
  test(`the sign-in asked for last holds: ${next}, whatever ${late} answers later`, async () => {
    phone = await startPhone({ wechat: 'yes' });
    await phone.open();
    await phone.tap('同意');
    await phone.tap('会计中级');
    await phone.see('学习中心');
    const letGo = await phone.hold(late);
    await ways[late]();
    await phone.see('正在加载，请稍后！');
    await signIn();
    await phone.tap('我的');
    await phone.see(name);
    await letGo();
    // Long enough to show what it might change.
    await phone.page.waitForTimeout(500);
    await phone.see(name);
    assert.equal(await phone.page.getByText('选择专业').count(), 0);
    await phone.open();
    await phone.tap('我的');
    await phone.see(name);
  });
}
