/*
 * Checks the lessons of a stage: how the list keeps its place and its chapters, what homework,
 * live lessons, previews and subscriptions do, and that late or failed answers never open or show
 * the wrong thing. Most tests open the list directly over the home tabs and close the tips that
 * lie over it at first. Where a state needs a fresh list, the page is opened again through its
 * route, which keeps the sign-in. The phone is shared and stopped after each test.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import type { LessonListParams } from '../../screens/courses/lessons/params.ts';
import { openRoute } from '../support/openRoute.ts';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';

const basics = stageOf(5100, 5111, '基础精讲');
const exercises = stageOf(5100, 5112, '习题强化');

/** The stage over the home tabs; a student sees it the first time, when the picture points at the subscription. */
async function openStage(stage: LessonListParams, userPhone = student) {
  await phone.openAs(userPhone, 3, 'Livelist', stage);
  await closeTips();
}
/**
 * Without this the tips would catch the next tap. They come once, so lists opened later in the
 * same test do without it.
 */
const closeTips = () => phone.page.getByLabel('我知道了', { exact: true }).click();

/** The page of the live room. */
const room = () => phone.page.locator('iframe');

for (const os of ['android', 'ios'] as const) {
  test(`the list stays as it is below a report, and a test that was taken shows on the return (${os})`, async () => {
    phone = await startPhone({ os });
    await openStage(basics);
    await phone.see('第2讲 发出存货的计价方法');
    await phone.tap('第二章 固定资产');
    await phone.tap('查看报告');
    await phone.see('考试分析');
    await phone.goBack();
    await phone.see('第4讲 固定资产的入账价值');
    // The second chapter is still the open one after the report, and the first has stayed closed.
    assert.equal(await phone.shown('第2讲 发出存货的计价方法').count(), 0);

    await phone.tap('第一章 存货');
    await phone.shown('课后作业').first().click();
    await phone.see('历次答题');
    await (os === 'android' ? phone.back() : phone.goBack());
    await phone.see('第1讲 存货的初始计量');
    await phone.leave();
    // Waits until the list has gone, since the tabs beneath it could count as visible while it is
    // still sliding away.
    await phone.shown('基础精讲').waitFor({ state: 'detached' });
    assert.equal(await phone.page.getByRole('tab', { name: '学习中心' }).isVisible(), true);
  });
}

test('a chapter opens from its title, wherever in it the last lesson is', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/popup/app/getQuestion', ret: 500 });
  await openStage(basics, '13800000003');
  const title = phone.shown('第一章 存货');
  await title.click();
  // Plays the third lesson, so that the last one the student had lies well down in its chapter.
  await phone.shown('播放').nth(2).click();
  await phone.see('分享好友');
  await phone.back();
  await phone.see('已学习');
  await title.click();
  await phone.shown('播放').first().waitFor({ state: 'detached' });
  await title.click();
  await phone.page.waitForTimeout(1000);
  // Closed and opened again, the chapter must leave its title in view below the header instead of
  // jumping to the last lesson. The second before it lets any scrolling come to rest.
  assert.ok(((await title.boundingBox())?.y ?? 0) > 100);
});

