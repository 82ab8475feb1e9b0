/*
 * Follows a student from the list of leagues through a paper to its report and the ranking, and
 * back again. The second test starts at the report instead, with the ranking and then the list
 * failing to load. Texts on the pages confirm each arrival before the next step is taken.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

for (const os of ['android', 'ios'] as const) {
  test(`a student takes part in a league, and finds himself in its ranking: ${os}`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000003', 3, 'ExamLeagueList');
    await phone.see('赛事规则');
    await phone.tap('立即参战');
    await phone.tap('A');
    await phone.handIn();

    await phone.tap('排名');
    await phone.see('联赛排名');
    await phone.leave();
    await phone.see('分享查看解析');
    await (os === 'ios' ? phone.goBack() : phone.back());

    // The race is taken, so it leads to its report.
    await phone.tap('立即参战');
    await phone.see('分享查看解析');
    await phone.goBack();
    await phone.see('赛事规则');
    await phone.goBack();
    await phone.see('个人记录');
    // 立即参战 was tapped twice but the paper fetched once: the second tap opened the report.
    assert.equal((await phone.asked(/wanExamPaper$/)).length, 1);
  });
}

test('the leagues and a ranking that could not be had come later, and can be left meanwhile', async () => {
  phone = await startPhone();
  // Set long before it is met: the list of leagues is asked for only when the report is left. As
  // it fails a single time, the 重试 there succeeds.
  await phone.tell({ path: '/app/ExamPaper/getWanRace', ret: 500, msg: '系统繁忙', times: 1 });
  await phone.openAs('13800000005', 3, 'ExamTestresult', { istest: 'ls', paperid: 62 });
  await phone.see('分享查看解析');
  // Without `times` the ranking stays out of reach until the plain call below, so the retry can't
  // succeed too early.
  await phone.tell({ path: '/app/ExamPaper/getWanExamRanking', drop: true });
  await phone.tap('排名');
  await phone.see('加载失败了');
  await phone.tell({ path: '/app/ExamPaper/getWanExamRanking' });
  await phone.tap('重试');
  await phone.see('联赛排名');
  await phone.goBack();
  await phone.see('分享查看解析');
  await phone.back();
  await phone.tap('重试');
  await phone.see('本期结束');
});
