/*
 * Checks the learning centre: that the chosen year and shift outlast a visit to the lessons, that
 * the last lesson goes on where it stopped, and that odd, slow or missing answers neither spoil
 * the page nor pass for an empty list. The tests set the school's behaviour by path, go through
 * the tabs as a student would, and change the behaviour again on the way.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';
const openCentre = () => phone.page.getByRole('tab', { name: '学习中心' }).click();

for (const os of ['android', 'ios'] as const) {
  test(`the chosen year and shift are still there after a look at the lessons (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs(student, 3);
    await openCentre();
    await phone.tap('冲刺班');
    await phone.tap('冲刺串讲');
    // The tips cover the lessons on the first visit and have to be closed before anything below
    // can be used.
    await phone.page.getByLabel('我知道了', { exact: true }).click();
    await phone.see('高频考点串讲（一）');
    await phone.leave();
    await phone.see('我的课程');
    await phone.see('冲刺串讲');
    assert.equal(await phone.shown('基础精讲').count(), 0);

    // Opens the choice at the current year and takes the one before. Both are worked out from the
    // clock, so in 2030 it would tap 2030 and then 2029.
    await phone.tap(`${new Date().getFullYear()}`);
    await phone.tap(`${new Date().getFullYear() - 1}`);
    await phone.tap('确认');
    await phone.tap('全书精讲');
    await phone.see('评价');
    await phone.leave();
    await phone.see('中级会计实务精品班');
    // Leaving the lessons keeps the choice, but a tap on the tab itself brings back the usual
    // stages.
    await openCentre();
    await phone.see('基础精讲');
    assert.equal(await phone.shown('冲刺串讲').count(), 0);
  });

  test(`the last lesson goes on where the student stopped (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs(student, 3);
    await openCentre();
    await phone.tap('继续学习：第2讲 发出存货的计价方法');
    await phone.see('上次观看到01:15');
    assert.equal((await phone.asked(/v5\/saveRecord/)).length, 1);
  });
}

test('a school that answers carelessly: courses, lessons, a lesson and its paper are as ever', async () => {
  phone = await startPhone();
  await phone.tell({ careless: true });
  await phone.openAs(student, 3);
  await openCentre();
  await phone.see('继续学习：第2讲 发出存货的计价方法');
  // Looks for traces of a missing value in the text of the whole page, as well as for the message
  // of a failed load.
  const isWhole = async () => assert.doesNotMatch(await phone.page.innerText('body'), /undefined|null|NaN|加载失败/);
  await isWhole();
  await phone.tap('基础精讲');
  await phone.page.getByLabel('我知道了', { exact: true }).click();
  await phone.see('第3讲 存货的期末计量与跌价准备');
  await isWhole();
  await phone.tap('播放');
  await phone.tap('知识点');
  await phone.see('难度');
  await phone.tap('互动');
  await phone.see('分享我的心得');
  await isWhole();
  await phone.goBack();
  await phone.see('学习小调查');
  await isWhole();
});

test('a slow, a refusing and an absent school: nobody is told that he has no courses', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/app/v5/getYear', delay: 2000 });
  await phone.openAs(student, 3);
  await openCentre();
  await phone.see('正在加载...');
  await phone.tell({ path: '/app/v5/getYear', status: 503 });
  await phone.tap('财务管理');
  await phone.see('重试');
  // A refusal must not look like an answer without courses; only a retry may be offered.
  assert.equal(await phone.shown('选课后开始学习').count(), 0);
  await phone.tell({ path: '/app/v5/getYear' });
  await phone.tap('重试');
  await phone.see('财务管理VIP全程班');
  // The star stands for every path, so the school seems to be gone altogether. Told again without
  // the drop, it is back.
  await phone.tell({ path: '*', drop: true });
  await phone.tap('经济法');
  await phone.see('重试');
  await phone.tell({ path: '*' });
  await phone.tap('重试');
  // This subject really has no courses, which may be said only now that the school has answered.
  await phone.see('选课后开始学习');
  await phone.tap('选课');
  await phone.page.getByRole('tab', { name: '选课', selected: true }).waitFor();
});