test('of many lessons the last one that the student had comes to the top, and all can be scrolled to', async () => {
  phone = await startPhone();
  const { page } = phone;
  // The place counts from 0 and the name from 1: the last lesson, 90070, has place 70 and is
  // called 第71讲.
  const lessons = Array.from({ length: 100 }, (_, place) => ({
    id: 90_000 + place,
    type: 1,
    lesson_name: `第${place + 1}讲`,
    has_home_worker: 1,
    show_home_worker: 1,
  }));
  const data = { coursedetails: lessons, last_lesson_id: 90_070 };
  await phone.tell({ path: '/app/v5/getCourseLesson', ret: 200, data });
  await phone.openAs(student, 3, 'Livelist', basics);
  const isAtTop = () =>
    page.waitForFunction(() => {
      const [name] = [...document.querySelectorAll('div')].filter(({ textContent }) => textContent === '第71讲');
      // While the lesson isn't in the page the value is 0, which lies outside the range, so the
      // waiting goes on.
      const top = name?.getBoundingClientRect().top ?? 0;
      return top > 90 && top < 150;
    });
  await isAtTop();
  // An old phone holds no more of them than it needs.
  await phone.shown('第1讲').waitFor({ state: 'detached' });

  // Another page over the list and back again must not lose its position.
  await page.waitForFunction(openRoute, { routeName: 'MyCourse' });
  await phone.see('我的订单');
  await phone.back();
  await isAtTop();
  // The wheel scrolls what lies under the pointer, so it has to be over the list.
  await page.mouse.move(180, 400);
  for (const [way, end] of [
    [1, '第100讲'],
    [-1, '第1讲'],
  ] as const) {
    // Far more than the list is long, so each way runs to its end: down to lesson 100, then up to
    // lesson 1.
    await page.mouse.wheel(0, way * 20_000);
    await phone.see(end);
    const place = await phone.shown(end).boundingBox();
    // The lesson must lie inside the screen, not merely exist in the page.
    assert.ok(place && place.y > 0 && place.y < 667);
  }
});

test('homework that is not open says why', async () => {
  phone = await startPhone();
  await openStage(basics);
  await phone.see('第3讲 存货的期末计量与跌价准备');
  // The third homework of the open first chapter, which belongs to its third lesson.
  await phone.shown('课后作业').nth(2).click();
  await phone.see('您没有使用权限！');
  await phone.back();
  await phone.tap('第二章 固定资产');
  await phone.see('第6讲 固定资产的后续支出');
  await phone.shown('课后作业').nth(1).click();
  await phone.tap('我知道了');
  await phone.shown('补短板').first().click();
  await phone.see('请完成课后作业，再进行补短板！');
});

test('a stage never shows the lessons of another one, whatever the school answers', async () => {
  phone = await startPhone({ os: 'ios' });
  await openStage(basics);
  await phone.see('第2讲 发出存货的计价方法');
  await phone.swipeBack();
  await phone.tell({ path: '/app/v5/getCourseLesson', ret: 500, msg: '系统繁忙' });
  // The same page with another stage. As its own lessons are refused, any text of the stage before
  // could only be left over from it.
  await phone.page.waitForFunction(openRoute, { routeName: 'Livelist', params: exercises });
  await phone.see('加载失败了');
  assert.equal(await phone.shown('第2讲 发出存货的计价方法').count(), 0);
  await phone.tell({ path: '/app/v5/getCourseLesson' });
  await phone.tap('重试');
  await phone.see('客观题解题技巧');

  await phone.page.context().setOffline(true);
  await phone.page.waitForFunction(openRoute, { routeName: 'Livelist', params: stageOf(5100, 5113, '考前密训') });
  await phone.see('加载失败了');
  // No tap on retry follows: the list has to load by itself once the network is back.
  await phone.page.context().setOffline(false);
  await phone.see('暂无课程');
});

for (const [who, userPhone] of [
  ['', student],
  [' behind the binding of WeChat', '13800000004'],
] as const) {
  test(`a visitor signs in and his lesson starts${who}`, async () => {
    phone = await startPhone();
    await phone.open();
    await phone.tap('同意');
    await phone.tap('会计中级');
    await phone.see('学习中心');
    const trial = stageOf(5200, 5211, '入门三讲');
    // A visitor may see the lessons of a trial stage; only playing one asks him to sign in.
    await phone.page.waitForFunction(openRoute, { routeName: 'Livelist', params: trial });
    await phone.tap('播放');
    await phone.signInByPassword(userPhone);
    // The second student is first offered the binding of WeChat, and the lesson must start after
    // he has skipped it too.
    if (who) await phone.tap('跳过');
    await phone.see('分享好友');
    await phone.back();
    await closeTips();
    await phone.see('入门三讲');
    await phone.back();
    await phone.tap('首页');
  });
}

