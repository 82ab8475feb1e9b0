/*
 * Checks that no answer is lost between phone and school, whatever comes between them: a missing
 * network, a refusal, a restart of the client, or a sign-in taken by another phone. Each test
 * starts on the chapter list with a new phone. The proof is usually the counter on that list: 2/20
 * means that the school has two answers of the chapter's twenty.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000003';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'TikuChapterlist');
  await phone.see('第一章 存货');
});
afterEach(() => phone.stop());

const practise = () => phone.shown('章节练习').last().click();

/** Swipes on to a question; the first swipe may only open the analysis of the one before. */
async function goTo(place: string) {
  await phone.swipeOn();
  if (!(await phone.shown(place).count())) await phone.swipeOn();
  await phone.shown(place).waitFor();
}

test('answers given without a network reach the school later, and nothing else is said meanwhile', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.tap('B');
  await phone.page.context().setOffline(true);
  // B was given with a network, C and D are given without one; the 3/20 below needs all three.
  await goTo('2/8');
  await phone.tap('C');
  await goTo('3/8');
  await phone.tap('D');
  await phone.back();
  await phone.see('第二章 固定资产');
  await phone.page.waitForTimeout(1000);
  assert.equal(await phone.shown('已为您自动保存当前答案进度！').count(), 0);

  await phone.page.context().setOffline(false);
  await phone.shown('3/20').waitFor();
  await practise();
  await phone.shown('3/8').waitFor();
});

test('a test that the school refuses keeps its answers until it is handed in', async () => {
  await phone.tap('章节测试');
  await phone.tap('开始测试');
  await phone.tap('B');
  await phone.shown('2/7').waitFor();
  await phone.back();
  await phone.tap('再检查一下');
  await phone.page.getByLabel('设置').click();
  await phone.tap('夜间');
  // Clicks at a given point of the closing area instead of its middle, which is the default.
  await phone.page.getByLabel('关闭设置').click({ position: { x: 180, y: 560 } });
  // Closing the settings must not count as leaving the test, which would ask about handing in.
  assert.equal(await phone.shown('交卷提醒').count(), 0);

  const path = '/app/ChapterTest/chapterTestSave';
  await phone.tell({ path, ret: 500, msg: '系统繁忙' });
  await phone.handIn();
  await phone.see('试卷提交失败系统繁忙');
  await phone.back();
  await phone.see('直接离开');
  await phone.tell({ path });
  await phone.tap('再次交卷');
  await phone.tap('立即交卷');
  await phone.see('测试报告');
  await phone.see('1 / 15');
});

test('answers given without a network outlive the client and reach the school at the next start', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.page.context().setOffline(true);
  await phone.tap('B');
  await goTo('2/8');
  await phone.tap('C');
  // A short while for the last answer to be kept, and for a request to show itself if one were
  // sent.
  await phone.page.waitForTimeout(300);
  assert.deepEqual(await phone.asked(/ChapterTest\/testSave$/), []);
  // Leaving for an empty page ends the client, but what it stored for its own address stays. The
  // network returns only afterwards, so the running client cannot have sent the answers.
  await phone.page.goto('about:blank');

  await phone.page.context().setOffline(false);
  await phone.open();
  await phone.tap('题库');
  await phone.tap('章节练习');
  await phone.shown('2/20').waitFor();
});

test('a test handed in after another phone took the sign-in is at the school once the student is back', async () => {
  await phone.tap('章节测试');
  await phone.tap('开始测试');
  await phone.tap('B');
  await phone.shown('2/7').waitFor();
  // The 414 stands for a sign-in that another phone took. It comes once, so the hand-in succeeds
  // after the new sign-in, without another tap.
  await phone.tell({ path: '/app/ChapterTest/chapterTestSave', ret: 414, times: 1 });
  await phone.handIn();
  await phone.signInAgain(student);
  await phone.see('试卷已提交！');
  await phone.see('测试报告');
  await phone.goBack();
  await phone.tap('章节测试');
  await phone.see('查看');
});

test('what a student answers after another phone took the sign-in is his once he is back', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.tell({ path: '/app/ChapterTest/testSave', ret: 414, times: 1 });
  await phone.tap('B');
  await phone.see('您已被迫下线');
  await phone.tap('确认');
  await phone.see('账号密码登录');
  // He turns the sign-in page down and goes on answering, so C is given while nobody is signed in.
  await phone.goBack();
  await goTo('2/8');
  await phone.tap('C');
  await phone.back();
  await phone.see('第二章 固定资产');
  await phone.page.waitForTimeout(1000);
  assert.equal(await phone.shown('已为您自动保存当前答案进度！').count(), 0);

  await phone.goBack();
  await phone.tap('我的');
  await phone.tap('未登录');
  await phone.tap('确认');
  await phone.signInByPassword(student);
  await phone.tap('题库');
  await phone.tap('章节练习');
  // Both answers count: B, which the school turned away, and C, given while signed out.
  await phone.shown('2/20').waitFor();
});
