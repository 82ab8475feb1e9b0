/*
 * Visits the question bank's tab as a visitor and as a student: choosing a subject, the call to
 * sign in, pop-ups, announcements and the learning assistant. Each test opens the client itself,
 * since the visitor has no sign-in and an announcement must be set before the start. Many steps
 * check that what lies on top closes alone and leaves the tab beneath as it was.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
});
afterEach(() => phone.stop());

test('a visitor looks around the question bank and is asked to sign in', async () => {
  await phone.open();
  await phone.tap('同意');
  await phone.tap('税务师');
  await phone.page.getByLabel('关闭').last().click();
  await phone.tap('题库');
  await phone.see('距离考试还有');
  await phone.page.getByLabel('切换科目').click();
  // Beside the list, under which it lies: a double tap closes that alone.
  await phone.shown('专项练习').dblclick({ force: true });
  await phone.page.getByLabel('切换科目').click();
  await phone.tap('涉税服务实务');
  // The tab's selected state proves the choice; the subject's name alone could also come from the
  // list.
  await phone.page.getByRole('tab', { name: '涉税服务实务', selected: true }).waitFor();

  await phone.tap('专项练习');
  await phone.see('您没有使用权限，请登录后进行体验！');
  // Declined the first time, the question comes again at the next tap, and only then leads to the
  // sign-in page.
  await phone.back();
  await phone.tap('同步学练');
  await phone.tap('专项练习');
  await phone.tap('确认');
  await phone.see('忘记密码');
  await phone.goBack();
  await phone.see('涉税服务实务');
});

test('a press on the tab loads it anew and shows what the school wants the student to do', async () => {
  await phone.openAs('13800000001', 3);
  await phone.tap('题库');
  await phone.see('距离考试还有');

  const desc = '您已经三天没有练习了';
  const data = { testlib_pop: { action: 'go_every_day', desc } };
  await phone.tell({ path: '/app/newUserRun/getTestlibPop', ret: 200, data });
  // The countdown was shown before, and now its request fails. That it disappears proves that the
  // press asked the school again instead of keeping the old page.
  await phone.tell({ path: '/app/CountDown/getContent', ret: 500 });
  await phone.tap('题库');
  await phone.see(desc);
  await phone.page.getByText('距离考试还有').waitFor({ state: 'hidden' });
  await phone.back();
  await phone.page.getByText(desc).waitFor({ state: 'hidden' });

  await phone.tap('题库');
  // Closing the pop-up does not silence it: the next press brings it back.
  await phone.see(desc);
  // The tab may have a button of the same name, so the last one, in the pop-up, is taken.
  await phone.page.getByRole('button', { name: '每日一练' }).last().click();
  await phone.see('今日推荐练习');
  await phone.back();
  assert.equal(await phone.shown(desc).count(), 0);
});

test('an announcement leaves the study tasks within reach', async () => {
  const announcement = { id: 1, title: '今晚八点开讲', show_time: '2026-01-01 08:00:00' };
  // Set before the client opens, so that the announcement is there from the start.
  await phone.tell({ path: '/?service=NApp.Advmsg.getGlobalAdv', ret: 200, data: [announcement] });
  await phone.openAs('13800000001', 3);
  await phone.tap('题库');
  await phone.see(announcement.title);
  await phone.page.getByLabel('学习任务').click();
  await phone.see('今日任务列表');
  await phone.back();
  // Coming back from the tasks must not have closed the announcement.
  await phone.see(announcement.title);
  await phone.page.getByLabel('关闭').click();
  await phone.page.getByText(announcement.title).waitFor({ state: 'hidden' });
});

test('the learning assistant opens a video and leads back to the tab', async () => {
  await phone.openAs('13800000003', 3);
  await phone.tap('题库');
  await phone.tap('刷题技巧');
  await phone.see('如何高效刷题');
  await phone.tap('立即观看');
  await phone.page.getByText('立即观看').first().waitFor({ state: 'hidden' });
  await phone.back();
  await phone.see('如何高效刷题');
  await phone.goBack();
  await phone.see('同步学练');
  // An exact count over the whole test, so one request more or less on the way fails it.
  assert.equal((await phone.asked(/getHelper/)).length, 2);
});
