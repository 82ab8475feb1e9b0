import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000003';
const subscribe = '/course/app/publicCourse/subscribe';
const enter = '/app/Course/getPublicLiveCloudUserAccess';

for (const os of ['android', 'ios'] as const) {
  const leave = () => (os === 'android' ? phone.back() : phone.goBack());

  test(`a public lesson is reserved, watched live, and later as a replay (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs(student, 3, 'PublicDetails', { sourcePage: 'xueIndex' });
    await phone.tap('预约');
    await phone.see(/^直播倒计时：00天 00/);
    await phone.page.waitForTimeout(400);
    // The second tap comes when the lesson is already reserved.
    await phone.page.getByText('预约直播', { exact: true }).dblclick({ delay: 80 });
    await phone.page.waitForTimeout(400);
    await phone.see('预约成功');
    await leave();
    await phone.see('已预约');

    await phone.tell({ minutesToLive: 4 });
    await phone.tap('已预约');
    await phone.tap('观看直播');
    await phone.page.frameLocator('iframe').getByText('直播中').waitFor();
    await leave();
    await phone.see('观看直播');

    await phone.tell({ minutesToLive: -96 });
    await leave();
    await phone.tap('查看回放');
    // The list that was here shows until the new one has come.
    await phone.see(/^长期股权投资/);
    await phone.tap('回放');
    // The list, whose tab has the same name, is still seen while the lesson slides in.
    await phone.page.waitForTimeout(800);
    await phone.page.getByRole('button', { name: '查看回放' }).click();
    await phone.see('直播回放');
    await leave();
    await phone.see('查看回放');
    await leave();
    // Whoever comes back begins with those to come.
    await phone.see('直播中');
  });
}

test('with a slow or a refusing school nothing is said that is not so, and every page can be left', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/course/app/publicCourse/getList', drop: true });
  await phone.openAs(student, 3, 'PublicDetails', { sourcePage: 'xueIndex' });
  await phone.see('加载失败了，请稍候重试!');
  await phone.tell({ path: '/course/app/publicCourse/getList' });
  await phone.tap('重试');

  await phone.tap('预约');
  await phone.tell({ path: subscribe, ret: 500, msg: '系统繁忙' });
  await phone.tap('预约直播');
  await phone.page.waitForTimeout(500);
  await phone.see('预约直播');
  await phone.tell({ path: subscribe, delay: 1000 });
  await phone.tap('预约直播');
  await phone.tap('预约直播');
  await phone.see('预约成功');
  assert.equal((await phone.asked(/publicCourse\/subscribe/)).length, 2);
  await phone.goBack();

  await phone.tell({ path: enter, delay: 1500 });
  await phone.tap('直播中');
  await phone.tap('观看直播');
  await phone.goBack();
  await phone.page.waitForTimeout(2000);
  await phone.see('直播预约');
  assert.equal(await phone.page.locator('iframe').count(), 0);

  await phone.tell({ path: enter, drop: true });
  await phone.tap('直播中');
  await phone.tap('观看直播');
  await phone.see('暂无法播放,请联系客服');
  await phone.goBack();
  await phone.see('直播预约');
});
