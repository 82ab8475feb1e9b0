import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const newNumber = '13900000009';
const visible = (label: string) => phone.labelled(label).first();
const fill = (label: string, text: string) => visible(label).fill(text);

async function open(userPhone: string, options?: Parameters<typeof startPhone>[0]) {
  phone = await startPhone(options);
  await phone.openAs(userPhone, 3);
  await phone.tap('我的');
  await phone.tap('个人主页');
  await phone.see('绑定手机');
}

async function signOut() {
  await phone.tap('退出登录');
  await phone.tap('确定');
}

async function askForNewPassword() {
  await phone.tap('密码');
  await fill('请输入您的旧密码', 'abc123');
  await fill('密码6-12位字母加数字，不能包含\\*/、|( )符号', 'new456');
  await fill('确认您的新密码', 'new456');
  await phone.tap('确认修改');
}

async function signIn(userPhone: string, password: string) {
  await phone.signInByPassword(userPhone, password);
  await phone.see('登录成功');
}

/** As a pinyin keyboard does: what is typed stands in the field, underlined, until a character is chosen. */
async function writeWithPinyin(...syllables: [pinyin: string, characters: string][]) {
  const keyboard = await phone.page.context().newCDPSession(phone.page);
  for (const [pinyin, characters] of syllables) {
    for (let end = 1; end <= pinyin.length; end++)
      await keyboard.send('Input.imeSetComposition', {
        text: pinyin.slice(0, end),
        selectionStart: end,
        selectionEnd: end,
      });
    await keyboard.send('Input.insertText', { text: characters });
  }
}

async function pickPicture() {
  await phone.tap('头像');
  const [chooser] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.tap('从相册选一张照片')]);
  await chooser.setFiles('app/assets/images/my/logo.png');
}

test('a student changes all about himself, gives up a number, and signs in with the next and a new password', async () => {
  await open('13800000003');
  await pickPicture();
  await phone.page.locator('img[src*="/upload/"]').first().waitFor({ state: 'attached' });
  await phone.tap('性别');
  await phone.tap('男');
  await phone.tap('确认');
  await phone.see('男');
  await phone.tap('生日');
  await phone.tap('2月');
  await phone.tap('确认');
  await phone.see('1991-2-8');

  await phone.tap('昵称');
  await fill('输入昵称', '每天进步一点点');
  await phone.tap('保存');
  await phone.see('昵称已存在！');
  await phone.see('中级一次过');
  await phone.tap('昵称');
  await fill('输入昵称', '');
  await writeWithPinyin(["jin'nian", '今年'], ['-', '-'], ['bi\u2006guo', '必过']);
  await phone.tap('保存');
  await phone.see('今年必过');

  await phone.tap('绑定手机');
  await fill('请输入要绑定的手机号', newNumber);
  await phone.goBack();
  await phone.see('13800000003');
  await phone.tap('绑定手机');
  await fill('请输入要绑定的手机号', newNumber);
  await phone.getCode();
  await fill('验证码', '123456');
  await phone.tap('确认绑定');
  await phone.see('保存成功');
  assert.equal(await phone.page.getByText(newNumber).count(), 2);

  await askForNewPassword();
  await phone.see('账号密码登录');
  await phone.back();
  await signIn(newNumber, 'new456');
  await phone.see('今年必过');
});

test('a first nickname is sent once, however slow the school is, and nothing leads back from a new password', async () => {
  await open('13800000007', { os: 'ios' });
  await phone.tap('昵称');
  await phone.tell({ path: '/app/NewUser/updateUser', delay: 2500, times: 1 });
  await fill('昵称由2-6位字母、数字或汉字组成', '新来的');
  await phone.tap('确定');
  await phone.page.waitForTimeout(2100);
  assert(await phone.page.getByRole('button', { name: '确定' }).isDisabled());
  await phone.see('昵称设置成功');
  assert.equal((await phone.asked(/updateUser/)).length, 1);
  await phone.goBack();
  await phone.tap('新来的');
  await phone.see('保存');
  await phone.goBack();

  await askForNewPassword();
  await phone.see('账号密码登录');
  await phone.swipeBack();
  await phone.see('账号密码登录');
});

test('without a network nothing counts as saved, but who signs out is out at once, also after a new start', async () => {
  await open('13800000003');
  await phone.tell({ path: '*', drop: true });
  await phone.tap('性别');
  await phone.tap('男');
  await phone.tap('确认');
  await phone.see('修改失败---网络连接失败,请检查网络');
  await phone.see('女');
  await signOut();
  await phone.see('未登录');
  await phone.open();
  await phone.see('选择专业');
  await phone.tell({ path: '*' });
  await phone.tap('会计中级');
  await phone.tap('我的');
  await phone.see('未登录');
});

test('who has signed out is asked to sign in, and a forgotten password is no longer filled in', async () => {
  await open('13800000003');
  await signOut();
  await phone.see('未登录');
  const goSignIn = async () => {
    await phone.tap('个人主页');
    await phone.see('您没有使用权限，请登录后进行体验！');
    await phone.tap('确认');
    await phone.see('账号密码登录');
  };
  await goSignIn();
  await signIn('13800000003', 'abc123');
  await phone.see('中级一次过');
  await phone.tap('个人主页');
  await signOut();
  await phone.see('未登录');
  await goSignIn();
  await phone.page.waitForFunction(() => document.querySelector<HTMLInputElement>('[type=password]')?.value);
  await phone.tap('忘记密码');
  await fill('手机号码', '13800000003');
  await phone.getCode();
  await fill('验证码', '123456');
  await fill('6-12位字母和数字', 'new456');
  await phone.tap('重置密码');
  await phone.see('账号密码登录');
  assert.equal(await visible('请输入密码').inputValue(), '');
});

test('an account is cancelled, and its number begins anew', async () => {
  await open('13800000001', { os: 'ios' });
  const cancel = () => phone.page.getByRole('button', { name: '注销账号' }).filter({ visible: true }).last().click();
  await phone.tap('注销账号');
  await phone.tap('下一步');
  await phone.see('请阅读并同意《账户注销协议》');
  await phone.tap('我已阅读并同意');
  await phone.tap('下一步');
  await fill('注销原因', '不再考试了');
  await phone.tap('下一步');
  await phone.getCode();
  await fill('验证码', '123456');
  await cancel();
  await phone.tap('放弃注销');
  await phone.tell({ path: '/app/cancle/doCancle', ret: 500, times: 1 });
  await cancel();
  await phone.tap('确定');
  await phone.see('数据请求失败，请联系客服！');
  await cancel();
  await phone.tell({ path: '/auth/visitorLogin', drop: true });
  await phone.tap('确定');
  await phone.see('未登录');
  await phone.see('注销成功');
  await phone.tell({ path: '/auth/visitorLogin' });

  await phone.tap('个人主页');
  await phone.tap('确认');
  await phone.tap('注册账号');
  await phone.tap('已阅读并同意');
  await fill('手机号码', '13800000001');
  await phone.getCode();
  await fill('验证码', '123456');
  await fill('6-12位字母和数字', 'new456');
  await phone.tap('立即注册');
  await phone.see('账号密码登录');
  await signIn('13800000001', 'new456');
});
