import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { addAddress } from '../support/address.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

/** A phone whose school sends what is empty or missing in odd forms. */
async function start(options?: Parameters<typeof startPhone>[0]) {
  phone = await startPhone(options);
  await phone.tell({ careless: true });
}

/** Sees what a student must see on the page, and nothing that only a program would write. */
async function read(...texts: (string | RegExp)[]) {
  for (const text of texts) await phone.see(text);
  const page = await phone.page.locator('body').innerText();
  assert.deepEqual(page.match(/.*(undefined|null|NaN|\[object).*/g), null);
}

const majors = '/app/College/getCollegesWithMajors';

/** Without majors their choice asks again by itself. */
async function chooseAsVisitor() {
  await phone.tell({ path: majors, ret: 200, data: {} });
  await phone.open();
  await phone.tap('同意');
  await read('正在加载...');
  await phone.tell({ path: majors });
  await read('会计学院', '建工学院');
  await phone.tap('会计中级');
}

const ofMajor3 = {
  首页: [
    '学员福利',
    '长期股权投资一讲通',
    '中级会计实务全书导图',
    '今年考试报名时间公布，这几步别漏掉',
    '已有895人参与',
  ],
  题库: ['距离考试还有', '章节练习', '历年真题'],
  选课: ['会计中级VIP全程班', '更多课程'],
};

const tabs: [string, () => Promise<void>, Record<string, string[]>][] = [
  [
    'a VIP who has practised for weeks',
    () => phone.openAs('13800000005', 3),
    {
      ...ofMajor3,
      学习中心: ['继续学习：第2讲 发出存货的计价方法', '我的课程', '基础精讲'],
      我的: ['每天进步一点点', '我的订单'],
    },
  ],
  [
    'a VIP who begins',
    () => phone.openAs('13800000003', 3),
    { ...ofMajor3, 学习中心: ['我的课程', '基础精讲'], 我的: ['中级一次过', '我的订单'] },
  ],
  ['a visitor', chooseAsVisitor, { ...ofMajor3, 学习中心: ['体验课'], 我的: ['未登录'] }],
  [
    'a student whose major has next to nothing',
    () => phone.openAs('13800000001', 9),
    {
      首页: ['必备资料', '当前暂无资料!'],
      题库: ['距离考试还有', '章节练习'],
      学习中心: ['选课后开始学习'],
      选课: ['暂无商品数据'],
      我的: ['小林同学', '我的订单'],
    },
  ],
];

for (const [who, open, pages] of tabs) {
  test(`the five tabs of ${who}`, async () => {
    await start();
    await open();
    for (const [tab, texts] of Object.entries(pages)) {
      await phone.page.getByRole('tab', { name: tab, exact: true }).click();
      await read(...texts);
    }
  });
}

/** What stands beside a lesson's video. */
const parts = { 知识点: '外购存货的成本', 互动: '分享我的心得' };

test('a course with its lessons: one is watched, and its homework done', async () => {
  await start();
  await phone.openAs('13800000003', 3);
  await phone.tap('学习中心');
  await phone.tap('基础精讲');
  await phone.labelled('我知道了').click();
  await phone.tap('第一章 存货');
  await read('第1讲 存货的初始计量', '第2讲 发出存货的计价方法');
  await phone.tap('播放');
  await read(/00:0[2-9]/, '第1讲 存货的初始计量');
  for (const [part, text] of Object.entries(parts)) {
    await phone.tap(part);
    await read(text);
  }
  await phone.goBack();
  await read('学习小调查');
  await phone.labelled('关闭').click();
  await read('已学习');
  await phone.tap('课后作业');
  await phone.tap('206');
  await read(/^1\/\d+$/);
  await phone.handIn();
  await read('正确率');
  await phone.tap('查看解析');
  await read('正确答案：');
});

test('a paper with its report', async () => {
  await start();
  await phone.openAs('13800000005', 3);
  await phone.tap('题库');
  await phone.tap('历年真题');
  await read('更早的真题');
  await phone.tap('更早的真题');
  await phone.tap('开始练习');
  await read('考前提示');
  await phone.tap('开始考试');
  await read('1/15');
  await phone.tap('A');
  await phone.see('2/15');
  await phone.handIn();
  await read('得分', '不合格');
  await phone.tap('查看解析');
  await read('错题解析');
  await phone.goBack();
  await phone.goBack();
  await read('考试结果：');
  await phone.tap('近两年真题');
  await phone.tap('查看报告');
  await read('得分');
});

test('goods are bought, and their order is looked at', async () => {
  await start({ wechat: 'yes' });
  await phone.openAs('13800000001', 3);
  await phone.tap('选课');
  await phone.tap('会计中级VIP全程班');
  await read('会计中级VIP全程班', '课程目录');
  await phone.tap('立即购买');
  await read('选择课程类型');
  await phone.tap('立即购买');
  await read('添加收货地址');
  await addAddress(phone, '13800000001');
  await read('北京市市辖区海淀区学院路37号', /^合计 ¥\d+$/);
  await phone.tap('立即支付');
  await phone.tap('确认支付');
  await read('激活成功');
  await phone.openAs('13800000001', 3, 'MyCourse');
  await read('会计中级VIP全程班', '激活成功');
  await phone.tap('会计中级VIP全程班');
  await read('订单编号');
});
