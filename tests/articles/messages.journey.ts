import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

/** What stands beside the name of a kind of messages. */
const unread = (kind: string, count: string) =>
  phone.page.getByText(kind, { exact: true }).locator('..').getByText(count, { exact: true }).waitFor();
const openFirst = () => phone.tap('查看详情');

test('a visitor reads his messages one by one and all at once, and the counts follow', async () => {
  phone = await startPhone();
  await phone.open();
  await phone.tap('同意');
  await phone.tap('会计中级');
  await phone.labelled('消息，17条未读').click();
  await unread('课程通知', '5');
  await phone.tap('课程通知');
  await phone.see('今晚有直播');
  assert.equal(await phone.labelled('未读').count(), 5);
  await openFirst();
  await phone.see('记得提前五分钟进入直播间');
  await phone.back();
  await phone.labelled('未读').nth(3).waitFor();
  await phone.back();
  await unread('课程通知', '4');

  await phone.tap('优惠活动');
  await phone.tap('更多精彩点击继续...');
  await phone.see('好友助力免费领');
  await phone.tap('一键已读');
  await phone.see('成功');
  assert.equal(await phone.labelled('未读').count(), 0);
  await phone.goBack();
  await phone.goBack();
  await phone.labelled('消息，6条未读').waitFor();
});

test('nothing counts as read that the school has not marked, and every page can be left', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.openAs('13800000005', 3, 'MessageCenter');
  await unread('课程通知', '3');
  await phone.tell({ path: '/?service=NApp.Advmsg.getAdvmsgListNew', status: 503, times: 1 });
  await phone.tap('课程通知');
  await phone.tap('重试');
  await phone.see('今晚有直播');

  await phone.tell({ path: '/?service=NApp.Advmsg.SetReadAll', ret: 500 });
  await phone.tell({ path: '/?service=NApp.Advmsg.setReadStatusNew', ret: 500 });
  await phone.tap('一键已读');
  await openFirst();
  await phone.see('记得提前五分钟进入直播间');
  await phone.swipeBack();
  await phone.see('讲义更新');
  assert.equal(await phone.labelled('未读').count(), 3);

  await phone.tell({ path: '*', delay: 6000 });
  await phone.goBack();
  await unread('课程通知', '3');
  await phone.tap('系统公告');
  await phone.see('正在加载');
  await phone.goBack();
  await phone.goBack();
  await phone.tap('名师');
  await phone.see('正在加载，请稍后！');
  await phone.goBack();
  await phone.see('热点资讯');
});

for (const os of ['android', 'ios'] as const) {
  test(`a student meets a teacher, his goods and articles, and writes him a blessing (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000005', 3, 'TeachList');
    await phone.tap('陈静怡');
    await phone.labelled('展开简介').click();
    await phone.tap('推荐书课');
    await phone.tap('会计中级VIP全程班');
    await phone.see('主讲教师');
    await phone.goBack();
    await phone.tap('备考干货');
    await phone.labelled('点赞 99').click();
    await phone.labelled('取消点赞 99+').waitFor();
    await phone.tap('中级考试大纲变化一览');
    await phone.see('三科的变化如下');
    await phone.leave();

    await phone.tell({ minutesToAnswer: 0 });
    await phone.tap('学员评价');
    await phone.tap('立即评价');
    await phone.tap('中级会计实务VIP全程班');
    await phone.labelled('我的祝福').fill('加我微信');
    await phone.labelled('立即发送').click();
    await phone.see('发送失败，祝福中含有联系方式');
    await phone.labelled('我的祝福').fill('祝老师桃李满天下');
    await phone.tell({ path: '/course/app/Teacher/addTeacherBless', drop: true });
    await phone.labelled('立即发送').click();
    await phone.see('祝福“祝老师桃李满天下”可能已经提交');
    await phone.tap('知道了');
    await phone.tell({ path: '/course/app/Teacher/addTeacherBless' });
    await phone.labelled('立即发送').click();
    await phone.see('添加评论成功');
    await phone.see('祝老师桃李满天下');
  });
}