test('a live lesson before its time, during it and after it', async () => {
  phone = await startPhone();
  // The minutes count down to the start and are negative after it: 7 is too early, 4 lets the
  // student in, -10 is in the middle of the lesson and -96 gives the replay.
  await phone.tell({ minutesToLive: 7 });
  await openStage(basics);
  await phone.tap('直播预告');
  await phone.see('当前直播暂未开始！');
  // Leaves the page, moves the start and opens the list anew, so that it is drawn with the new
  // time.
  const enter = async (minutesToLive: number) => {
    await phone.back();
    await phone.tell({ minutesToLive });
    await phone.page.waitForFunction(openRoute, { routeName: 'Livelist', params: basics });
  };
  /** Its chapter stays open from now on. */
  const lesson = async () => {
    await phone.see('第7讲 固定资产的减值与处置');
    // The button's name changes with the time, so all three are counted. The open chapter begins
    // with lesson 4, which puts lesson 7 at index 3.
    const buttons = phone.shown(/^(未开始|直播中|播放)$/);
    await buttons.nth(3).click();
  };
  await enter(4);
  await phone.tap('第二章 固定资产');
  await lesson();
  await room().waitFor();
  await phone.back();
  await enter(-10);
  await lesson();
  await room().waitFor();
  await phone.back();
  await enter(-96);
  await lesson();
  await phone.see('直播回放');
});

test('a live lesson that the school refuses, or answers late, opens nothing', async () => {
  phone = await startPhone();
  await openStage(basics);
  await phone.tap('第二章 固定资产');
  const access = '/app/Course/getPublicLiveCloudUserAccess';
  // A refusal is shown together with the school's own reason.
  await phone.tell({ path: access, ret: 500, msg: '直播间已满' });
  await phone.tap('直播中');
  await phone.see('暂无法播放,请联系客服---直播间已满');
  await phone.tell({ path: access, delay: 1500 });
  await phone.page.waitForTimeout(3000);
  await phone.tap('直播中');
  await phone.back();
  // Longer than the 1500 ms of the answer, so it has arrived after the student went back and would
  // have opened the room by now.
  await phone.page.waitForTimeout(2000);
  assert.equal(await room().count(), 0);
});

test('the reminders of a stage, with and without the code of the WeChat account', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await openStage(exercises);
  await phone.page.getByLabel('订阅', { exact: true }).click();
  await phone.tap('转发图片到微信');
  await phone.see('分享成功,请到相册查看！');
  // The picture is put into the album before it is shared, and neither happens twice.
  assert.deepEqual(await phone.asked(/^(album|sharing)$/), ['album', 'sharing']);
  await phone.back();
  await phone.page.waitForFunction(openRoute, { routeName: 'Livelist', params: basics });
  await phone.page.getByLabel('取消订阅').click();
  await phone.see('您已取消订阅!');
  await phone.page.getByLabel('订阅', { exact: true }).click();
  await phone.see('您已订阅精讲导学的全部直播课程');
  await phone.tap('确定');

  // The answer comes while the student is looking at the lecture notes; on his return the button
  // must still have changed.
  await phone.tell({ path: '/app/stageSubscribe/unsubscribe', delay: 1500 });
  await phone.page.getByLabel('取消订阅').click();
  await phone.tap('查看讲义');
  await phone.back();
  await phone.page.getByLabel('订阅', { exact: true }).waitFor();
});

test('a preview plays whatever its address holds', async () => {
  phone = await startPhone();
  await openStage(basics);
  await phone.tap('第二章 固定资产');
  await phone.tap('预习');
  await phone.see('PREVIEW BEFORE CLASS');
  // The length is shown as minutes and seconds, so the preview has really been loaded.
  await phone.see('03:00');
  await phone.tap('我知道了');
  await phone.shown('PREVIEW BEFORE CLASS').waitFor({ state: 'detached' });
});

test('the evaluations of a course, to the last one', async () => {
  phone = await startPhone();
  await openStage(basics);
  await phone.tap('评价 23');
  await phone.see('林间小鹿');
  await phone.page.mouse.move(180, 400);
  // Each pause gives the next evaluations time to load before the wheel turns again; without it
  // the scrolling could stop short of the end.
  for (const wait of [300, 300, 300, 300]) {
    await phone.page.mouse.wheel(0, 3000);
    await phone.page.waitForTimeout(wait);
  }
  await phone.see('已经加载完毕');
});
