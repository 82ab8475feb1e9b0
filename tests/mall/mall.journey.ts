import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000001';
const openGoods = (goodsId: number, user = student) =>
  phone.openAs(user, 3, 'newGoodsDetail', { goodsId, originalPage: '商城' });
const seeChosen = (name: string) => phone.page.getByRole('radio', { name, exact: true, checked: true }).waitFor();
/** Two taps on a button: the first opens the sheet with types and subjects, the second orders. */
async function buy(button: string) {
  await phone.tap(button);
  await phone.see('选择课程类型');
  await phone.tap(button);
}

const log = async (): Promise<{ event?: string; url?: string }[]> =>
  (await fetch(`http://localhost:${phone.school.port}/log`)).json();

const detail = '/newpay/app/goods/detailNew';
const claim = '/newpay/appSafe/coupons/receiveCoupon';

test('a visitor looks at the shelves and is asked to sign in', async () => {
  phone = await startPhone();
  await phone.open();
  await phone.tap('同意');
  await phone.tap('税务师');
  await phone.page.getByLabel('关闭').last().click();
  await phone.tap('选课');
  await phone.tap('税务师入门体验课');
  await phone.see('您没有使用权限，请登录后进行体验！');
  await phone.tap('确认');
  await phone.see('忘记密码');
});

for (const os of ['android', 'ios'] as const) {
  const back = () => (os === 'ios' ? phone.goBack() : phone.back());

  test(`from the shelves through all that is said of goods to the order, and back (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ careless: os === 'ios' });
    await phone.openAs(student, 3);
    await phone.tap('选课');
    await phone.tap('图书教辅');
    await phone.see('会计中级应试指南');
    await phone.tap('会计中级');
    await phone.tap('会计初级');
    await phone.see('初级会计冲刺拼团课');
    await phone.tap('会计中级VIP全程班');

    await phone.tap('特色服务');
    await phone.see('课后作业');
    await phone.labelled('关闭').click();
    await phone.tap('备考方案');
    await phone.see(/^第一阶段：打基础/);
    await phone.tap('课程目录');
    await phone.labelled('试听存货的初始计量').click();
    await phone.labelled('视频').waitFor();
    await back();
    await phone.tap('查看全部');
    await phone.see('阿哲');
    await buy('立即购买');
    await phone.see('合计 ¥1980');
    await back();
    await phone.see('商品描述');
    await back();
    await phone.see('初级会计冲刺拼团课');
  });

  test(`a group buy both ways, and a team to gather (${os})`, async () => {
    phone = await startPhone({ os, wechat: 'yes' });
    await openGoods(606);
    await buy('¥359 原价购买');
    await phone.see('合计 ¥359');
    await back();
    await buy('¥259 发起拼团');
    await phone.see('合计 ¥259');

    await phone.tell({ friends: 2 });
    await openGoods(613);
    await phone.tap('邀3人组队免费领');
    await phone.see(/^已有2人加入，再有1人组队/);
    await phone.tap('点击分享');
    await phone.page.getByText('点击分享').waitFor({ state: 'detached' });

    await phone.tell({ path: '/newpay/app/share/shareInfo', delay: 1500 });
    await openGoods(607);
    await phone.labelled('关闭').click();
    await phone.tap('立即购买');
    await phone.tap('公司法律制度');
    await phone.tap('邀5人组队免费领');
    await phone.see('点击分享');
  });

  test(`a coupon of each style is claimed once and leads to what it is for (${os})`, async () => {
    phone = await startPhone({ os });
    await openGoods(603);
    await phone.see('8.3折');
    await phone.tell({ path: claim, delay: 500 });
    await phone.page.getByText('立即领取').nth(3).dblclick();
    await phone.see('领取成功！');
    await seeChosen('收入与所得税');
    await phone.tap('立即购买');
    await phone.see('合计 ¥199.5');

    await openGoods(607);
    await phone.labelled('查看详情').dblclick();
    await phone.see('优惠券倒计时');
    await phone.labelled('使用优惠券').click();
    await seeChosen('合同法律制度');
    assert.equal((await phone.asked(/receiveCoupon/)).length, 2);
  });
}

test('goods whose office forgot most of their page can be bought all the same', async () => {
  phone = await startPhone();
  await openGoods(699);
  await phone.labelled('关闭').click();
  await buy('立即购买');
  await phone.see('合计 ¥10');
});

test('friends are invited to the group that is still open', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await openGoods(606, '13800000005');
  await phone.tap('¥259 发起拼团');
  await phone.tap('微信');
  await phone.page.getByText('朋友圈').waitFor({ state: 'detached' });
  assert.ok((await log()).some(({ url }) => url?.endsWith('?groupId=10005101&goodId=606')));
});

test('a video left for a picture stands still, and each opening of a tab counts once', async () => {
  phone = await startPhone();
  await openGoods(601);
  const scrollTo = (page: number) =>
    phone.labelled('视频').evaluate((video, place) => {
      let strip = video.parentElement;
      while (strip && strip.scrollWidth <= 2 * strip.clientWidth) strip = strip.parentElement;
      if (strip) strip.scrollLeft = place * strip.clientWidth;
    }, page);
  await phone.labelled('暂停').first().waitFor();
  await scrollTo(1);
  await phone.see('2/4');
  await scrollTo(0);
  await phone.see('1/4');
  await phone.labelled('播放').first().waitFor();

  for (const tab of ['课程目录', '课程目录', '课程介绍', '课程目录']) await phone.tap(tab);
  await phone.labelled('试听存货的初始计量').waitFor();
  assert.equal((await log()).filter(({ event }) => event === 'GoodsAuditionList').length, 2);
});

test('the choice outlives its sheet, and a look elsewhere while that is open', async () => {
  phone = await startPhone();
  await openGoods(603);
  await phone.see('可用优惠券');
  await phone.back();
  await phone.page.waitForTimeout(400);
  await phone.page.getByText('立即购买').dblclick();
  await phone.tap('全部专题');
  await phone.labelled('收起').click();
  await phone.tap('立即购买');
  await seeChosen('全部专题');
  await phone.back();
  await phone.page.getByText('选择课程类型').waitFor({ state: 'detached' });
  await phone.tap('立即购买');
  await phone.tap('课程咨询');
  await phone.goBack();
  await phone.see('可用优惠券');
  await phone.back();
  await seeChosen('全部专题');
  await phone.tap('立即购买');
  await phone.see('合计 ¥499');
});

test('a slow, a refusing and an absent school: what was loaded stays, and only a refusal empties the page', async () => {
  phone = await startPhone();
  await phone.tell({ path: detail, drop: true });
  await openGoods(601);
  await phone.see('加载失败了，请稍候重试!');
  await phone.labelled('分享').click();
  await phone.see('数据加载失败，请检查网络！');
  await phone.tell({ path: detail });
  await phone.tap('重试');
  await phone.see('主讲教师');

  await phone.tap('课程咨询');
  await phone.tell({ path: detail, drop: true });
  await phone.goBack();
  await phone.tap('立即购买');
  await phone.page.context().setOffline(true);
  await phone.tap('立即购买');
  await phone.see('购买失败，当前无网络状态，请检查网络');
  await phone.page.context().setOffline(false);
  await phone.tap('立即购买');
  await phone.see('合计 ¥1980');

  await phone.tell({ path: detail, ret: 500, msg: '商品已下架' });
  await phone.back();
  await phone.see('暂无该商品！');
  await phone.back();
  await phone.tell({ path: '/newpay/app/goods/pack', ret: 500, data: [] });
  await phone.tap('选课');
  await phone.see('暂无商品数据');
});
