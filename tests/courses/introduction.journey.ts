/*
 * Checks the video that introduces a course: it has to be seen before the first visit, also in
 * full screen, and doesn't come back on the second. A video that can't be loaded offers another
 * try.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

for (const os of ['android', 'ios'] as const) {
  test(`a course is introduced before it is first entered, and not again (${os})`, async () => {
    phone = await startPhone({ os });
    // The school confirms the introduction as seen only after five seconds, so the app can't count
    // on that answer when the course is entered again.
    await phone.tell({ path: '/app/v5/savePop', delay: 5000 });
    await phone.openAs('13800000005', 3);
    await phone.page.getByRole('tab', { name: '学习中心' }).click();
    await phone.tap('重点串讲');
    await phone.see('第一次进入前，请先看完这段介绍');
    await phone.labelled('播放视频').click();
    await phone.see(/^00:0[1-9]$/);
    await phone.labelled('全屏').click();
    await phone.labelled('退出全屏').waitFor();
    assert.equal(await phone.page.getByText('立即学习').filter({ visible: true }).count(), 0);
    // On Android the system's back leaves the full screen first, not the page.
    await (os === 'android' ? phone.back() : phone.labelled('退出全屏').click());
    await phone.tap('立即学习');
    await phone.see('存货与固定资产');
    await phone.leave();
    await phone.see('我的课程');
    await phone.tap('重点串讲');
    await phone.see('存货与固定资产');
  });
}

test('a video that is missing says so, and can be tried again', async () => {
  phone = await startPhone();
  const video = `http://localhost:${phone.school.port}/files/videos/gone.mp4`;
  await phone.openAs('13800000005', 3, 'CourseIntroduction', { courseId: 5300, video });
  await phone.see('视频加载失败，点击重试');
  // The file fails in another way on the second try, with the same message expected.
  await phone.tell({ path: '/files/videos/gone.mp4', status: 503 });
  await phone.tap('视频加载失败，点击重试');
  await phone.see('视频加载失败，点击重试');
  await phone.back();
  await phone.see('专题课');
});
