import { join } from 'node:path';
import { type Browser, type BrowserContext, type CDPSession, chromium, type Page } from 'playwright-core';
import { openRoute } from '../../tests/support/openRoute.ts';
import { type Phone, startPhone } from '../../tests/support/phone.ts';
import { stageOf } from '../../tests/support/stageOf.ts';
import { serveClient } from '../../tests/support/webClient.ts';

type StorageState = Awaited<ReturnType<BrowserContext['storageState']>>;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const print = (what: string, value: string) => console.log(`${what.padEnd(58)} ${value}`);

/** Counts processor time alone, which other programs hardly change. */
const countTimes = (session: CDPSession) => session.send('Performance.enable', { timeDomain: 'threadTicks' });

/** What the page has taken of it since then, in ms. */
async function timeOf(session: CDPSession, metric: 'TaskDuration' | 'ScriptDuration') {
  const { metrics } = await session.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === metric)?.value ?? 0) * 1000;
}

/**
 * Opens a page anew, nothing kept from before: when it stood there, how much script came before that, and how long the
 * processor worked until nothing more came.
 */
async function opening(browser: Browser, address: string, isShown: () => boolean, storageState?: StorageState) {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 }, storageState });
  const session = await page.context().newCDPSession(page);
  await countTimes(session);
  const scripts: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body().then(({ length }) => length));
  });
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await (await page.waitForFunction(isShown, null, { polling: 'raf' })).evaluate(() => performance.now());
  await page.waitForLoadState();
  // What the home tab fetches from here on is not counted.
  page.removeAllListeners('response');
  const script = (await Promise.all(scripts)).reduce((sum, length) => sum + length, 0);
  await page.waitForLoadState('networkidle');
  const work = await timeOf(session, 'TaskDuration');
  await page.close();
  return { shown, script, work };
}

const launchPicture = () =>
  [...document.images].some(({ src, complete }) => complete && src.includes('placeholderLaunch'));
const blankText = () => document.querySelector('#root')?.textContent === 'blank';

const homeTabs = () => !!document.querySelector('[role=tablist]');
/** The tab's own page; then what the school has for the major. */
const homePage = () => !!document.querySelector('#root')?.textContent?.includes('必备资料');
const homeLessons = () => !!document.querySelector('#root')?.textContent?.includes('长期股权投资一讲通');

async function measureStart() {
  const phone = await startPhone();
  const blank = await serveClient(0, join(import.meta.dirname, '../../.build/blank'));
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });
  await phone.openAs('13800000003', 3);
  await phone.see('学习中心');
  const signedIn = await phone.page.context().storageState();
  const runs: Awaited<ReturnType<typeof opening>>[][] = [[], [], [], [], []];
  for (let run = 0; run < 15; run += 1) {
    runs[0]?.push(await opening(browser, blank.address, blankText));
    runs[1]?.push(await opening(browser, phone.address, launchPicture));
    runs[2]?.push(await opening(browser, phone.address, homeTabs, signedIn));
    runs[3]?.push(await opening(browser, phone.address, homePage, signedIn));
    runs[4]?.push(await opening(browser, phone.address, homeLessons, signedIn));
  }
  await browser.close();
  blank.stop();
  await phone.stop();
  const shown = runs.map((found) => median(found.map((run) => run.shown)));
  const work = runs.map((found) => median(found.map((run) => run.work)));
  const script = runs.map((found) => (found[0]?.script ?? 0) / 1024);
  const compare = ([blank = 1, value = 0]: number[], unit: string) =>
    `${(value / blank).toFixed(2)} × blank (${Math.round(value)} ${unit})`;
  print('opening to the first screen', compare([shown[0] ?? 1, shown[1] ?? 0], 'ms'));
  print('opening to the home tabs, signed in', compare([shown[0] ?? 1, shown[2] ?? 0], 'ms'));
  print("opening to the home tab's content, signed in", compare([shown[0] ?? 1, shown[3] ?? 0], 'ms'));
  print('the same with all that the school has for it', compare([shown[0] ?? 1, shown[4] ?? 0], 'ms'));
  print("the processor's work for a first start", compare([work[0] ?? 1, work[1] ?? 0], 'ms'));
  print("the processor's work for one to the home tab", compare([work[0] ?? 1, work[4] ?? 0], 'ms'));
  print('script loaded at the start', compare([script[0] ?? 1, script[1] ?? 0], 'KB'));
}

