import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';

async function openStage() {
  await phone.openAs(student, 3, 'Livelist', stageOf(5100, 5111, '基础精讲'));
  await phone.page.getByLabel('我知道了', { exact: true }).click();
}

async function answer() {
  await phone.see('答题卡');
  await phone.page.getByRole('radio').or(phone.page.getByRole('checkbox')).filter({ visible: true }).first().click();
}

async function handIn() {
  await phone.tap('交卷');
  await phone.see('是否结束课后作业测试？');
  await phone.tap('立即交卷');
}

for (const os of ['android', 'ios'] as const) {
  test(`${os}: homework is refused once, handed in, looked through, and the list has the new result`, async () => {
    phone = await startPhone({ os });
    await openStage();
    // That of a lesson which has been handed in before.
    await phone.tap('课后作业');
    await phone.see('历次答题');
    const before = await phone.shown('15题').count();
    await phone.tap('重新测试');
    await answer();
    await phone.tell({ path: '/app/HomeWorker/testSave', ret: 500, msg: '系统繁忙', times: 1 });
    await handIn();
    await phone.see('试卷提交失败系统繁忙');
    await handIn();
    await phone.see('历次答题');
    assert.equal(await phone.shown('15题').count(), before + 1);
    await phone.tap('查看解析');
    await phone.see('答题卡');
    await phone.goBack();
    await phone.see('历次答题');
    await phone.goBack();
    await phone.see('第1讲 存货的初始计量');
  });
}

test('a stage test is refused once, handed in, and its report leads back to the lessons', async () => {
  phone = await startPhone();
  await openStage();
  await phone.tap('查看报告');
  await phone.see('知识点掌握程度');
  await phone.tap('重新测试');
  await answer();
  await phone.tell({ path: '/app/StageTest/examSave', ret: 500, msg: '系统繁忙', times: 1 });
  await handIn();
  await phone.see('试卷提交失败系统繁忙');
  await handIn();
  await phone.see('知识点掌握程度');
  await phone.back();
  await phone.see('第1讲 存货的初始计量');
});

interface Asked {
  data?: { testset?: { testlib: { test_answer: string }[] }[] };
}

/** Opens a test about the weak point that is in front, and answers all of it right. */
async function passPoint() {
  const coming = phone.page.waitForResponse(
    async (reply) => reply.request().method() !== 'OPTIONS' && (await reply.text()).includes('"testset"'),
  );
  await phone.tap('考点检测');
  const { data }: Asked = await (await coming).json();
  const questions = data?.testset?.flatMap(({ testlib }) => testlib) ?? [];
  await phone.see('答题卡');
  for (const [place, { test_answer }] of questions.entries()) {
    if (place > 0) await phone.swipeOn();
    for (const letter of test_answer) {
      // As fast as a scroll takes, a tap would count for nothing.
      const option = phone.shown(letter).last();
      await option.scrollIntoViewIfNeeded();
      await phone.page.waitForTimeout(200);
      await option.click();
    }
  }
  await handIn();
  await phone.see('补短板测试报告');
}

const isPaused = (isStill: boolean) =>
  phone.page.waitForFunction((wanted) => document.querySelector('video')?.paused === wanted, isStill);

const leaveTo = async (text: string) => {
  await phone.goBack();
  await phone.see(text);
};

for (const os of ['android', 'ios'] as const) {
  test(`${os}: a weak point of a lesson is tested until it is mastered; only Android shows its video`, async () => {
    phone = await startPhone({ os });
    await openStage();
    await phone.tap('补短板');
    await phone.shown('3个').nth(1).waitFor();
    await phone.tap('外购存货的成本');
    await passPoint();
    await leaveTo('选择题量');
    await leaveTo('重要程度');
    // Some of its questions are about another point too.
    await phone.shown('5个').waitFor();
    await phone.tap('可变现净值的确定');
    await phone.see('知识点内容');
    const video = phone.page.getByLabel('视频', { exact: true });
    if (os === 'android') await video.waitFor();
    await phone.page.waitForLoadState('networkidle');
    assert.equal(await video.count(), os === 'android' ? 1 : 0);
    if (os === 'android') {
      await phone.page.evaluate(() => document.querySelector('video')?.play());
      await phone.tap('考点检测');
      await isPaused(true);
      await handIn();
      await phone.see('补短板测试报告');
      await leaveTo('选择题量');
    }
    await leaveTo('重要程度');
    await leaveTo('第1讲 存货的初始计量');
  });
}

test("a weak point of a day is mastered, and the day's report knows it", async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3);
  await phone.tap('题库');
  await phone.tap('每日一练');
  await phone.tap('去签到');
  await answer();
  await phone.handIn();
  await phone.shown('0个').waitFor();
  await phone.tap('补短板');
  await phone.tap('存货的确认');
  await passPoint();
  await leaveTo('选择题量');
  await leaveTo('重要程度');
  await leaveTo('知识点详解');
  await phone.shown('1个').waitFor();
});

test("a lesson's point is practised, left, and gone on with, and the video plays on", async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3, 'Livelist', stageOf(5100, 5111, '基础精讲'));
  await phone.page.getByLabel('我知道了', { exact: true }).click();
  await phone.tap('第一章 存货');
  await phone.tap('播放');
  await phone.tap('知识点');
  await isPaused(false);
  await phone.tap('外购存货的成本');
  await answer();
  await isPaused(true);
  await phone.tap('收藏');
  await phone.goBack();
  await phone.see('1/4');
  await isPaused(false);
  // The lesson itself, not a second one.
  assert.equal(await phone.page.locator('video').count(), 1);
  await phone.tap('外购存货的成本');
  await phone.see('答题卡');
  await phone.page.getByRole('radio', { checked: true }).waitFor();
  await phone.page.getByRole('switch', { name: '收藏', checked: true }).waitFor();
});

test('the study report: the season, another day, the wrong-question book, a suggestion, and back', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'StudyReportView');
  await phone.see('本周统计（7天）');
  await phone.page.getByLabel('今日').click();
  await phone.page
    .getByRole('tab')
    .filter({ hasText: /^\d\d\.\d\d$/ })
    .first()
    .click();
  await phone.see(/^\d+分$/);
  await phone.tap('进入错题本');
  await phone.tap('跳过');
  await phone.see(/累计添加/);
  await phone.tap('我知道了');
  await phone.goBack();
  await phone.see('学习建议');
  await phone.tap('做题');
  await phone.see('同步测试');
  await phone.goBack();
  await phone.see('学习概况');
});

test('a timetable is saved to the album', async () => {
  phone = await startPhone();
  await phone.openAs('13800000006', 3, 'MySchedule');
  await phone.see('会计中级（冲刺）');
  await phone.page.getByLabel('考前名师串讲营课表').click();
  await phone.labelled('图片1').click({ delay: 1000 });
  // The alert may be there before the tap has ended, and holds that up.
  const [alert] = await Promise.all([
    phone.page.waitForEvent('dialog').then(async (dialog) => {
      await dialog.accept();
      return dialog.message();
    }),
    phone.tap('保存到本地相册'),
  ]);
  assert.match(alert, /保存成功/);
  assert.deepEqual(await phone.asked(/album/), ['album']);
});
