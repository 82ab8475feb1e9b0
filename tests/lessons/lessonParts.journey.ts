import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

async function openLesson() {
  const file = (path: string) => `http://localhost:${phone.school.port}/files/${path}`;
  await phone.openAs('13800000003', 3, 'VideoPlayer', {
    lessonId: 5101,
    courseId: 5100,
    handoutUrl: file('documents/handout.pdf'),
    videoData: { title: '第1讲 存货的初始计量', url: file('videos/lesson.mp4'), id: 5101 },
  });
}

for (const os of ['android', 'ios'] as const) {
  test(`goods and the consultation lie over the lesson (${os})`, async () => {
    phone = await startPhone({ os });
    await openLesson();
    await phone.tap('优惠课程');
    await phone.tap('会计中级考前冲刺班');
    await phone.see('商品描述');
    await phone.leave();
    await phone.see('售后保障');
    await (os === 'ios' ? phone.page.getByLabel('关闭').click() : phone.back());
    await phone.tap('咨询班主任');
    await phone.page.frameLocator('iframe').getByText('在线客服').waitFor();
    await phone.goBack();
    await phone.see('第1讲 存货的初始计量');
  });
}

test('what a student writes about a lesson stays until the school has it, and then comes first', async () => {
  phone = await startPhone();
  await openLesson();
  await phone.tap('互动');
  const add = '/course/app/lessonAppraise/add';
  await phone.tell({ path: add, drop: true });
  await phone.tap('分享我的心得');
  await phone.page.getByPlaceholder('请输入内容').fill('例题很有用');
  await phone.tap('添加');
  await phone.see('评论“例题很有用”可能已经提交');
  await phone.tap('知道了');
  await phone.tell({ path: add, ret: 500, msg: '系统繁忙' });
  await phone.tap('分享我的心得');
  await phone.tap('添加');
  await phone.see('提交失败msg---系统繁忙');
  await phone.tell({ path: add });
  await phone.tap('添加');
  await phone.see('提交成功！');
  await phone.see('例题很有用');
  assert.equal((await phone.asked(/lessonAppraise.getList/)).length, 3);
});

test('a handout that the school refuses says so, and opens the next time', async () => {
  phone = await startPhone();
  const handout = '/files/documents/handout.pdf';
  await phone.tell({ path: handout, status: 503 });
  await openLesson();
  await phone.tap('讲义');
  await phone.see('课件加载失败，请重试！');
  await phone.tell({ path: handout });
  await phone.tap('详情');
  await phone.tap('讲义');
  await phone.page.locator('iframe[title=PDF]').waitFor();
});
