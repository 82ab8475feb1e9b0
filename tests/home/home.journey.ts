import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { firstRun } from '../../school/data/homeAdverts.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const adverts = '/?service=NApp.Advmsg.GetNewAdvShow';

for (const os of ['android', 'ios'] as const) {
  test(`a newcomer closes one pop-up, follows the next, and reads an article undisturbed (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000006', 3);
    await phone.see('真题');
    await phone.labelled('关闭').click();
    await phone.page.waitForTimeout(500);
    await phone.labelled('查看详情').click();
    await phone.see('商品描述');
    await phone.leave();
    await phone.tap('首页');
    await phone.labelled('三个月通关计划').click();
    await phone.see('全部评论');
    await phone.leave();
    await phone.see('专题课');
    assert.equal(await phone.labelled('查看详情').count(), 0);
  });

  test(`a pop-up that comes late does not open over another page (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ path: '/app/newUserRun/getIndexPop', delay: 2000 });
    await phone.openAs('13800000006', 3);
    await phone.tap('题库');
    await phone.tap('章节练习');
    await phone.page.waitForTimeout(3000);
    assert.equal(await phone.labelled('查看详情').count(), 0);
    await phone.leave();
    await phone.tap('首页');
    await phone.labelled('查看详情').waitFor();
  });
}

test('shortcuts that come while another page lies over them begin with the first', async () => {
  phone = await startPhone();
  await phone.tell({ path: adverts, delay: 2500 });
  await phone.openAs('13800000005', 3, 'MessageCenter');
  await phone.page.getByText('公开课', { exact: true }).first().waitFor({ state: 'attached' });
  await phone.goBack();
  const first = await phone.page.getByText('公开课', { exact: true }).first().boundingBox();
  assert(first && first.x >= 0 && first.x < 375);
});

test('after a change of major nothing of the former one is left, even while the school refuses', async () => {
  phone = await startPhone();
  await phone.openAs('13800000001', 3);
  await phone.see('问老师');
  await phone.see('长期股权投资一讲通');
  await phone.tell({ path: adverts, status: 503 });
  await phone.tap('会计中级');
  await phone.tap('会计初级');
  await phone.see('初级会计三天入门');
  await phone.labelled('每日一练').waitFor();
  for (const old of ['问老师', '长期股权投资一讲通']) assert.equal(await phone.shown(old).count(), 0);

  await phone.tell({ path: adverts });
  await phone.tap('首页');
  await phone.see('班主任');
  await phone.tap('初级会计三天入门');
  await phone.see('课程目录');
});

test('a careless school leaves every page of the home tab whole', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await phone.tell({ careless: true });
  const poll = { info_id: 9006, account_id: 11, info_type: 5, content: '没有选项的投票' };
  await phone.tell({
    path: '/content/Api/GetInfoByCategory',
    ret: 200,
    data: { info: [null, { ...poll, options: {} }], category_list: '' },
  });
  await phone.tell({
    path: '/app/newUserRun/getIndexPop',
    ret: 200,
    data: { index_pop: { ...firstRun, link_url: null } },
  });
  await phone.openAs('13800000006', 3);
  await phone.labelled('查看详情').click();
  await phone.page.waitForTimeout(500);
  await phone.labelled('关闭').click();
  await phone.see('长期股权投资一讲通');
  await phone.tap('没有选项的投票');
  await phone.see('全部评论');
  await phone.back();
  await phone.tap('中级会计实务全书导图');
  await phone.tap('免费下载');
  await phone.see('第一章 存货 思维导图');
});
