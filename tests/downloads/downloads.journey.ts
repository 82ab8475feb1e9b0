/*
 * Drives the download centre from choosing lessons to opening, deleting and losing the files.
 * `openCentre` starts at a stage's lessons, a download fills the list, and `openGroup` then shows
 * what has arrived, so a test calls them in that order. All helpers work on the shared `phone`,
 * which a test must have started. Faults are set with `phone.tell` just before the step that meets
 * them, and `loseNetwork` cuts the school off for the rest of a test.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000003';
const video = '/files/videos/lesson.mp4';
/**
 * Tabs of pages further down can stay in the document, hence the filter for the visible one. The
 * exact name keeps 下载 from matching 我的下载.
 */
const tab = (name: string) => phone.page.getByRole('tab', { name, exact: true }).filter({ visible: true }).click();

/** The download centre over the list of a stage's lessons. */
async function openCentre(course = 5100, stage = 5111, name = '基础精讲') {
  await phone.openAs(student, 3, 'Livelist', { ...stageOf(course, stage, name), canDownload: 1 });
  await phone.see('第一章 存货');
  // The picture that points at the subscription, which an expired course doesn't have.
  if (course === 5100) await phone.labelled('我知道了').click();
  // Labels match in part unless told otherwise, so without `exact` this could also hit 已下载.
  await phone.page.getByLabel('下载', { exact: true }).click();
  await phone.see('确认下载');
}

/** Opens a group of the downloads, which lie open. */
async function openGroup(name = '基础精讲') {
  await tab('我的下载');
  await phone.tap(name);
  await phone.see('下载详情');
}

/** Nothing of the school can be reached any more, also after a new start. */
async function loseNetwork() {
  // Replaces the browser's own answer about the network. It is run in the present page and also
  // registered as an init script, because a reload would otherwise bring the real value back.
  const unplug = () => void Object.defineProperty(navigator, 'onLine', { get: () => false });
  await phone.page.addInitScript(unplug);
  await phone.page.evaluate(unplug);
  // The flag alone stops no request, so whatever still goes to the school's port is aborted as
  // well.
  await phone.page.route(`http://localhost:${phone.school.port}/**`, (route) => route.abort());
}

for (const os of ['android', 'ios'] as const) {
  test(`three files arrive although one breaks off, and open later without a network (${os})`, async () => {
    phone = await startPhone({ os });
    await openCentre();
    await phone.tap('第1讲 存货的初始计量');
    await phone.tap('第2讲 发出存货的计价方法');
    await tab('讲义');
    await phone.tap('第1讲 存货的初始计量');
    await phone.tap('第3讲 存货的期末计量与跌价准备');
    // Two videos and one handout are chosen already, which makes this the fourth and it is turned
    // down.
    await phone.see('最多一次下载3个！');
    // One video breaks off halfway, and only once, so the retry can succeed.
    await phone.tell({ path: video, takes: 300, breaksAt: 0.5, times: 1 });
    await phone.shown('确认下载').dblclick();
    await phone.see('下载失败，请点击重新下载！');
    // The break holds up the whole queue: all three files wait for a retry, and one tap on 重新下载
    // further down sets them going together.
    assert.equal(await phone.shown('重新下载').count(), 3);
    await (os === 'android' ? phone.back() : phone.goBack());
    await phone.see(/离开当前页面可能导致下载失败/);
    await phone.tap('取消');
    await phone.tap('重新下载');
    await phone.see('当前没有正在下载的文件！');

    await loseNetwork();
    await phone.open();
    await tab('我的');
    await phone.tap('我的下载');
    // Two videos and one handout make up the three chosen files; this is read after a new start
    // without the network, thus from the phone.
    await phone.see('视频文件2个，讲义文件1个');
    await openGroup();
    await phone.shown('第2讲 发出存货的计价方法').dblclick();
    // A picture of the player would not be enough: the time must run on, which shows that the
    // stored video really plays.
    await phone.page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.3);
    await phone.leave();
    await phone.see('下载详情');
    await tab('讲义');
    await phone.tap('第1讲 存货的初始计量');
    await phone.see('分享');
    // A `blob:` address means that the handout is shown from data the page holds, not loaded from
    // the school.
    await phone.page.locator('iframe[src^="blob:"]').waitFor();
  });
}

