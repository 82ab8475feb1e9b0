import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

async function openTab(userPhone: string, os: 'android' | 'ios') {
  phone = await startPhone({ os, height: 812 });
  await phone.tell({ careless: os === 'ios' });
  await phone.openAs(userPhone, 3);
  await phone.tap('我的');
  await phone.see('个人主页');
}

for (const os of ['android', 'ios'] as const) {
  test(`a visitor is asked to sign in where that is needed, and nowhere else (${os})`, async () => {
    await openTab('13800000003', os);
    assert.equal(await phone.shown('完善信息').count(), 0);
    await phone.tap('个人主页');
    await phone.tap('退出登录');
    await phone.tap('确定');
    await phone.see('未登录');
    assert.equal(await phone.shown('完善信息').count(), os === 'ios' ? 1 : 0);
    for (const entry of ['点击登录/注册', '我的答疑', '我的下载', '个人信息收集清单']) {
      await phone.tap(entry);
      await phone.see('您没有使用权限，请登录后进行体验！');
      await phone.tap('取消');
    }
    await phone.tap('我的订单');
    await phone.see('当前页面没有内容');
  });
}

test('a reply that was read counts no more', async () => {
  await openTab('13800000005', 'android');
  const counted = (unread: number) =>
    phone.page.getByRole('button', { name: new RegExp(`^投诉反馈\\s*${unread}`) }).waitFor();
  await counted(2);
  await phone.tap('投诉反馈');
  await phone.tap('反馈记录');
  await phone.tap('已回复');
  await phone.see('处理结果');
  await phone.goBack();
  await phone.see('反馈记录');
  await phone.goBack();
  await counted(1);
});

test('a guide is seen again, and a newer version is offered', async () => {
  await openTab('13800000005', 'ios');
  await phone.tap('使用指南');
  for (const _time of [1, 2]) {
    await phone.tap('个人页引导');
    await phone.page.getByLabel('下一步').click();
    await phone.tap('我已知晓');
    assert.equal(await phone.shown('我已知晓').count(), 0);
  }
  await phone.goBack();
  await phone.tell({ path: '/iosVesCtr.json', versionCode: 9, versionName: '1.1.0' });
  await phone.tap('关于我们');
  await phone.see('发现新版本，v1.1.0');
  await phone.tap('检查更新');
  await phone.see('修复已知问题，优化做题体验');
  await phone.tap('残忍拒绝');
  await phone.see('Tarvel官方网站');
});
