import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { openTask } from '../support/tasks.ts';

let phone: Phone;
afterEach(() => phone.stop());

const tasks = '/app/Intelligent/UserTask';

/** Opens the form as a student who has no task of his own, and names one. */
async function nameTask() {
  await phone.tap('新建任务');
  await phone.page.getByLabel('任务名称', { exact: true }).fill('七天过实务');
}

test('a task is built without a network at first, practised from list and calendar, and deleted', async () => {
  phone = await startPhone();
  await phone.openAs('13800000004', 3);
  await phone.tap('题库');
  await phone.page.getByLabel('学习任务').click();
  await phone.see('今日任务列表');
  await nameTask();
  await phone.page.context().setOffline(true);
  await phone.tap('提交');
  await phone.page.waitForTimeout(500);
  await phone.page.context().setOffline(false);
  await phone.tap('提交');
  await phone.see('删除任务');
  await phone.see('七天过实务');
  await phone.back();

  await phone.tap('查看更多');
  await phone.tap('去完成');
  await phone.tap('B');
  await phone.back();
  await phone.see('七天过实务');
  await phone.see('1/9');

  await phone.tap('任务日历');
  await phone.see('您已累计打卡');
  await phone.tap('去完成');
  await phone.see('单选题');
  await phone.back();
  await phone.see('您已累计打卡');
  await phone.back();

  await phone.tap('任务详情');
  await phone.tap('删除任务');
  await phone.tap('确定');
  await phone.see('新建任务');
  await phone.back();
  await phone.see('同步学练');
  assert.equal((await phone.asked(/saveTime/)).length, 6);
});

test('what the school refuses is not said to be done, and a task without questions leads back to its list', async () => {
  phone = await startPhone({ os: 'ios' });
  await phone.openAs('13800000004', 3, 'TaskListView');
  await phone.tell({ path: `${tasks}/createSelfTask`, ret: 500, msg: '系统繁忙' });
  await nameTask();
  await phone.tap('提交');
  await phone.page.waitForTimeout(500);
  await phone.tell({ path: `${tasks}/createSelfTask` });
  await phone.tap('提交');
  await phone.see('删除任务');
  await phone.tell({ path: `${tasks}/deleteSelfTask`, ret: 500 });
  await phone.tap('删除任务');
  await phone.tap('确定');
  await phone.tap('取消');
  await phone.swipeBack();

  await phone.tell({ path: `${tasks}/getBaseChapterTestTask`, ret: 500, msg: '系统繁忙' });
  await phone.tap('查看更多');
  await phone.tap('去完成');
  await phone.shown('今日任务列表').waitFor({ state: 'hidden' });
  await phone.goBack();
  await phone.see('今日任务列表');

  await phone.tap('任务日历');
  await phone.see('您已累计打卡');
  await phone.swipeBack();
  await phone.see('排行榜');
});

test('a drawn test leads back from its report to the list, a whole paper to the calendar', async () => {
  phone = await startPhone();
  const handIn = async () => {
    await phone.tap('B');
    await phone.handIn();
    await phone.see('测试报告');
    await phone.back();
  };
  await phone.openAs('13800000003', 3, 'TaskListView');
  await phone.tap('查看更多');
  await openTask(phone, '抽测');
  await handIn();
  await phone.see('打卡进度  2/8');

  await phone.tap('任务日历');
  await phone.see('您已累计打卡');
  await openTask(phone, '套卷：考前全真模拟');
  await handIn();
  await phone.see('您已累计打卡');
  await phone.see('打卡进度  3/8');
});

test('a task that starts anew clears the chapters behind the answer that is still on its way', async () => {
  phone = await startPhone();
  await phone.openAs('13800000004', 3, 'TikuChapterlist');
  await phone.see('第一章 存货');
  await phone.tell({ path: '/app/ChapterTest/testSave', delay: 4000, times: 1 });
  await phone.shown('章节练习').last().click();
  await phone.tap('我知道了');
  await phone.tap('A');
  await phone.back();
  await phone.back();
  await phone.tap('题库');
  await phone.page.getByLabel('学习任务').click();
  await nameTask();
  await phone.tap('重新开始');
  await phone.tap('提交');
  await phone.see('删除任务');
  await phone.back();
  await phone.back();
  await phone.tap('章节练习');
  await phone.see('0/20');
  await phone.see('1错题');
});