/** From a tap until a page that was never opened before shows its first content, in ms. */
async function firstOpening({ page }: Phone, name: string, content: string) {
  const shown = page.evaluate(
    (text) =>
      new Promise<number>((done) => {
        const begin = () => {
          const began = performance.now();
          const look = () =>
            document.body.textContent?.includes(text) ? done(performance.now() - began) : requestAnimationFrame(look);
          look();
        };
        document.addEventListener('click', begin, { once: true, capture: true });
      }),
    content,
  );
  await page.getByText(name, { exact: true }).filter({ visible: true }).first().click();
  return shown;
}

/** Pages behind the tabs, each with a text that it alone shows. */
const pages = [
  ['首页', '长期股权投资一讲通', '课程目录'],
  ['题库', '章节练习', '第一章 存货'],
  ['我的', '我的订单', '订单编号:T10003101'],
] as const;

async function measurePages() {
  const times: number[] = [];
  for (let run = 0; run < 3; run += 1) {
    const phone = await startPhone();
    await phone.openAs('13800000003', 3);
    await phone.see('长期股权投资一讲通');
    for (const [tab, name, content] of pages) {
      await phone.tap(tab);
      await phone.page.waitForTimeout(1000);
      times.push(await firstOpening(phone, name, content));
      await phone.back();
    }
    await phone.stop();
  }
  print(
    "a page's first opening, tap to first content",
    `${Math.round(median(times))} ms, at most ${Math.round(Math.max(...times))}`,
  );
}

/** So much slower than this machine's is the processor of an old phone. */
const slowness = 6;

/** How far a list is scrolled by finger, and how fast a brisk finger is, in points and points a second. */
const [stretch, briskness] = [32_000, 4000];

/**
 * Opens a long list on an old phone and scrolls through it as a finger does: the longest time in which the screen stood
 * still, in ms. Until that is known nothing is looked for on the page, which would hold it up; then it leaps to the last row.
 */
async function longestFrame({ page, see }: Phone, route: Parameters<typeof openRoute>[0], last: string) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowness });
  await page.evaluate(() => {
    const frames = { longest: 0 };
    let last = performance.now();
    const look = (now: number) => {
      frames.longest = Math.max(frames.longest, now - last);
      last = now;
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
    Object.assign(window, { frames });
  });
  await page.waitForFunction(openRoute, route);
  await page.waitForTimeout(3000);
  await session.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 400,
    yDistance: -stretch,
    speed: briskness,
    gestureSourceType: 'mouse',
  });
  const longest = await page.evaluate(() => (window as unknown as { frames: { longest: number } }).frames.longest);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.mouse.move(180, 400);
  for (let step = 0; step < 80; step += 1) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(50);
  }
  await see(last);
  return longest;
}

