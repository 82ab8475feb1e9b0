/** @jest-environment node */
import { openForTests } from './asking';
import { readParts } from './parts';

const { ask, tell, signIn } = openForTests();

const user_id = 10005;

beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000005');
});

interface Question {
  id: number;
  global_status: string;
  read_status: string;
}

test('a question is answered, read, and followed up three times', async () => {
  // Whatever is in more is added to the question; a parent_id there makes it a follow-up to an
  // earlier one.
  const send = (question_desc: string, more = {}) =>
    ask('/gateway/answer/submitQuestion', { user_id, major_id: 3, subject_id: 31, question_desc, ...more });
  const state = async (id: number) => {
    const list: Question[] = (await ask('/gateway/answer/getAnswersWithUser', { user_id })).data;
    const found = list.find((question) => question.id === id);
    // A question missing from the list gives two undefined values, so the comparison fails with a
    // readable difference instead of an exception.
    return [found?.global_status, found?.read_status];
  };
  const id = (await send('存货盘亏怎么处理？', { relation_question_id: 3101004 })).data;
  // The first value says whether there is an answer, the second whether the student has seen all
  // there is. A new question is unanswered, with nothing left to read.
  expect(await state(id)).toEqual(['0', '1']);
  // A follow-up before the first answer is turned down with a 0 and leaves nothing behind, as the
  // final length of the thread shows.
  expect((await send('请尽快回复', { parent_id: id })).data).toBe(0);
  await tell({ minutesToAnswer: 0 });
  expect(await state(id)).toEqual(['1', '0']);
  const thread = () => ask('/gateway/answer/getAnswer', { id, user_id });
  // Opening the thread is what marks it as read, so the state has to be asked for before and after
  // this call.
  expect((await thread()).data).toMatchObject([{ parent_id: null, question_info: { qid: 3101004 } }]);
  expect(await state(id)).toEqual(['1', '1']);
  for (const text of ['一', '二', '三']) expect((await send(text, { parent_id: id })).ret).toBe(200);
  // The wait is still zero, so the follow-ups are answered at once and the question is unread
  // again.
  expect(await state(id)).toEqual(['1', '0']);
  expect((await send('四', { parent_id: id })).ret).toBe(400);
  // The question and its three follow-ups; neither the early one nor the fourth was kept.
  expect((await thread()).data).toHaveLength(4);
});

test('messages are read one by one or all at once, and a device hands on what was read', async () => {
  // A reader is either the name of a device or the number of a user.
  const adverts = (call: string, reader: unknown, more = {}) =>
    ask(`/adverts/?service=NApp.Advmsg.${call}`, { user_id: reader, major_id: 3, ...more });
  const unread = async (reader: unknown) =>
    (await adverts('AdvmsgTypeList', reader)).data.map(({ unreadNum }: { unreadNum: number }) => unreadNum);
  expect(await unread('phone-1')).toEqual([5, 0, 10, 2, 0, 0]);
  // The second page of five out of ten messages, so it is full and also the last.
  const page = { type_id: 3, page: 2, pageSize: 5 };
  const { list, total } = (await adverts('getAdvmsgListNew', 'phone-1', page)).data;
  expect([list.length, total]).toEqual([5, 10]);
  await adverts('setReadStatusNew', 'phone-1', { msg_id: list[0].id, type: 'adv_msg' });
  // The first call marks the five messages of type 1 and gives 0. Repeated, it finds nothing
  // unread and gives 3. Type 5 had none unread from the start and gives 2.
  expect((await adverts('SetReadAll', 'phone-1', { type_id: 1 })).data.code).toBe(0);
  expect((await adverts('SetReadAll', 'phone-1', { type_id: 1 })).data.code).toBe(3);
  expect((await adverts('SetReadAll', 'phone-1', { type_id: 5 })).data.code).toBe(2);
  expect(await unread('phone-1')).toEqual([0, 0, 9, 2, 0, 0]);
  // The user takes over what was read on the device, so his counts equal those of phone-1 above.
  await ask('/adverts/?service=NApp.Advmsg.UpdateByUserid', { userid: 10001, deviceid: 'phone-1' });
  expect(await unread(10001)).toEqual([0, 0, 9, 2, 0, 0]);
});

test('a form with a file is taken apart, whatever the file holds', () => {
  // The bytes hold line breaks, two dashes as in a boundary, and 255, which is not valid UTF-8.
  // The file also ends in a line break, so a parser that trims, or goes through text, would change
  // it.
  const file = Buffer.from([0, 13, 10, 45, 45, 255, 13, 10]);
  const head = (name: string) => `--edge\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n`;
  const parts = [head('key'), '1.png', '\r\n', head('file'), file, '\r\n--edge--\r\n'];
  // Just the body is passed, without a header that names the boundary. Buffer.from takes strings
  // and buffers alike; the cast is for the types.
  const form = readParts(Buffer.concat(parts.map((part) => Buffer.from(part as string))));
  expect([form.get('key')?.toString(), form.get('file')]).toEqual(['1.png', file]);
});

test('a comment stands first below its article, however its pages are counted', async () => {
  const page = async (count: number) =>
    (await ask('/gateway/content/Api/GetNewInfoDetail', { page: count, info_id: 9001, customer_id: user_id })).data
      .detail;
  const before = (await page(1)).count;
  const comment = { info_id: 9001, customer_id: user_id, nick_name: '每天进步一点点', image_icon: '' };
  const save = (content: string) => ask('/gateway/content/Api/SaveInfoComment', { ...comment, content });
  // This text is refused, and the count further down rises by one for both tries together.
  expect((await save('加群领资料')).ret).toBe(400);
  await save('准考证也要提前打印');
  const { comments, count } = await page(0);
  expect([count, comments[0].comment_content]).toEqual([before + 1, '准考证也要提前打印']);
  // Pages 0 and 1 are the same first page, since callers may count from either.
  expect((await page(1)).comments).toEqual(comments);
  expect((await page(4)).comments).toEqual([]);
});

test('a teacher is blessed once for each course, and shown it when the school has read it', async () => {
  const teacher = { teacher_id: 1, user_id };
  const { course } = (await ask('/gateway/newpay/app/goods/getcansendblesscourse', teacher)).data;
  const bless = async (course_id: number) => {
    const fields = { ...teacher, course_id, content: '谢谢陈老师' };
    return (await ask('/gateway/course/app/Teacher/addTeacherBless', fields)).data.code;
  };
  // The second blessing for the same course is turned down with 0, while course 0 counts as a
  // course of its own.
  expect([await bless(course[0].id), await bless(course[0].id), await bless(0)]).toEqual([1, 0, 1]);
  const newest = async () =>
    (await ask('/course/app/Teacher/getTeacherBless', { ...teacher, page: 1 })).data[0].content;
  // The blessing is kept but stays hidden until the wait for the school is over, which the next
  // line cuts to nothing.
  expect(await newest()).not.toBe('谢谢陈老师');
  await tell({ minutesToAnswer: 0 });
  expect(await newest()).toBe('谢谢陈老师');
});
