/*
 * Takes exam papers as a student does: chosen from a list or drawn as a mock test, answered,
 * handed in and looked at in the report. `takePaper` brings the shared `phone` to the second
 * question, and `handIn` ends the paper. The later tests make drawing or handing in fail once and
 * check that the answers given are not lost.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000003';
const save = '/app/ExamTest/examSave';

let phone: Phone;
afterEach(() => phone.stop());

/**
 * Expects the page of a list of papers. One answer is enough, because choosing A moves on from
 * 1/15 to 2/15 by itself; waiting for that also shows that the answer was taken.
 */
async function takePaper() {
  await phone.tap('开始练习');
  await phone.see('考前提示');
  await phone.tap('开始考试');
  await phone.see('1/15');
  await phone.tap('A');
  await phone.see('2/15');
}

for (const os of ['android', 'ios'] as const) {
  test(`a student takes a paper, looks at his mistakes and at another paper's report: ${os}`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000005', 3);
    await phone.tap('题库');
    await phone.tap('密训押题');
    await phone.see('更新规则');
    await phone.page.getByLabel('关闭').last().click();
    await phone.goBack();
    await phone.tap('历年真题');
    await phone.tap('更早的真题');
    await takePaper();

    // A test is left only by handing it in.
    await (os === 'ios' ? phone.goBack() : phone.back());
    await phone.see('是否结束本次测试练习？');
    await phone.tap('立即交卷');
    await phone.see('不合格');
    await phone.tap('查看解析');
    await phone.see('错题解析');
    await phone.goBack();
    await phone.see('得分');

    // The details are not met on the way back, and the paper isn't offered anew while the list is being loaded.
    await phone.tell({ path: '/app/ExamTest/getForecastOrPass', delay: 3000, times: 1 });
    await (os === 'ios' ? phone.goBack() : phone.back());
    await phone.see('查看报告');
    assert.equal(await phone.shown(/^考试结果：/).count(), 0);
    await phone.see('考试结果：');
    await phone.tap('近两年真题');
    await phone.tap('查看报告');
    await phone.see('得分');
    // The paper handed in before ended with 不合格, so this result belongs to the other paper.
    await phone.shown('合格').waitFor();
  });
}

test('a paper that meets the end of the sign-in waits for the next one', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'Papertestlist', { type: '2', name: '历年真题' });
  await takePaper();
  // The school turns the saving down once because the sign-in has ended. After the new sign-in
  // nobody hands in again: the waiting paper has to go by itself.
  await phone.tell({ path: save, ret: 414, times: 1 });
  await phone.handIn();
  await phone.signInAgain(student);
  await phone.see('试卷已提交！');
  await phone.see('测试报告');
});

test('a mock test that could not be drawn is asked for again; refused, it can be handed in again', async () => {
  phone = await startPhone();
  const mock = { originalPage: 'syncTest', examName: '模拟测试', chaptername: '同步测试' } as const;
  await phone.openAs(student, 3, 'PaperTestDettagliView', mock);
  await phone.see('考前提示');
  // Only the first attempt to draw the paper fails, so 重试 gets one.
  await phone.tell({ path: '/app/ExamTest/examTest', ret: 500, times: 1 });
  await phone.tap('开始考试');
  await phone.tap('重试');
  await phone.see('模拟试卷');
  await phone.see('1/15');
  // The retry follows an exam that was already begun, so the advice before it must not be shown a
  // second time.
  assert.equal(await phone.page.getByText('考前提示').count(), 0);

  // A refused paper stays open with its answers, and the same hand-in is simply repeated; the
  // single fault lets it through.
  await phone.tell({ path: save, ret: 500, msg: '系统繁忙', times: 1 });
  await phone.handIn();
  await phone.see('试卷提交失败系统繁忙');
  await phone.handIn();
  await phone.see('测试报告');
});
