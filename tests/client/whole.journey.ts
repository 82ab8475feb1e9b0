/*
 * Walks one student through the whole use of the app without starting anew: buying a course,
 * watching a lesson, doing its homework and asking a teacher. Each step needs what the one before
 * it left behind, so a failure early on stops the rest. The same way is gone on both systems.
 */
import { afterEach, test } from 'node:test';
import { addAddress } from '../support/address.ts';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000001';

for (const os of ['android', 'ios'] as const) {
  // On iOS the way back is the page's own, on Android that of the system.
  const back = () => (os === 'ios' ? phone.goBack() : phone.back());

  test(`a course is bought, its lesson watched, its homework done, a teacher asked about a mistake (${os})`, async () => {
    phone = await startPhone({ os, wechat: 'yes' });
    await phone.tell({ minutesToAnswer: 0 });
    await phone.openAs(student, 3);
    await phone.tap('选课');
    await phone.tap('会计中级VIP全程班');
    await phone.tap('立即购买');
    await phone.see('选择课程类型');
    await phone.tap('立即购买');
    await addAddress(phone, student);
    await phone.tap('立即支付');
    await phone.tap('确认支付');
    await phone.see('激活成功');

    await phone.tap('立即听课');
    await phone.tap('基础精讲');
    await phone.labelled('我知道了').click();
    await phone.tap('第一章 存货');
    await phone.tap('播放');
    // Matches 00:02 to 00:09, so the lesson has really been running for some seconds.
    await phone.see(/00:0[2-9]/);
    await phone.goBack();
    await phone.see('学习小调查');
    await phone.labelled('关闭').click();
    await phone.see('已学习');

    await phone.tap('课后作业');
    await phone.tap('206');
    await phone.handIn();
    await phone.tap('查看解析');
    await phone.see('正确答案：');
    await phone.tap('答疑');
    await phone.tap('还是不理解?  问老师');
    await phone.labelled('问题描述:').fill('运输费为什么要算进去？');
    await phone.tap('提交');
    await phone.see('提交成功！老师将尽快给予答复！');

    // The pages lie on top of each other; each must show before it is left, down to the learning
    // centre.
    for (const page of ['错题解析', '历次答题', '第1讲 存货的初始计量']) {
      await phone.see(page);
      await back();
    }
    await phone.see('我的课程');
  });
}
