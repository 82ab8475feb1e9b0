/*
 * Plays a student in the question bank: through a whole chapter, through a stretch without a
 * network, and through a test that the school turns down. Before each test a new phone is opened
 * as the student and led to the chapter list, where the test takes over. The helpers act on the
 * shared `phone`, so they can be called only once that is set. What a test expects is mostly text
 * on the page, and waiting for it also keeps the steps in order.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3);
  await phone.tap('题库');
  await phone.tap('章节练习');
  await phone.see('第一章 存货');
});
afterEach(async () => {
  // The phone is stopped before its errors are compared, so a failing comparison does not leave it
  // running. An error gathered on the way fails a test whose own steps all passed.
  await phone.stop();
  assert.deepEqual(phone.errors, []);
});

/**
 * The whole text must match and the element must be visible, so what is in the document but hidden
 * does not count. The locator looks anew at each use.
 */
const shown = (text: string) => phone.page.getByText(text, { exact: true }).filter({ visible: true });
const practise = () => shown('章节练习').last().click();

async function swipeOn() {
  const { mouse } = phone.page;
  await mouse.move(290, 200);
  await mouse.down();
  await mouse.move(90, 200, { steps: 5 });
  await mouse.up();
}

/** Swipes on to a question; the first swipe may only open the analysis of the one before. */
async function goTo(place: string) {
  await swipeOn();
  // `count` looks at once and does not wait, which tells whether the first swipe was enough;
  // `waitFor` then allows the page its time.
  if (!(await shown(place).count())) await swipeOn();
  await shown(place).waitFor();
}

/** Answers the question that is shown, of whatever type it is. */
async function answer() {
  // A question with a field gets a written answer, which the student then marks as right himself;
  // one without a field gets option A.
  const field = phone.page.getByLabel('答案', { exact: true }).filter({ visible: true });
  if (await field.count()) {
    await field.fill('按成本与可变现净值孰低计量');
    await phone.tap('对');
  } else await phone.tap('A');
}

test('a student works through a chapter with questions of every type, and goes on where it was left', async () => {
  await practise();
  await phone.tap('我知道了');
  await answer();
  await phone.tap('收藏');
  await phone.tap('+ 添加笔记');
  await phone.page.getByPlaceholder('请输入内容').fill('发出商品仍是存货');
  await phone.tap('添加');
  await phone.see('笔记添加成功！');

  // Places are counted anew in each group: 1/8 to 8/8, then 1/3 to 3/3, and so on. The sizes add
  // up to 20, the total that the chapter list shows at the end.
  const places = [8, 3, 4, 1, 3, 1].flatMap((size) =>
    Array.from({ length: size }, (_, place) => `${place + 1}/${size}`),
  );
  // 1/8 is left out because the first question was answered before the loop.
  for (const place of places.slice(1)) {
    await goTo(place);
    await answer();
  }
  await swipeOn();
  await swipeOn();
  await phone.see('已经是最后一题了');
  await phone.back();
  await phone.see('已为您自动保存当前答案进度！');
  await shown('20/20').waitFor();

  await practise();
  await phone.see('已为您自动跳转到上次退出时的停留页面！');
  await phone.see('计算分析题');
  await phone.tap('答题卡');
  // Numbers start again in each group, so there can be several of this label; the first belongs to
  // the group of eight, as 1/8 confirms.
  await phone.page.getByLabel('第1题', { exact: true }).first().click();
  await shown('1/8').waitFor();
  await phone.tap('解析');
  await phone.see('发出商品仍是存货');
});

test('answers given without a network reach the school later, and nothing else is said meanwhile', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.tap('B');
  await phone.page.context().setOffline(true);
  await goTo('2/8');
  await phone.tap('C');
  await goTo('3/8');
  await phone.tap('D');
  await phone.back();
  await phone.see('第二章 固定资产');
  // That something does not appear can be checked only after giving it time to.
  await phone.page.waitForTimeout(1000);
  assert.equal(await shown('已为您自动保存当前答案进度！').count(), 0);

  await phone.page.context().setOffline(false);
  await shown('3/20').waitFor();
  await practise();
  await shown('3/8').waitFor();
});

test('a test that the school refuses keeps its answers until it is handed in', async () => {
  await phone.tap('章节测试');
  await phone.tap('开始测试');
  await phone.tap('B');
  await shown('2/7').waitFor();
  await phone.back();
  await phone.tap('再检查一下');
  await phone.page.getByLabel('设置').click();
  await phone.tap('夜间');
  await phone.page.getByLabel('关闭设置').click();
  assert.equal(await shown('交卷提醒').count(), 0);

  const path = '/app/ChapterTest/chapterTestSave';
  await phone.tell({ path, ret: 500, msg: '系统繁忙' });
  await phone.tap('交卷');
  await phone.tap('立即交卷');
  await phone.see('试卷提交失败系统繁忙');
  await phone.back();
  await phone.see('直接离开');
  // With the path alone the refusal is lifted, and the same answers can be handed in again.
  await phone.tell({ path });
  await phone.tap('再次交卷');
  await phone.tap('立即交卷');
  await phone.see('测试报告');
  await phone.see('1 / 15');
});
