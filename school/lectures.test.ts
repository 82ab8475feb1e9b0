/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();

/**
 * The practice server numbers users 5000 higher, so 15008 stands for account 10008, the one signed
 * in below. candidate refuses any other number.
 */
const student = { user_id: 15008, subject_id: 215 };
const call = (name: string, fields: object = {}) => ask(`/teaching/?s=JZApp.${name}`, { ...student, ...fields });
const plan = { teaching_plan_url: 'http://localhost/plan.png', isshare: 0 };
const video = { ...plan, video_url: 'http://localhost/tvl.mp4', task_temp_id: '' };

beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000008');
});

test('a lecture uses up a chance, joins the list, and is commented on', async () => {
  const before = (await call('DpApp.getOrder')).data;
  const next = before.questions.find(({ status }: { status: number }) => status === 0);
  // An empty video address without a recording is refused, and use_count below shows that the
  // failed try costs no chance.
  expect((await call('Task.AddTask', { question_id: next.id, ...video, video_url: '' })).ret).toBe(400);
  const { id } = (await call('Task.AddTask', { question_id: next.id, ...video })).data;

  const { questions, number_info } = (await call('DpApp.getOrder')).data;
  expect(number_info.use_count).toBe(before.number_info.use_count + 1);
  // The question keeps its other fields; just its status turns from 0 to 1 and the task's number
  // is added.
  expect(questions).toContainEqual({ ...next, status: 1, task_id: id });

  const newest = async () => (await call('Task.GetTaskList')).data.tasks[0];
  expect(await newest()).toEqual({ id, kinds: '1', test_title: next.test_title, remark_time: '' });
  // With no wait left, commentOn finds the new lecture due, so remark_time is filled in when the
  // list is next asked for.
  await tell({ minutesToAnswer: 0 });
  expect((await newest()).remark_time).not.toBe('');
  expect((await call('DpApp.getTaskDetail', { id })).data.task.content).toBeTruthy();
});

test('a recorded lecture takes the last chance of the simulated exam', async () => {
  const { task } = (await call('DpApp.getExam')).data;
  const temp = (await call('Task.getTaskTemp', { question_id: task.task_id, kinds: 2, recordid: 12 })).data.id;
  const hand = (task_temp_id: number) =>
    call('DpApp.submitExam', { task_id: task.task_id, ...plan, video_url: '', task_temp_id });
  // This number was not handed out for a recording, so it is refused and the chance is still there
  // for the next line.
  expect((await hand(temp + 1)).ret).toBe(400);
  expect((await hand(temp)).ret).toBe(200);
  // The same recording is valid, but two earlier lectures and this one make 3 of 3.
  expect((await hand(temp)).ret).toBe(400);
  expect((await call('DpApp.getExamCount')).data).toMatchObject({ total_count: 3, use_count: 3 });
  expect((await call('DpApp.getExam')).data.code).toBe(0);
});

test('lectures are searched by title, and a closed subject takes none', async () => {
  const found = (await call('DpApp.getExample', { search_str: '风筝' })).data;
  expect([found.teacher_example.length, found.good_speech_example.length]).toEqual([1, 2]);
  const closed = { subject_id: 216 };
  expect((await call('DpApp.getExample', closed)).data).toEqual({ teacher_example: [], good_speech_example: [] });
  expect((await call('DpApp.getOrder', closed)).data.is_open).toBe('0');
  // handIn judges by the subject of the question itself, not by the subject_id sent along.
  expect((await call('Task.AddTask', { question_id: 1601, ...video })).ret).toBe(400);
  // 15001 would be account 10001, while 10008 is signed in.
  expect((await call('DpApp.getOrder', { user_id: 15001 })).ret).toBe(400);
});
