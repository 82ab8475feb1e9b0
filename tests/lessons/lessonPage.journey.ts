import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

/** The lessons of the first chapter. */
async function openLessons(userPhone: string) {
  await phone.openAs(userPhone, 3, 'Livelist', stageOf(5100, 5111, '基础精讲'));
  await phone.labelled('我知道了').click();
  if (userPhone === '13800000003') await phone.tap('第一章 存货');
}

for (const os of ['android', 'ios'] as const) {
  test(`a lesson with its quiz, handout, practice and paper goes on where it was left (${os})`, async () => {
    phone = await startPhone({ os });
    await openLessons('13800000003');
    await phone.shown('播放').first().click();
    await phone.labelled('全屏').click();
    await phone.tap('1.0x');
    await phone.tap('2.0x');
    await phone.tap('在途物资');
    // The answers stay, whoever taps twice.
    await phone.shown('提交').dblclick();
    await phone.see('正确答案');
    await phone.tap('关闭');

    // The lesson is no longer in full screen.
    await phone.tap('讲义');
    await phone.page.locator('iframe[title=PDF]').waitFor();
    await phone.tap('知识点');
    await phone.labelled('播放外购存货的成本').click();
    await phone.tap('外购存货的成本');
    await phone.tap('207');
    await phone.goBack();
    await phone.see('1/4');

    await phone.goBack();
    await phone.see('学习小调查');
    await phone.labelled('关闭').click();
    await phone.see('已学习');
    await phone.shown('播放').first().click();
    await phone.see(/上次观看到00:4\d/);
    assert.deepEqual((await phone.asked(/CourseIndex.saveRecord/)).length, 5);
  });
}

test("a lesson that was seen begins anew; Android's back button leaves it during the quiz", async () => {
  phone = await startPhone();
  await phone.openAs('13800000005', 3, 'VideoPlayer', {
    lessonId: 5121,
    showPopup: 1,
    showQuePopup: 1,
    videoData: {
      title: '客观题解题技巧',
      url: `http://localhost:${phone.school.port}/files/videos/clip.mp4`,
      playTime: '20',
      id: 5121,
    },
  });
  await phone.see('00:02');
  assert.equal(await phone.page.getByText('上次观看到').count(), 0);
  await phone.see('课堂小测');
  await phone.back();
  await phone.see('学习中心');
});

test('who chooses a place while the video is on its way stays there', async () => {
  phone = await startPhone();
  const file = '/files/videos/lesson.mp4';
  let send = () => {};
  const chosen = new Promise<void>((resolve) => {
    send = resolve;
  });
  await phone.page.route(`**${file}`, async (request) => {
    await chosen;
    await request.continue();
  });
  await phone.openAs('13800000003', 3, 'VideoPlayer', {
    lessonId: 5101,
    videoData: {
      title: '第1讲 存货的初始计量',
      url: `http://localhost:${phone.school.port}${file}`,
      playTime: '120',
      id: 5101,
    },
  });
  await phone.tap('知识点');
  await phone.labelled('播放外购存货的成本').click();
  send();
  await phone.see('00:42');
  assert.equal(await phone.page.getByText('上次观看到').count(), 0);
});

test('no place is lost without a network, and a school that refuses everything leaves the video', async () => {
  phone = await startPhone();
  await openLessons('13800000005');
  const second = phone.shown('播放').nth(1);
  await second.click();
  await phone.see('01:18');
  await phone.page.context().setOffline(true);
  await phone.goBack();
  await phone.see('已学习');
  assert.deepEqual(await phone.asked(/VideoPlayRecord/), []);
  await phone.page.context().setOffline(false);
  await phone.page.waitForTimeout(1000);
  assert.equal((await phone.asked(/VideoPlayRecord/)).length, 1);

  await phone.tell({ path: '*', ret: 500, msg: '系统繁忙' });
  await phone.page.waitForTimeout(2500);
  await second.click();
  await phone.see(/上次观看到01:1[89]/);
  await phone.see('01:20');
  await phone.tell({ path: '*' });
  await phone.goBack();
  await phone.see('已学习');
});
