import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const article = '/content/Api/GetNewInfoDetail';
const save = '/content/Api/SaveInfoComment';

async function scrollDown() {
  await phone.page.mouse.move(180, 300);
  await phone.page.mouse.wheel(0, 5000);
}
async function write(text: string, pause = 0) {
  await phone.tap('说点什么...');
  await phone.page.waitForTimeout(pause);
  await phone.labelled('评论').last().fill(text);
  await phone.tap('添加');
}

for (const os of ['android', 'ios'] as const) {
  test(`an article is liked and commented on, another opened from its advert, and back (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.openAs('13800000005', 3, 'ArticleDetail', { infoId: 9001 });
    await phone.see('今年考试报名时间公布');
    await phone.labelled('点赞 99+').click();
    await phone.labelled('取消点赞 99+').waitFor();
    // The advert that is due after three seconds waits for him.
    await write('报名成功，感谢提醒！', 3500);
    await phone.see('添加评论成功！');
    await phone.labelled('评论 24').waitFor();
    await phone.labelled('查看详情').last().click();
    await phone.see('上班族备考，难的不是');
    await phone.page.getByText('报名成功，感谢提醒！').waitFor({ state: 'hidden' });
    await phone.leave();
    await phone.see('报名成功，感谢提醒！');
    await phone.labelled('取消点赞 99+').waitFor();
  });
}

test('a vote and a comment that did not get through are told, and the text is still there', async () => {
  phone = await startPhone();
  await phone.openAs('13800000005', 3, 'ArticleDetail', { infoId: 9006 });
  await phone.tell({ path: '/Api/Choose', ret: 500, times: 1 });
  await phone.tap('午休，见缝插针');
  await phone.see('数据异常，投票失败');
  await phone.tap('午休，见缝插针');
  await phone.see('98票');

  await phone.tell({ path: save, drop: true });
  await write('我是早起型');
  await phone.see('评论“我是早起型”可能已经提交');
  await phone.tap('知道了');
  await phone.tell({ path: save });
  await phone.tap('说点什么...');
  await phone.tap('添加');
  await phone.see('添加评论成功！');
  await phone.see('我是早起型');

  // The first press takes the keyboard away, the second the sheet.
  await phone.tap('说点什么...');
  await phone.labelled('评论').last().click();
  await phone.back();
  await phone.back();
  await phone.page.getByText('取消').waitFor({ state: 'hidden' });
  await phone.see('全部评论');
});

test('an article and its older comments can be asked for again; its video leaves full screen before its page', async () => {
  phone = await startPhone();
  await phone.tell({ path: article, status: 503 });
  await phone.openAs('13800000005', 3, 'ArticleDetail', { infoId: 9007 });
  await phone.see('加载失败了');
  await phone.tell({ path: article });
  await phone.tap('重试');
  await phone.see('全部评论');

  await phone.tell({ path: article, ret: 500, msg: '系统繁忙', times: 1 });
  await scrollDown();
  await phone.tap('加载失败了，点击重试');
  await phone.page.getByText('加载失败了，点击重试').waitFor({ state: 'hidden' });
  await scrollDown();
  await phone.see('没有更多数据了！');

  await phone.page.mouse.wheel(0, -5000);
  await phone.labelled('全屏').click();
  await phone.labelled('分享').waitFor({ state: 'hidden' });
  await phone.back();
  await phone.labelled('分享').waitFor();
});

test("an advert's article leads on to another, and back", async () => {
  phone = await startPhone();
  await phone.openAs('13800000005', 3, 'AdvertisementModalView', { infoId: 9003 });
  await phone.see('怎么领取');
  await phone.labelled('报名提醒').click();
  await phone.page.getByText('怎么领取').waitFor({ state: 'hidden' });
  await phone.labelled('领取讲义').waitFor();
  await phone.goBack();
  await phone.see('怎么领取');
});
