/*
 * Composes tests from chapters, takes them and finds them again in the transcript, then deletes
 * records there. The first test is one long way on which records add up: two synchronised tests
 * and a mock paper, so its steps can't be reordered freely. The second starts at the transcript
 * and makes both deleting and reloading fail. `rows` finds the visible records by their 详情 button.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const rows = () => phone.shown('详情');
const transcript = '/testlibv4/app/SyncTest/getReportCardWithExam';

/** Draws the slider to the second of its four stops. */
async function askForThirty() {
  // Four stops divide the slider into three equal parts, so the second lies at a third of the
  // width: at 100 if it is 300 wide. Another number of stops needs another divisor.
  const slider = phone.page.getByRole('slider');
  const { width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  await slider.click({ position: { x: width / 3, y: height / 2 } });
}

/**
 * Waits for the first question of a paper of any length, since the number drawn may change.
 * `figure` is the text that proves the report: 对题数 for a synchronised test, 得分 for a mock paper.
 */
async function handIn(figure = '对题数') {
  await phone.page
    .getByText(/^1\/\d+$/)
    .filter({ visible: true })
    .first()
    .waitFor();
  await phone.handIn();
  await phone.see(figure);
}

test('a student composes a test, agrees to fewer questions, takes it twice, then a mock paper, and finds them again', async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3);
  await phone.tap('题库');
  await phone.tap('同步测试');
  await phone.tap('划定章节');
  await phone.tap('开始做题');
  await phone.see('请选择章节后在做题！');
  await phone.tap('更多');
  await phone.tap('第二章');
  await phone.tap('取消');
  await phone.see('第二章');
  await askForThirty();

  // Who leaves before the school has answered stays where he has gone.
  await phone.tell({ path: '/app/SyncTest/syncTest', delay: 1000, times: 1 });
  await phone.tap('开始做题');
  await phone.tap('成绩单');
  await phone.see('历史记录');
  // The test is answered after 1000; this wait is longer, so a dialog or paper opened by the late
  // answer would be noticed in the checks that follow.
  await phone.page.waitForTimeout(1500);
  await phone.goBack();
  await phone.see('第二章');
  assert.equal(await phone.page.getByText('温馨提示').filter({ visible: true }).count(), 0);

  await phone.tap('高级设置');
  await phone.tap('做错');
  await phone.tap('开始做题');
  await phone.see('没有符合筛选条件的题目！');
  await phone.tap('取消');
  await phone.tap('开始做题');
  await phone.see('符合筛选条件的题目数量仅为');
  await phone.tap('继续做题');
  await handIn();
  await phone.tap('重新测试');
  await handIn();
  await phone.goBack();
  await phone.see('第二章');

  await phone.tap('成绩单');
  // Places count from 0: the second row can exist only if both runs, the first one and 重新测试, were
  // recorded.
  await rows().nth(1).waitFor();
  await phone.tap('详情');
  await phone.see('对题数');
  await phone.goBack();
  await phone.see('历史记录');
  await phone.back();
  await phone.see('第二章');

  await phone.tap('模拟测试');
  await phone.tap('开始做题');
  await phone.tap('开始考试');
  await handIn('得分');
  await phone.goBack();
  await phone.see('系统从题库中自动抽题');
  await phone.tap('成绩单');
  // The mock paper joins the two earlier tests as the third row.
  await rows().nth(2).waitFor();
  await phone.tap('详情');
  await phone.see('得分');
  await phone.back();
  // The mock paper was handed in without an answer, hence no points.
  await phone.see('0分');
  await phone.goBack();
  await phone.see('系统从题库中自动抽题');
  await phone.back();
  await phone.see('个人记录');
});

test('a deleted record goes, also when the transcript can not be had anew', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.tell({ path: transcript, ret: 500, times: 1 });
  await phone.openAs('13800000005', 3, 'SyncTranscriptView');
  await phone.tap('重试');
  await rows().first().waitFor();
  // The number is measured, not written down, and serves as the measure for both the failed and
  // the successful deletion.
  const count = await rows().count();
  const remove = (row: number) => phone.page.getByLabel('删除').nth(row).click();

  await phone.tell({ path: '/app/SyncTest/deleteSyncTestRecord', ret: 500, msg: '系统繁忙', times: 1 });
  await remove(0);
  await phone.tap('确定');
  await phone.see('删除失败，系统繁忙');
  assert.equal(await rows().count(), count);
  await phone.tell({ path: transcript, ret: 500 });
  // The refusal left the question open, so confirming again is enough and `remove` isn't called a
  // second time.
  await phone.tap('确定');
  await phone.see('删除成功');
  // With 5 rows the last has index 4; when it is gone, one record less is listed. The transcript
  // can't be loaded at this time, so the row must be taken out on the phone itself.
  await rows()
    .nth(count - 1)
    .waitFor({ state: 'detached' });
  await phone.see('加载失败了');
  assert.equal(await rows().count(), count - 1);

  // The fourth row that is left is a mock test.
  await phone.see('66分');
  await phone.tell({ path: transcript });
  // Index 3 is the fourth row, the mock test with 66分.
  await remove(3);
  await phone.tap('确定');
  await phone.page.getByText('66分').waitFor({ state: 'detached' });
  await phone.see('近10次测试记录');
  // A mock test is deleted by a path of its own. The record deleted before went to
  // `deleteSyncTestRecord`, which the pattern doesn't match, so one entry is expected.
  assert.deepEqual(await phone.asked(/delExamTest/), ['/app/ExamTest/delExamTest']);
});
