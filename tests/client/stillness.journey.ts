/*
 * Checks that blocks which arrive late don't push away what the student may be about to tap. Each
 * test delays the school's answers by path, watches the page for movement, opens the app and then
 * looks at the home tab and the learning centre until their last texts are there. What the page
 * recorded comes back as the names that moved and those that stayed still. All tests share one
 * phone, which is stopped after each.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { readPlaces, watchPlaces } from '../support/moves.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

/** Each answer comes at another time, the blocks at the top of a page last. */
const late = {
  '/?service=NApp.Advmsg.GetNewAdvShow': 1500,
  '/course/app/specialCourse/getIndex': 1200,
  '/course/app/publicCourse/getList': 1200,
  '/content/Api/getDownloadListNew': 900,
  '/app/v5/getStructure': 600,
};
/**
 * The two screens differ in size as well as in system, since the layout, and so what could move,
 * depends on both.
 */
const phones = [
  { os: 'android', width: 375, height: 667 },
  { os: 'ios', width: 393, height: 852 },
] as const;

async function start(options: (typeof phones)[number]) {
  phone = await startPhone(options);
  await watchPlaces(phone.page);
  // The delays are told before the app is opened, so that even the first visit meets them.
  for (const [path, delay] of Object.entries(late)) await phone.tell({ path, delay });
}

/** Looks at both tabs until the last answer is there, and tells what has moved meanwhile. */
async function lookAround(lastAtHome: string, ...lastInCentre: string[]) {
  const { page } = phone;
  await phone.labelled(lastAtHome).waitFor();
  await page.waitForTimeout(500);
  await page.getByRole('tab', { name: '学习中心' }).click();
  await page.waitForTimeout(2000);
  for (const text of lastInCentre) await phone.see(text);
  return readPlaces(page);
}

for (const options of phones) {
  test(`late answers move nothing that can be tapped, neither on a first visit nor later (${options.os})`, async () => {
    await start(options);
    await phone.openAs('13800000005', 3);
    for (const visit of ['first', 'second']) {
      const { moved, still } = await lookAround('三个月通关计划', '精选专题', '若找不到已购买课程');
      assert.deepEqual(moved, [], visit);
      for (const name of [
        '公开课',
        '全部专题课',
        '每日一练',
        '思维导图',
        '备考指南',
        '直播预告',
        '全部精选专题',
        '冲刺班',
      ])
        assert(still.includes(name), `${name}, ${visit}`);
      // Only the app is opened again, without a new sign-in; the second round then starts with
      // whatever the first visit left on the phone.
      if (visit === 'first') await phone.open();
    }
  });
}

test('where a major has nothing no gap stays, and from the second start on there is none', async () => {
  await start(phones[0]);
  await phone.openAs('13800000005', 9);
  const top = async (name: string) => (await phone.page.getByText(name, { exact: true }).last().boundingBox())?.y ?? 0;
  await phone.page.getByLabel('智能图谱', { exact: true }).waitFor();
  assert((await top('必备资料')) < 80);
  await lookAround('智能图谱', '我的课程');
  await phone.open();
  assert.deepEqual((await lookAround('智能图谱', '我的课程')).moved, []);
});