test('a live lesson counts once, mobile data is asked for, and a refused file makes way for the next', async () => {
  phone = await startPhone({ network: 'cellular' });
  await openCentre();
  const access = '/app/Course/getPublicLiveCloudUserAccess';
  await phone.tap('第5讲 折旧方法与例题');
  await phone.see('当前课程未获取到下载数据！');
  await phone.tap('第9讲 无形资产的摊销');
  await phone.see('当前课程还未上课，暂无法下载！');
  // Holds the answer back so that the second tap falls into the time of waiting. The forced click
  // skips the browser driver's checks, so it is sent even if something covers the lesson.
  await phone.tell({ path: access, delay: 1000 });
  const live = phone.shown('第4讲 固定资产的入账价值');
  await live.click();
  await live.click({ force: true });
  await phone.page.getByLabel('已选择').waitFor();
  // Two requests are right for the taps above; the repeated tap on the live lesson would make a
  // third.
  assert.equal((await phone.asked(/getPublicLiveCloudUserAccess/)).length, 2);

  await phone.tap('第1讲 存货的初始计量');
  await phone.tap('确认下载');
  await phone.see('您当前处于移动网络，将使用流量下载，是否继续？');
  await phone.tap('取消');
  // Declining mobile data must leave the choice alone: the live lesson and the first one are both
  // still marked.
  assert.equal(await phone.page.getByLabel('已选择').count(), 2);
  // The 404 is given once and so hits the file that is fetched first, the live lesson. It is
  // dropped from the list, and the next file gets the normal answer, which leaves one lesson
  // marked 已下载 at the end.
  await phone.tell({ path: video, status: 404, times: 1 });
  await phone.tap('确认下载');
  await phone.tap('确定');
  await phone.see('“第4讲 固定资产的入账价值”无法下载，已从下载列表移除！');
  await phone.see('当前没有正在下载的文件！');
  await phone.goBack();
  await phone.page.getByLabel('已下载').waitFor();
  assert.equal(await phone.page.getByLabel('已下载').count(), 1);
});

test('files go with a tap or from outside, and a late answer opens nothing', async () => {
  phone = await startPhone();
  await openCentre();
  for (const lesson of ['第1讲 存货的初始计量', '第2讲 发出存货的计价方法', '第3讲 存货的期末计量与跌价准备'])
    await phone.tap(lesson);
  await phone.tap('确认下载');
  await phone.see('当前没有正在下载的文件！');

  // The permission is answered after 1500, when the student has long gone back. The wait of 1800
  // outlasts it, so a page opened by the late answer would be counted.
  await phone.tell({ path: '/checkDownloadPermission', delay: 1500 });
  await tab('我的下载');
  await phone.tap('基础精讲');
  await phone.goBack();
  await phone.see('下载中心');
  await phone.page.waitForTimeout(1800);
  assert.equal(await phone.shown('下载详情').count(), 0);
  await phone.tell({ path: '/checkDownloadPermission' });

  await phone.tap('确认下载');
  await openGroup();
  await phone.tap('编辑');
  await phone.tap('第1讲 存货的初始计量');
  await phone.see('编辑状态下不能打开视频！');
  await phone.page.getByRole('checkbox', { name: '第1讲' }).click();
  await phone.tap('删除');
  await phone.tap('确定');
  await phone.see('编辑');
  // Three files were there and one was deleted, so two are left.
  assert.equal(await phone.shown(/^第\d讲/).count(), 2);

  // Takes a file away behind the app's back, in the browser's private storage. The folders are
  // fetched without creating them, so the test fails here if the app stores its videos under other
  // names.
  await phone.page.evaluate(async () => {
    let folder = await navigator.storage.getDirectory();
    for (const name of ['Tarvel', 'course', 'video']) folder = await folder.getDirectoryHandle(name);
    await folder.removeEntry('5102-lesson.mp4');
  });
  await phone.goBack();
  // Of the two videos left one has just vanished from the storage. The list has to count what is
  // really there, which is one.
  await phone.see('视频文件1个，讲义文件0个');
});

test('what belongs to an expired course opens no more, also without a network, but customer service does', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await openCentre(5400, 5411, '全书精讲');
  await tab('讲义');
  await phone.tap('第1讲 存货概述');
  await phone.tap('确认下载');
  await phone.see('当前没有正在下载的文件！');
  await openGroup('全书精讲');
  await phone.tap('第1讲 存货概述');
  await phone.see('课程已到期，您下载的文件不支持访问。详情请咨询客服！');
  await phone.tap('咨询客服');
  await phone.page.waitForTimeout(300);
  // The pause gives a second call time to show up; exactly one opening of WeChat is allowed.
  assert.deepEqual(await phone.asked(/^wechat$/), ['wechat']);

  // The page isn't loaded anew here, so the refusal must come from what the app knows already
  // about the expired course.
  await loseNetwork();
  await phone.goBack();
  await phone.tap('全书精讲');
  await phone.tap('第1讲 存货概述');
  await phone.see('课程已到期，您下载的文件不支持访问。详情请咨询客服！');
});
