import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000005';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
});
afterEach(() => phone.stop());

test('a page opened without a network fills once it is back', async () => {
  const context = phone.page.context();
  await phone.openAs(student, 3, 'TikuChapterlist');
  await phone.see('第一章 存货');
  await phone.tap('章节测试');
  await phone.see('开始测试');
  await phone.back();
  await phone.see('章节练习');

  await context.setOffline(true);
  await phone.tap('章节测试');
  await phone.see('加载失败了，请稍候重试!');
  await context.setOffline(false);
  await phone.see('开始测试');

  // A page that has never been open before needs its script too.
  await phone.back();
  await context.setOffline(true);
  await phone.tap('详细报告');
  await phone.see('加载失败了，请稍候重试!');
  await phone.back();
  await context.setOffline(false);
  await phone.tap('详细报告');
  await phone.see('累计学习时长');
});

test('notes come page by page, also after one that failed; two taps delete once', async () => {
  const { ask } = await phone.signIn(student);
  for (const chapter of [3101, 3102, 3103]) {
    for (let place = 0; place < 12; place += 1) {
      const note = { relation_id: chapter * 1000 + place, note_type: 1, content: '再看一遍', subject_id: 31 };
      await ask('Intelligent/saveQuestionNote', note);
    }
  }
  await phone.openAs(student, 3, 'MyNotesDetails', { typeInx: 0 });
  await phone.see('共39条笔记');
  const list = '/app/Intelligent/MyNote/getQuestionList';
  await phone.tell({ path: list, ret: 500, msg: '系统繁忙', times: 1 });
  await phone.tap('加载更多...');
  await phone.see('我的笔记列表获取失败---系统繁忙');
  await phone.tap('加载失败了，点击重试');
  await phone.tap('加载更多...');
  await phone.page.getByText('加载更多...').waitFor({ state: 'hidden' });
  const cards = phone.page.getByLabel('删除笔记');
  await assert.doesNotReject(() => cards.nth(38).waitFor());

  await phone.tell({ path: '/app/Intelligent/delQuestionNote', delay: 800 });
  await cards.first().click();
  await phone.page.getByText('确定', { exact: true }).dblclick();
  await cards.nth(38).waitFor({ state: 'detached' });
  assert.equal((await phone.asked(/delQuestionNote/)).length, 1);
});

test('a token that runs out while a tab loads leaves nothing out there', async () => {
  const textOf = async () => {
    await phone.tap('题库');
    await phone.see('个人记录');
    await phone.page.waitForTimeout(2500);
    return (await phone.page.locator('body').innerText()).replace(/\s+/g, ' ');
  };
  await phone.openAs(student, 3);
  const whole = await textOf();

  await phone.open();
  await phone.see('题库');
  await phone.page.waitForTimeout(1500);
  await phone.tell({ expireTokens: true });
  await phone.tell({ path: '/auth/refreshToken', delay: 1000 });
  assert.equal(await textOf(), whole);
  assert.equal((await phone.asked(/refreshToken/)).length, 1);
});
