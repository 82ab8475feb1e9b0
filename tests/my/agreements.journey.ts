import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const newcomer = '13800000006';
const openCentre = () => phone.page.getByRole('tab', { name: '学习中心' }).click();

/** Past the two windows that the home tab has for a newcomer. */
async function enterCentre() {
  await phone.openAs(newcomer, 3);
  for (const _ of ['first run', 'offer']) {
    await phone.labelled('关闭').click();
    await phone.page.waitForTimeout(500);
  }
  await openCentre();
}

async function fillIn() {
  const signer = {
    '乙方姓名：': '周一',
    '身份证号：': '110101199806170013',
    '联系电话：': newcomer,
    '乙方签名：': '周一',
  };
  for (const [label, text] of Object.entries(signer)) await phone.labelled(label).fill(text);
  await phone.page.getByRole('checkbox').click();
  // Nobody is as fast as this: a form sent at once counts as a double tap.
  await phone.page.waitForTimeout(500);
}

for (const os of ['android', 'ios'] as const) {
  test(`an agreement is signed, then a coupon is closed and claimed, then a notice is read (${os})`, async () => {
    phone = await startPhone({ os });
    await enterCentre();
    await phone.see('课程服务协议');
    assert.equal(await phone.shown('关闭').count(), 0);
    await fillIn();
    await phone.tap('保存');
    await phone.labelled('关闭').click();
    await phone.page.getByRole('button', { name: '新人优惠券' }).click();
    await phone.labelled('查看详情').click();
    await phone.see('商品描述');
    await phone.leave();
    await phone.labelled('新人优惠券').waitFor();
    await openCentre();
    await phone.see('直播课堂须知');
    await phone.page.waitForTimeout(500);
    await phone.tap('我已阅读并同意');
    await phone.see('我的课程');
    await openCentre();
    await phone.page.waitForTimeout(1000);
    assert.equal(await phone.shown('直播课堂须知').count(), 0);
  });
}

test('an agreement that comes late opens over no other page, and can be left when it can not be sent', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/app/getSignProtocolsAndNotes', delay: 2000 });
  await enterCentre();
  await phone.tap('每日任务');
  await phone.page.waitForTimeout(3000);
  assert.equal(await phone.shown('课程服务协议').count(), 0);
  await phone.back();
  await phone.see('课程服务协议');
  await phone.tell({ path: '/app/signProtocol', drop: true });
  await fillIn();
  await phone.tap('保存');
  await phone.see('提交失败--网络连接失败');
  assert.equal(await phone.labelled('乙方姓名：').inputValue(), '周一');
  await phone.tap('关闭');
  await phone.see('我的课程');
});
