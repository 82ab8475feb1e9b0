import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { openTask } from '../support/tasks.ts';

let phone: Phone;
afterEach(() => phone.stop());

async function start(os: 'android' | 'ios') {
  phone = await startPhone({ os });
  await phone.openAs('13800000003', 3, 'TaskListView');
  await phone.see('今日任务列表');
}

async function answer(place: number) {
  await phone.tap('答题卡');
  await phone.shown(String(place)).last().click();
  await phone.see(`${place}/12`);
  await phone.tap('A');
}

test('wrong questions are answered until the task is finished; what was answered without a network counts', async () => {
  await start('android');
  await phone.see('7/12');
  await openTask(phone, '错题回滚');
  await phone.see('2天前');
  await phone.page.context().setOffline(true);
  await answer(8);
  await phone.back();
  await phone.see('今日任务列表');
  await phone.page.context().setOffline(false);
  await phone.see('8/12');

  await openTask(phone, '错题回滚');
  await phone.see('答题卡');
  await phone.shown('8').waitFor();
  await answer(9);
  await answer(10);
  await phone.see('该任务已完成，您可根据自己的情况继续答题或退出');
  await phone.back();
  await phone.see('10/12');
});

test('questions that the school refuses or sends late are no trap', async () => {
  await start('ios');
  const path = '/app/Intelligent/UserTask/getErrorQuestionTask';
  await phone.tell({ path, ret: 500, msg: '系统繁忙' });
  await openTask(phone, '错题回滚');
  await phone.see('暂无错题列表数据--msg--系统繁忙');
  await phone.tell({ path, delay: 2000 });
  await phone.tap('重试');
  await phone.goBack();
  await phone.see('今日任务列表');
  await openTask(phone, '错题回滚');
  await phone.see('2天前');
});

test('the reports of a task and of its day lead back to the list', async () => {
  await start('ios');
  await openTask(phone, '当日知识点梳理');
  await phone.see('薄弱知识点');
  await phone.see('9道');
  await phone.swipeBack();
  await phone.see('今日任务列表');

  await phone.tell({ path: '/app/Intelligent/UserTask/getReport', status: 503, times: 1 });
  await phone.tap('学习报告');
  await phone.tap('重试');
  await phone.see('9/15');
  await phone.page.getByTestId('chart').nth(1).waitFor();
  await phone.goBack();
  await phone.see('今日任务列表');
});
