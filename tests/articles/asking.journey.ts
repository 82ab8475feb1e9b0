import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const write = (text: string) => phone.labelled('问题描述:').fill(text);
const asked = async (call: string) => (await phone.asked(new RegExp(`${call}$`))).length;

for (const os of ['android', 'ios'] as const) {
  test(`a question about the question bank goes out with pictures, is answered and followed up (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ minutesToAnswer: 0 });
    await phone.openAs('13800000003', 3, 'TikuChapterlist');
    await phone.see('第一章 存货');
    await phone.shown('章节练习').last().click();
    await phone.tap('我知道了');
    await phone.tap('B');
    await phone.tap('答疑');
    await phone.tap('还是不理解?  问老师');
    await phone.pickPictures('上传图片', 'desk', 'notebook');
    await phone.labelled('删除图片').nth(1).waitFor();
    await write('为什么发出商品还算存货？');
    await phone.tap('提交');
    await phone.see('提交成功！老师将尽快给予答复！');
    await phone.see('还是不理解?  问老师');
    assert.equal(await asked('/oss/answer-pictures'), 2);

    await phone.openAs('13800000003', 3, 'AnswerList', { localIndexData: null });
    await phone.labelled('未读').waitFor();
    await phone.tap('为什么发出商品还算存货？');
    const picture = phone.labelled('提问图片2').locator('img');
    await picture.waitFor({ state: 'attached' });
    await phone.page.waitForFunction(() =>
      [...document.querySelectorAll('img')].some(({ src, naturalWidth }) => /\/answer\/\d+/.test(src) && naturalWidth),
    );
    await phone.tap('查看试题');
    await phone.see('正确答案：');
    if (os === 'android') await phone.back();
    else await phone.labelled('关闭').click();
    await phone.tap('追问');
    await phone.see('3次追问次数');
    await write('那受托代销商品呢？');
    await phone.tap('提交');
    await phone.shown('解答').waitFor();
    await phone.goBack();
    await phone.see('去提问');
    await phone.labelled('未读').waitFor({ state: 'detached' });
  });
}

test('what the teachers did not get stays in the form, and goes out once', async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3, 'AnswerList', { localIndexData: null });
  await phone.tap('去提问');
  await write('差旅费怎么入账？');
  await phone.pickPictures('上传图片', 'desk');
  await phone.labelled('删除图片').waitFor();
  await phone.tell({ path: '/upload/oss/signature', status: 503, times: 1 });
  await phone.tap('提交');
  await phone.see('提交失败');
  assert.equal(await asked('submitQuestion'), 0);
  await phone.tell({ path: '/answer/submitQuestion', ret: 414, times: 1 });
  await phone.tap('提交');
  await phone.see('您已被迫下线');
  await phone.tap('确认');
  await phone.see('账号密码登录');
  // In a visitor's name it would never be answered to the student.
  await phone.goBack();
  await phone.tap('提交');
  await phone.see('您没有使用权限，请登录后进行体验！');
  await phone.tap('确认');
  await phone.signInByPassword('13800000003');
  await phone.tell({ path: '/answer/submitQuestion', ret: 200, data: 0, msg: '问题重复', times: 1 });
  await phone.tap('提交');
  await phone.see('问题重复');
  await phone.tell({ path: '/answer/submitQuestion', drop: true });
  await phone.tap('提交');
  await phone.see('提问“差旅费怎么入账？”可能已经提交');
  await phone.tap('知道了');

  await phone.tell({ path: '/answer/submitQuestion', delay: 1000 });
  const sent = await asked('submitQuestion');
  await phone.tap('提交');
  await phone.page.waitForTimeout(400);
  await phone.labelled('正在提交').click();
  await phone.see('正在提交中');
  await phone.see('提交成功！老师将尽快给予答复！');
  await phone.tap('待解决');
  await phone.see('差旅费怎么入账？');
  assert.equal((await asked('submitQuestion')) - sent, 1);
});

test('the list can be left while it loads and had again after a failure; it tells what is unread, and keeps its place', async () => {
  phone = await startPhone({ wechat: 'yes' });
  await phone.tell({ path: '/answer/getAnswersWithUser', delay: 30_000 });
  await phone.openAs('13800000005', 3, 'AnswerList', { localIndexData: null });
  await phone.see('正在加载...');
  await phone.goBack();
  await phone.see('热点资讯');

  await phone.tell({ path: '/answer/getAnswersWithUser', drop: true });
  await phone.openAs('13800000005', 3, 'AnswerList', { localIndexData: null });
  await phone.see('获取答疑数据失败err-网络连接失败,请检查网络');
  await phone.tell({ path: '/answer/getAnswersWithUser' });
  await phone.tap('重试');
  await phone.labelled('未读').nth(1).waitFor();
  await phone.tap('我的收藏');
  await phone.see('合理损耗为什么不用从成本里减掉？');
  assert.equal(await phone.shown('考试能带计算器吗？').count(), 0);
  // A star that was taken back stays so while he looks at other subjects.
  const starless = phone.page.getByRole('checkbox', { name: '收藏', checked: false });
  await phone.labelled('收藏').first().click();
  await starless.waitFor();
  await phone.tap('经济法');
  await phone.see('当前模块暂无收藏答疑!');
  await phone.tap('全部');
  await starless.waitFor();

  // A major that doesn't come changes nothing, and the choice stays open.
  await phone.labelled('切换专业').click();
  await phone.tell({ path: '/app/UserLogin/getSubjectByMajor', ret: 500, times: 1 });
  await phone.tap('会计初级');
  await phone.see('获取专业数据失败');
  await phone.tap('会计初级');
  await phone.see('当前模块暂无收藏答疑!');
  await phone.tap('待解决');
  await phone.tap('银行存款余额调节表需要入账吗？');
  await phone.see('老师解答中，请耐心等待。');
  await phone.goBack();
  await phone.see('银行存款余额调节表需要入账吗？');
  await phone.see('会计初级');
  await phone.labelled('分享').click();
  await phone.tap('微信');
  await phone.shown('微信').waitFor({ state: 'detached' });
});

for (const os of ['android', 'ios'] as const) {
  test(`an answer in another major is found, and comes while its page is open (${os})`, async () => {
    phone = await startPhone({ os, ...(os === 'ios' && { width: 393, height: 852 }) });
    const { ask } = await phone.signIn('13800000003');
    await ask('/answer/submitQuestion', { major_id: 2, subject_id: 21, question_desc: '应收票据贴现怎么算？' });
    await phone.openAs('13800000003', 3, 'AnswerList', { localIndexData: null });
    await phone.see('会计初级');
    await phone.tap('待解决');
    await phone.tap('应收票据贴现怎么算？');
    await phone.see('老师解答中，请耐心等待。');
    await phone.tell({ minutesToAnswer: 0 });
    await phone.leaveAndReturn();
    await phone.see('追问');
  });
}