async function measureLongLists() {
  const phone = await startPhone();
  const lessons = Array.from({ length: 300 }, (_, place) => ({
    id: 90_000 + place,
    type: 1,
    lesson_name: `第${place + 1}讲 长期股权投资`,
    teacher_name: '周老师',
    ishuantuo: '0',
    start_time: '2026-01-05 19:00:00',
    end_time: '2026-01-05 20:30:00',
    video_url: '/files/videos/lesson.mp4',
    has_home_worker: 1,
    show_home_worker: 1,
    has_home_work_privilege: 1,
  }));
  await phone.tell({ path: '/app/v5/getCourseLesson', ret: 200, data: { coursedetails: lessons } });
  await phone.page.route(/appSafe\/order\/orders/, async (route) => {
    const reply = await route.fetch();
    const { data, ...rest } = await reply.json();
    const orders = Array.from({ length: 500 }, (_, place) => ({ ...data[place % data.length], order_no: `T${place}` }));
    await route.fulfill({ response: reply, json: { ...rest, data: orders } });
  });
  await phone.openAs('13800000005', 3);
  await phone.see('长期股权投资一讲通');
  const stage = { routeName: 'Livelist', params: stageOf(5100, 5111, '基础精讲') };
  // The orders come first: over the lessons, their opening would have all of those drawn anew.
  const found = {
    '500 orders': await longestFrame(phone, { routeName: 'MyCourse' }, '订单编号:T499'),
    '300 lessons': await longestFrame(phone, stage, '第300讲 长期股权投资'),
  };
  await phone.stop();
  for (const [list, longest] of Object.entries(found))
    print(`${list} on a processor ${slowness} times slower`, `longest frame ${Math.round(longest)} ms`);
}

/** The script that runs for what is done on the page, in ms. */
async function scriptOf(page: Page, session: CDPSession, act: () => Promise<unknown>) {
  const before = await timeOf(session, 'ScriptDuration');
  await act();
  await page.waitForTimeout(400);
  return (await timeOf(session, 'ScriptDuration')) - before;
}

async function heap(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1024 / 1024;
}

const longChapter = {
  id: 9999,
  chapter_name: '千题练习',
  testcount: 1000,
  doescount: 0,
  diff: 3,
  exam_rate: 3,
  important_degree: 3,
  errorcount: 0,
  collectcount: 0,
  chaptertest_id: null,
};

async function measurePractice() {
  const phone = await startPhone();
  const { page } = phone;
  await phone.tell({ path: '/app/ChapterTest/getAllChapterInfo', ret: 200, data: [longChapter] });
  await phone.openAs('13800000003', 3);
  await phone.tap('题库');
  await page.getByLabel('章节练习').filter({ visible: true }).first().click();
  await phone.see('千题练习');
  const session = await page.context().newCDPSession(page);
  await countTimes(session);
  const open = async () => {
    await page.getByText('章节练习', { exact: true }).filter({ visible: true }).last().click();
    await phone.see('答题卡');
  };
  const leave = async () => {
    await phone.back();
    await phone.see('千题练习');
  };
  await open();
  await phone.tap('我知道了');
  await leave();
  const before = await heap(session);
  const opened = await scriptOf(page, session, open);
  const swipe = async () => {
    await page.mouse.move(300, 300);
    await page.mouse.down();
    await page.mouse.move(150, 302, { steps: 3 });
    await page.mouse.up();
  };
  const taps: number[] = [];
  const swipes: number[] = [];
  for (let question = 0; question < 12; question += 1) {
    const option = page.getByRole('radio').or(page.getByRole('checkbox')).filter({ visible: true }).first();
    taps.push(await scriptOf(page, session, () => option.click()));
    swipes.push(await scriptOf(page, session, swipe));
  }
  const card = await scriptOf(page, session, () => phone.tap('答题卡'));
  await phone.back();
  await leave();
  const after = await heap(session);
  await phone.stop();
  const ms = (value: number) => `${value.toFixed(1)} ms of script`;
  print('1,000 questions: opening them', ms(opened));
  print('1,000 questions: a tap on an option', `${ms(median(taps))}, at most ${Math.max(...taps).toFixed(1)}`);
  print('1,000 questions: a swipe to the next', `${ms(median(swipes))}, at most ${Math.max(...swipes).toFixed(1)}`);
  print('1,000 questions: opening the answer card', ms(card));
  print('memory kept after leaving them', `${(after - before).toFixed(1)} MB`);
}

await measureStart();
await measurePages();
await measureLongLists();
await measurePractice();
