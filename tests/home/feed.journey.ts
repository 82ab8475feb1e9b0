import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const shown = (text: string) => phone.page.getByText(text).filter({ visible: true }).count();
const articles = '/content/Api/GetInfoByCategory';
const more = '更多精彩点击继续...';

for (const os of ['android', 'ios'] as const) {
  test(`articles are read, liked, voted on and looked at; the reader comes back to his place (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000005', 3);
    await phone.tap('学习计划');
    await phone.tap('九十天学习计划');
    await phone.see('免费下载');
    await phone.goBack();
    await phone.labelled('点赞 99').click();
    await phone.labelled('取消点赞 99+').waitFor();
    await phone.tap('清晨，头脑最清楚');
    await phone.see('287票');
    await phone.labelled('查看图片4').dblclick();
    await phone.labelled('图片4').click();
    await phone.tap(more);
    await phone.tap('错题本不是抄题本');
    await phone.see('全部评论');
    await phone.leave();
    await phone.see('2875已看');
    assert.equal(await shown('错题本不是抄题本'), 1);
  });

  test(`a new student sees the guide, its videos and its end (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000003', 3, 'PreschoolGuidanceDom', { majorId: 3, uid: 3 });
    await phone.tap('点击查看更多视频');
    await phone.see('立即观看');
    await phone.labelled('返回').click();
    await phone.tap('立即学习');
    await phone.tap('我知道了');
    await phone.see('热点资讯');
  });
}

test('with a slow or refusing school the newest category wins, and nobody reads that there are no articles', async () => {
  phone = await startPhone();
  await phone.openAs('13800000005', 3);
  await phone.see('热点资讯');
  await phone.tell({ path: articles, delay: 1500, times: 1 });
  await phone.tap('考试动态');
  await phone.tap('学员故事');
  await phone.see('带娃两年');
  await phone.page.waitForTimeout(2000);
  assert.equal(await shown('今年考试报名时间公布'), 0);

  await phone.tell({ path: articles, status: 503 });
  await phone.tap('学习方法');
  await phone.see('加载失败了');
  assert.equal(await shown('当前没有资讯内容'), 0);
  await phone.tell({ path: articles });
  await phone.tap('重试');
  await phone.see('您每天什么时候学习效率最高');
});

test('without a guide the student goes straight on to its end', async () => {
  phone = await startPhone();
  await phone.tell({ path: '/app/v4/getGuide', status: 503 });
  await phone.openAs('13800000003', 3, 'PreschoolGuidanceDom', { majorId: 3, uid: 3 });
  await phone.tap('我知道了');
  await phone.see('热点资讯');
});
