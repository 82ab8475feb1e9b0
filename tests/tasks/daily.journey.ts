import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { openRoute } from '../support/openRoute.ts';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000003';

let phone: Phone;
afterEach(() => phone.stop());

const answer = () =>
  phone.page.getByRole('radio').or(phone.page.getByRole('checkbox')).filter({ visible: true }).first().click();
const press = (label: string | RegExp) => phone.labelled(label).last().click();

/** Chooses a day of this month or the one before in the calendar. */
async function chooseDay(daysAgo: number) {
  const now = new Date();
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo);
  const [month, date] = [day.getMonth() + 1, day.getDate()].map((part) => String(part).padStart(2, '0'));
  const name = `${day.getFullYear()}年${month}月${date}日`;
  const way = day.getMonth() === now.getMonth() ? '下个月' : '上个月';
  if ((await phone.page.getByLabel(name).count()) === 0) await press(way);
  // Until the month has come, its days do nothing.
  await phone.page.waitForLoadState('networkidle');
  await press(new RegExp(`^${name}`));
  await phone.shown(name).waitFor();
  return name;
}

for (const os of ['android', 'ios'] as const) {
  test(`${os}: today's set leads to its report, to a picture in the album, and home again`, async () => {
    phone = await startPhone({ os });
    await phone.openAs(student, 3);
    await phone.tap('题库');
    await phone.tap('每日一练');
    await phone.shown('未完成').waitFor();
    await phone.tap('去签到');
    await answer();
    await phone.handIn();
    await phone.see('对题数');

    await phone.tap('分享');
    await phone.tap('保存到相册');
    await phone.see('保存成功，请到相册查看分享！');
    assert.deepEqual(await phone.asked(/album/), ['album']);
    await phone.see('对题数');

    await press('返回');
    await phone.shown('已完成').waitFor();
    await phone.tap('查看详情');
    await phone.see('对题数');
    await press('返回');
    await phone.shown('已完成').waitFor();
    // One home lies over the tabs, however often the report was opened. A tap at once would be a double tap's second.
    await phone.page.waitForTimeout(300);
    await press('返回');
    await phone.see('集中提分');
  });
}

test('a past day without a set is signed in, once the school takes it, and friends are invited to the set', async () => {
  phone = await startPhone({ wechat: 'yes' });
  const path = '/app/EveryDay/EveryDay/userClockIn';
  await phone.tell({ path, ret: 500, msg: '系统繁忙', times: 1 });
  await phone.openAs(student, 3, 'DailyPracticeCalendarView');
  await phone.see('邀请好友答题');
  await chooseDay(16);
  assert.equal(await phone.shown('去邀请').count(), 0);
  await phone.tap('去签到');
  await phone.tap('确定');
  await phone.see('签到失败，系统繁忙');
  await phone.tap('去签到');
  await phone.tap('确定');
  await phone.shown('已完成').waitFor();

  const day = await chooseDay(3);
  await phone.tap('去邀请');
  await phone.page.getByLabel('朋友圈', { exact: true }).dblclick();
  await phone.shown('取消').waitFor({ state: 'hidden' });
  assert.deepEqual(await phone.asked(/wechat/), ['wechat']);

  // The report leads back to the same day.
  await phone.tap('已完成');
  await phone.see('对题数');
  await phone.back();
  await phone.shown(day).waitFor();
  await press('返回');
  await phone.see('今日推荐练习');
});

test('without a network, and with a school that refuses, every page can be left and comes later', async () => {
  phone = await startPhone();
  const home = '/app/EveryDay/EveryDay/getTodayIndex';
  await phone.tell({ path: home, ret: 500, msg: '系统繁忙' });
  await phone.openAs(student, 3, 'DailyPracticeIndex');
  await phone.see('系统繁忙');
  await phone.tell({ path: home });
  await phone.tap('重试');
  await phone.see('今日推荐练习');

  await press('签到日历');
  await phone.see('邀请好友答题');
  await phone.page.context().setOffline(true);
  await press('上个月');
  await phone.see('网络连接失败');
  await phone.shown('邀请好友答题').waitFor({ state: 'hidden' });
  await phone.page.context().setOffline(false);
  // The month's first day, which may be one without a set.
  await phone.see(/月01日/);
  await phone.back();

  await phone.tap('去签到');
  await answer();
  await phone.page.context().setOffline(true);
  await phone.handIn();
  await phone.tap('直接离开');
  await phone.shown('未完成').waitFor();
  await phone.page.context().setOffline(false);
  await phone.shown('已完成').waitFor();
});

test('the picture of the day can be left before it is there, and ends once when it fails', async () => {
  phone = await startPhone();
  const path = '/app/EveryDay/EveryDay/getShareData';
  await phone.tell({ path, delay: 2000, ret: 500 });
  await phone.openAs(student, 3, 'DailyPracticeIndex');
  await phone.see('今日推荐练习');
  for (const leave of [phone.back, () => press('关闭'), () => phone.see('获取数据失败，请稍后再试')]) {
    await phone.page.evaluate(openRoute, { routeName: 'DailyPracticeShareView', params: { date: '2026-01-01' } });
    await phone.see('正在生成图片');
    await leave();
    await phone.see('今日推荐练习');
  }
});

test('one question a day is swiped from day to day, as far as today', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'DailyPractice');
  await phone.see('正确');
  const tooFar = '别着急，日子还不到！';
  await phone.swipeOn(200);
  await phone.page.waitForLoadState('networkidle');
  await phone.swipeOn();
  await phone.page.waitForTimeout(300);
  assert.equal(await phone.shown(tooFar).count(), 0);
  await phone.swipeOn();
  await phone.see(tooFar);
});
