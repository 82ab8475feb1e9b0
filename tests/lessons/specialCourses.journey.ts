import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const scroll = async (distance: number) => {
  await phone.page.mouse.move(190, 400);
  await phone.page.mouse.wheel(0, distance);
};

for (const os of ['android', 'ios'] as const) {
  const back = () => (os === 'ios' ? phone.goBack() : phone.back());

  test(`a special course leads to its live room, a replay and a recorded lesson, and back to its lessons (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000003', 3, 'SpecialCourseList');
    await phone.tap('长期股权投资一讲通');
    await phone.see('六次课，从初始计量讲到处置');
    await phone.tap('课程目录');
    for (const [button, lesson] of [
      ['播放', '先导课：三种投资关系'],
      ['回放', '初始计量'],
    ] as const) {
      await phone.tap(button);
      await phone.page.locator('video').waitFor();
      await phone.see(lesson);
      await back();
      await phone.see('课程目录');
    }
    await phone.tap('直播中');
    await phone.page.frameLocator('iframe').getByText('成本法与权益法').first().waitFor();
    await phone.tap('返回');
    await phone.see('课程目录');
  });
}

test('a student is reminded of a lesson, unless the school refuses or wants the code scanned first', async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3, 'SpecialCourseDetails', { specialId: 801, title: '长期股权投资一讲通' });
  await phone.tap('课程目录');
  await phone.see('421人预约');
  await phone.tell({ path: '/course/app/publicCourse/subscribe', ret: 500, times: 1 });
  await phone.tap('预约');
  await phone.page.waitForTimeout(500);
  await phone.see('421人预约');
  await phone.tap('预约');
  await phone.see('已预约成功');
  await phone.see('422人预约');
  await phone.tap('预约');
  await phone.see('请在微信中打开，识别二维码并关注公众号');
  await phone.back();
  await phone.tap('已预约');
  await phone.see('已取消预约');
});

test('without a network or with a refusing school every page says so, can be left, and loads once it can', async () => {
  phone = await startPhone();
  const list = '/course/app/specialCourse/getList';
  const course = '/course/app/specialCourse/getDetail';
  await phone.tell({ path: list, drop: true });
  await phone.openAs('13800000003', 3, 'SpecialCourseList');
  await phone.see('加载失败了，请稍候重试!');
  await phone.tell({ path: list });
  await phone.tap('重试');
  await phone.see('长期股权投资一讲通');
  await phone.tell({ path: list, status: 503 });
  await scroll(5000);
  await phone.see('加载失败了，点击重试');
  await phone.tell({ path: list });
  await phone.tap('加载失败了，点击重试');
  await phone.see('借款费用资本化');
  await scroll(5000);
  await scroll(5000);
  await phone.see('答题卡与草稿纸');

  await phone.tell({ path: course, ret: 500, msg: '系统繁忙' });
  await phone.tap('答题卡与草稿纸');
  await phone.see('加载失败了，请稍候重试!');
  await phone.goBack();
  await phone.see('答题卡与草稿纸');
  assert.equal(await phone.page.getByText('重试').filter({ visible: true }).count(), 0);
});
