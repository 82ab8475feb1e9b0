/*
 * Drives the atlas of a student's abilities and the prediction of his score. The first test goes
 * out from the atlas by its links and checks that the way back ends where it began; the second
 * breaks the prediction off and lets it fail. Both start the shared `phone` themselves.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

/**
 * Satisfied as soon as no visible element has the text. Called before leaving a page, it makes
 * sure that the next page has really covered the old one, so that the text seen afterwards proves
 * the return.
 */
const gone = (text: string) =>
  phone.page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' });
for (const os of ['android', 'ios'] as const) {
  test(`${os}: the atlas leads to what helps, and every way leads back to it`, async () => {
    phone = await startPhone({ os });
    // Android leaves with its own button, an iPhone with the arrow of the page. The method is
    // taken off `phone` and called alone, so it must work without its object.
    const leave = os === 'android' ? phone.back : phone.goBack;
    await phone.openAs('13800000005', 3);
    await phone.tap('题库');
    await phone.tap('智能图谱');
    await phone.see('能力雷达图');

    // An answer given without a network counts as soon as there is one.
    await phone.tap('薄弱点巩固');
    await phone.tap('薄弱知识点学习');
    await phone.see('该批原材料的入账成本');
    await phone.page.context().setOffline(true);
    await phone.tap('207');
    await leave();
    // Looks for the count behind the title of the chapter's row; `\D*` lets anything but digits
    // stand between, so the first number after the title has to begin with it.
    const masters = (points: number) =>
      phone.page.waitForFunction(
        (count) => new RegExp(`第一章 存货薄弱知识点学习\\D*${count}`).test(document.body.textContent),
        points,
      );
    // The answer given offline is not counted yet, so 2 stays until the network is back and it
    // becomes 3 without a further tap.
    await masters(2);
    await phone.page.context().setOffline(false);
    await masters(3);

    await phone.tap('错题分析');
    await phone.tap('学习提升');
    await gone('错误题型分布');
    await phone.leave();
    await phone.see('错误题型分布');

    await phone.tap('考分预测');
    await phone.tap('开始测试');
    await phone.see('正在生成您的预测分数');
    await phone.see('您的预估分已击败了');
    await phone.tap('会计中级考前冲刺班');
    await gone('您的预估分已击败了');
    await phone.leave();
    await phone.see('您的预估分已击败了');
    await phone.leave();
    await phone.see('参考您在题库的做题总量');
    await leave();
    await phone.see('个人记录');
  });
}

test('a prediction can be broken off, tried again, and sends a beginner to practise', async () => {
  phone = await startPhone();
  const path = '/app/Intelligent/IntelligentAtlas/getPredictScore';
  await phone.tell({ path, drop: true });
  await phone.openAs('13800000003', 3, 'IntelligentAtlasView', { isStatus: true, tabInxData: 2 });
  await phone.tap('开始测试');
  await phone.see('正在生成您的预测分数');
  await phone.back();
  await phone.page.waitForTimeout(1500);
  await phone.see('参考您在题库的做题总量');
  // Who leaves while the score is being prepared must not cause the request at all, which is why
  // the test waits before it looks.
  assert.deepEqual(await phone.asked(/getPredictScore/), []);

  await phone.tap('开始测试');
  await phone.see('重试');
  await phone.tell({ path });
  await phone.tap('重试');
  await phone.tap('去刷题');
  await phone.page.getByText('首页').filter({ visible: true }).first().waitFor();
});
