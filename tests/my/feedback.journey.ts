import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';
const write = (label: string, text: string) => phone.labelled(label).fill(text);
const asked = async (call: string) => (await phone.asked(new RegExp(`${call}$`))).length;

for (const os of ['android', 'ios'] as const) {
  test(`a complaint with pictures, and the reply to it (${os})`, async () => {
    phone = await startPhone({ os });
    await phone.tell({ minutesToAnswer: 0 });
    await phone.openAs(student, 3);
    await phone.page.getByRole('tab', { name: '我的' }).click();
    await phone.tap('投诉反馈');
    await phone.tap('功能异常');
    await write('您的问题与意见', '错题本打不开');
    await phone.pickPictures('上传图片', 'desk', 'notebook');
    await phone.labelled('删除图片').nth(1).waitFor();
    await phone.tap('提交');
    await phone.see('提交成功');
    assert.equal(await phone.shown('0/300').count(), 1);
    await phone.tap('反馈记录');
    await phone.tap('错题本打不开');
    await phone.see('您反馈的问题我们已经收到并处理');
    await phone.labelled('问题图片2').click();
    await phone.labelled('图片2').click();
    await phone.goBack();
    await phone.see('已回复');
    await phone.goBack();
    await phone.see('我的协议');
  });
}

test('a complaint that fails is not called sent, and the page can be left while it is on its way', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'Feedbook');
  await phone.tap('其他建议');
  await write('您的问题与意见', '希望有平板版');
  await phone.pickPictures('上传图片', 'desk');
  await phone.labelled('删除图片').waitFor();
  await phone.tell({ path: '/app/CheckTool/getUpToken', drop: true });
  await phone.tap('提交');
  await phone.see('提交失败，请重新填写提交');
  assert.equal(await asked('AddFeedback'), 0);
  // All that he has entered is still there.
  await phone.see('希望有平板版');
  await phone.labelled('删除图片').waitFor();
  await phone.tell({ path: '/app/CheckTool/getUpToken' });
  await phone.tell({ path: '*', delay: 2000 });
  await phone.tap('提交');
  await phone.see('正在提交，请耐心等待...');
  await phone.goBack();
  await phone.page.getByRole('tab', { name: '我的' }).click();
  await phone.see('提交成功');
});

test('a course is appraised from its lessons, goods from their order', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'Livelist', stageOf(5100, 5111, '基础精讲'));
  await phone.labelled('我知道了').click();
  await phone.tap('评价 23');
  await phone.tap('立即评价');
  await phone.labelled('5星').click();
  await write('我的学员评价', '资料加微信领取');
  await phone.tap('立即发送');
  await phone.see('评价中含有联系方式，请修改后再提交');
  await write('我的学员评价', '老师讲得很清楚');
  await phone.tap('立即发送');
  await phone.see('添加评论成功，后台审核通过后支持查看！');
  await phone.see('评价 24');
  await phone.see('老师讲得很清楚');

  await phone.openAs(student, 3, 'MyCourse');
  // The first is of a group that is still open.
  await phone.shown('订单评价').nth(1).click();
  await phone.labelled('4星').click();
  await write('我的学员评价', '题目很新');
  await phone.tell({ path: '/newpay/app/goods/addgoodsappraise', drop: true });
  await phone.tap('立即发送');
  await phone.see('评价“题目很新”可能已经提交');
  await phone.tap('知道了');
  await phone.tell({ path: '/newpay/app/goods/addgoodsappraise' });
  await phone.tap('立即发送');
  await phone.see('添加评论成功，后台审核通过后支持查看！');
  await phone.see('我的课程');
});

test('an agreement is signed among all of them, and shows as signed', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'MySignProtocols');
  await phone.see('公式速记营服务协议');
  const signed = await phone.shown('已签订').count();
  await phone.shown('去签订').nth(1).click();
  await phone.tap('关闭');
  await phone.see('公式速记营服务协议');
  await phone.shown('去签订').nth(1).click();
  await write('协议人:', '周一');
  await write('协议人身份证号:', '110101199806170013');
  await phone.tell({ path: '/app/signProtocol', delay: 500 });
  await phone.tap('保存');
  await phone.shown('已签订').nth(signed).waitFor();
});

test('an agreement on paper is handed in; without a network its page is left all the same', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.openAs(student, 3, 'AgreementList');
  await phone.tap('上传协议');
  await phone.pickPictures('选择图片', 'notebook', 'desk');
  await phone.tell({ path: '/app/NewUser/uploadProtocol', ret: 500, times: 1 });
  await phone.tap('上传协议');
  await phone.see('提交失败，请重新提交或联系客服');
  await phone.tap('上传协议');
  await phone.see('提交成功');
  await phone.shown('查看协议').nth(3).waitFor();
  await phone.tap('上传协议');
  await phone.labelled('选择图片').waitFor();
  await phone.tell({ path: '*', drop: true });
  await phone.goBack();
  await phone.see('会计中级考前冲刺班');
  assert.equal(await phone.labelled('选择图片').count(), 0);
});
