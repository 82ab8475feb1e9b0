import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import type { WebviewParams } from '../../screens/lessons/rooms/params.ts';
import { openRoute } from '../support/openRoute.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

/** The live lesson that is running, as its launch opens it. */
const roomOf = ({ port }: Phone['school']): WebviewParams => ({
  type: 'course',
  path: `http://localhost:${port}/pages/live-room?room=605106`,
  routeName: '第6讲 固定资产的后续支出',
  lessonId: 5106,
  courseId: 5100,
  oldShiftId: 95_110,
  classRoomId: 605_106,
  isOpen: 0,
  isPublic: 0,
  showPopup: 1,
  sourcePage: 'courseList',
});

async function enterRoom(options: Parameters<typeof startPhone>[0] = {}) {
  phone = await startPhone(options);
  await phone.openAs('13800000003', 3, 'LiveWebview', roomOf(phone.school));
  await inRoom('商品').waitFor();
}
const inRoom = (text: string) => phone.page.frameLocator('iframe >> nth=0').getByText(text, { exact: true });
/** A tap in the page of the room, which knows nothing of double taps around it. */
async function ask(text: string) {
  await phone.page.waitForTimeout(400);
  await inRoom(text).click();
}

for (const os of ['android', 'ios'] as const) {
  test(`a live room with a coupon, goods and questions, to each of which it is still there (${os})`, async () => {
    await enterRoom({ os });
    // What the page holds is lost as soon as it is opened anew.
    await inRoom('商品').evaluate((shown) =>
      shown.after(Object.assign(document.createElement('p'), { textContent: '仍是同一页' })),
    );

    await ask('发优惠券');
    await phone.labelled('领取优惠券').click();
    await phone.see('领取成功！');
    // As fast as a double tap, it would count for nothing.
    await phone.page.waitForTimeout(400);
    await phone.labelled('使用优惠券').click();
    await phone.see('商品描述');
    await phone.goBack();
    await phone.labelled('使用优惠券').waitFor();

    await ask('商品');
    await phone.tap('财务管理公式速记营');
    // It would be heard beside the lesson.
    await phone.labelled('播放视频').waitFor();
    await phone.goBack();
    await phone.see('中级会计实务不定项选择题');
    await (os === 'android' ? phone.back() : phone.labelled('关闭').click());

    await ask('咨询');
    // A page within the page keeps the keys to itself until something beside it is touched.
    await phone.tap('咨询班主任');
    await (os === 'android' ? phone.back() : phone.goBack());
    await inRoom('仍是同一页').waitFor();
  });
}

test('what is asked on leaving is handed in once, also where the network is gone by then', async () => {
  await enterRoom();
  await phone.page.waitForTimeout(1000);
  await phone.page.context().setOffline(true);
  await phone.goBack();
  await phone.tap('提交');
  await phone.see('请选择完毕后提交!');
  for (const stars of await phone.labelled('5星').all()) await stars.click();
  await phone.tap('提交');
  await phone.see('学习中心');
  assert.deepEqual(await phone.asked(/saveResult/), []);
  await phone.page.context().setOffline(false);
  await phone.see('提交成功，感谢您的宝贵意见！');

  await phone.openAs('13800000003', 3, 'LiveWebview', roomOf(phone.school));
  await inRoom('商品').waitFor();
  await phone.page.waitForTimeout(1000);
  await phone.goBack();
  await phone.see('学习中心');
});

test('a page that did not come can be left, and comes with the network', async () => {
  phone = await startPhone({ os: 'ios' });
  const path = `http://localhost:${phone.school.port}/pages/page/single-pages/december/december-student-train-agreement`;
  await phone.openAs('13800000003', 3);
  await phone.see('学习中心');
  await phone.page.context().setOffline(true);
  await phone.page.waitForFunction(openRoute, { routeName: 'webview', params: { path, routeName: '分享协议' } });
  await phone.see('加载失败了');
  await phone.page.context().setOffline(false);
  await phone.page.frameLocator('iframe').getByRole('heading').waitFor();
  await phone.goBack();
  await phone.see('学习中心');
});
