import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const video = () =>
  phone.page.evaluate(() => {
    const { currentTime: time = 0, playbackRate: speed, paused } = document.querySelector('video') ?? {};
    return { time, speed, paused };
  });
const reaches = (time: number) =>
  phone.page.waitForFunction((wanted) => (document.querySelector('video')?.currentTime ?? 0) >= wanted, time);

/** Taps the slider at a share of its length, no sooner than a hand gets there. */
async function seek(share: number) {
  await phone.page.waitForTimeout(600);
  const slider = await phone.labelled('播放进度').boundingBox();
  const { x, y, width, height } = slider ?? { x: 0, y: 0, width: 0, height: 0 };
  await phone.page.mouse.click(x + share * width, y + height / 2);
}
/** With a finger: unlike a mouse, it tells its moves to what lay under it when it came down. */
async function swipe([x, y]: [number, number], [dx, dy]: [number, number], shows: string | RegExp) {
  const hand = await phone.page.context().newCDPSession(phone.page);
  await hand.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let step = 1; step <= 6; step += 1) {
    const touchPoints = [{ x: x + (step * dx) / 6, y: y + (step * dy) / 6 }];
    await hand.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
    await phone.page.waitForTimeout(30);
  }
  await phone.see(shows);
  await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

for (const os of ['android', 'ios'] as const) {
  test(`the analysis videos of a chapter follow each other, also in full screen (${os})`, async () => {
    phone = await startPhone({ os });
    const chapter = { typeid: '5', examName: '第一章 存货', chapterName: '', chapterid: 3101 } as const;
    await phone.openAs('13800000003', 3, 'TikuChapterall', chapter);
    await phone.see('1/8');
    const cover = phone.labelled('播放视频解析');
    while (!(await cover.count())) {
      await phone.swipeOn();
      await phone.page.waitForTimeout(400);
    }
    await cover.click();
    await phone.see('试题目录');
    await phone.labelled('自动连播').click();
    await reaches(0.5);
    await seek(0.9);
    await phone.see('3秒后跳转到下一题');
    await phone.see('试题目录');
    await reaches(0.5);

    await phone.labelled('全屏').dblclick();
    assert.equal(await phone.page.getByText('试题目录').filter({ visible: true }).count(), 0);
    await phone.labelled('倍速 1.0x').click();
    await phone.tap('2.0x');
    assert.equal((await video()).speed, 2);
    await seek(0.9);
    await phone.page.waitForFunction(() => document.querySelector('video')?.playbackRate === 1);
    await phone.swipeBack();
    await phone.labelled('退出全屏').waitFor();
    await (os === 'android' ? phone.back() : phone.goBack());
    await phone.see('试题目录');
    await phone.goBack();
    await phone.see('背题模式');
  });
}

test('swipes over a video change the volume, the brightness and the position', async () => {
  phone = await startPhone();
  await phone.openAs('13800000005', 3, 'LearningAssistanceDom', { pageType: '学前必读' });
  await phone.tap('立即观看');
  await phone.see('第一轮按章节，第二轮做错题，第三轮限时测试。');
  await reaches(0.5);
  await swipe([360, 170], [0, -100], /^([6-9]\d|100)%$/);
  await swipe([20, 110], [0, 100], /^[1-4]?\d%$/);
  await phone.labelled('暂停视频').click();
  const before = await video();
  assert.equal(before.paused, true);
  // Begins on the sign in the middle, which makes way.
  await swipe([187, 140], [180, 0], /^00:\d\d$/);
  const { time, paused } = await video();
  // As far as the finger went, however many moves that took.
  assert.ok(time > before.time + 7 && time < before.time + 10 && !paused);
});

test('a part of a lesson explains a knowledge point, and can be seen again', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.openAs('13800000003', 3, 'KnowledgePointView', { sourcePage: 'errorExercises', knowledgeId: 3101504 });
  await phone.labelled('播放视频解析').click();
  await reaches(30);
  // Just past its end.
  await seek(0.26);
  await phone.tap('重新播放');
  await reaches(30);
  assert.ok((await video()).time < 39);
  await phone.swipeBack();
  await phone.see('知识点扩展');
});

test('a video that the school does not give can be left', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/files/videos/lesson.mp4', status: 503 });
  await phone.openAs('13800000003', 3, 'KnowledgePointView', { sourcePage: 'errorExercises', knowledgeId: 3101504 });
  await phone.labelled('播放视频解析').click();
  await phone.page.getByText('返回重试').click();
  await phone.see('知识点扩展');
});
