/*
 * Checks the report of a paper and the analysis that opens from it. `paper` holds the parameters
 * both pages take, so a test can start at either of them. The tests then vary how the answers of
 * the school arrive: mistakes that come too late, a report that is refused, a network that goes
 * and returns, and an analysis that opens after sharing. `tab`, `isMarked` and `star` read the
 * state from the accessibility attributes.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000005';
const paper = {
  istest: 'jx',
  testid: 700023,
  paperid: 3111,
  chapterid: 8101,
  type: 1,
  chaptername: '冲刺押题',
  originalPage: '冲刺押题',
} as const;

let phone: Phone;
afterEach(() => phone.stop());

const tab = (name: string) => phone.page.getByRole('tab', { name, exact: true });
/**
 * Reads the attribute at once, without waiting for a change, so first wait for something on the
 * tab that should be marked.
 */
const isMarked = async (name: string) => (await tab(name).getAttribute('aria-selected')) === 'true';
/**
 * Gives the text 'true' or 'false', not a boolean, which is why it is compared with a string.
 */
const star = () => phone.page.getByRole('switch', { name: '收藏' }).getAttribute('aria-checked');

for (const os of ['android', 'ios'] as const) {
  test(`a student looks through the mistakes of a paper, then through all of it (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs(student, 3, 'ExamTestresult', paper);
    await phone.see('历次答题');
    await phone.see('更多课程');
    await phone.tap('查看解析');
    await phone.shown('1/3').waitFor();
    assert.equal(await isMarked('错题解析'), true);
    await phone.shown('收藏').click();
    assert.equal(await star(), 'true');

    await tab('全部解析').click();
    await phone.shown('1/15').waitFor();
    // The star was set in the list of the 3 mistakes and is read at question 1 of 15, so both
    // lists have to share it.
    assert.equal(await star(), 'true');
    await phone.goBack();
    await phone.see('重新测试');
  });
}

test('a paper is there for who wants all of it, however late its mistakes come', async () => {
  phone = await startPhone();
  const path = '/app/ExamTest/viewErrorExam';
  // A minute is far more than the test allows for, so the whole paper has to load without waiting
  // for the mistakes.
  await phone.tell({ path, delay: 60_000 });
  await phone.openAs(student, 3, 'ExamAnalysis', paper);
  await tab('全部解析').click();
  await phone.shown('1/15').waitFor();

  // Now the mistakes do arrive, but after the student has swiped to question 2. They must neither
  // take him back to the start nor switch the tab, and still be there when he asks for them.
  await phone.tell({ path, delay: 1500 });
  await phone.openAs(student, 3, 'ExamAnalysis', paper);
  await tab('全部解析').click();
  await phone.swipeOn();
  await phone.shown('2/15').waitFor();
  // Begun after the request went out, a pause as long as the delay ends when the answer is due.
  await phone.page.waitForTimeout(1500);
  await phone.shown('2/15').waitFor();
  assert.equal(await isMarked('全部解析'), true);
  await tab('错题解析').click();
  await phone.shown('1/3').waitFor();
});

test('a report that the school refuses, or that has no network, can be left and comes later', async () => {
  phone = await startPhone();
  // Holds until the plain call below, so the report fails however often it is asked for.
  await phone.tell({ path: '/app/ChapterTest/viewChapterTest', ret: 500, msg: '系统繁忙' });
  const test = { istest: 'zj', testid: 700012, chapterid: 3101, examName: '第一章 存货' } as const;
  await phone.openAs(student, 3, 'ExamTestresult', test);
  await phone.see('加载失败了');
  await phone.tell({ path: '/app/ChapterTest/viewChapterTest' });
  await phone.tap('重试');
  await phone.see('对题数');

  await phone.tap('查看解析');
  await phone.see('正确答案');
  await phone.back();
  await phone.see('对题数');
  await phone.page.context().setOffline(true);
  await phone.tap('查看解析');
  await phone.see('加载失败了');
  await phone.page.context().setOffline(false);
  // No retry is tapped here: the page has to load by itself once the network is back.
  await phone.see('正确答案');
  await phone.back();
  await phone.see('对题数');
  await phone.back();
  await phone.see('测试记录');
});

test('the analysis of a league paper opens once the league was shared, then and later', async () => {
  phone = await startPhone({ wechat: 'yes' });
  const league = { istest: 'ls', paperid: 62, originalPage: '模考联赛' } as const;
  await phone.openAs(student, 3, 'ExamTestresult', league);
  await phone.tap('分享查看解析');
  await phone.see('分享给好友');
  // The first sharing, to the moments, is what unlocks the analysis. The second, tried after a
  // short pause, must only say that sharing is no longer needed.
  await phone.page.getByLabel('朋友圈').click();
  await phone.page.waitForTimeout(300);
  await phone.page.getByLabel('微信').click();
  await phone.see('已经分享,无需再次分享');
  await phone.back();
  await phone.tap('分享查看解析');
  await phone.see('错题解析');

  // The page is opened afresh, so the unlocking must have been kept outside it.
  await phone.openAs(student, 3, 'ExamTestresult', league);
  await phone.tap('分享查看解析');
  await phone.see('错题解析');
});
