/** @jest-environment node */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { join } from 'node:path';
import { encodeForm } from '../core/requests/encode';

let school: ChildProcess;
let address = '';

const open = `import { startSchool } from './server.ts'; console.log((await startSchool({ port: 0 })).port);`;

beforeAll(async () => {
  const node = join(__dirname, '../node_modules/.bin/node');
  school = spawn(node, ['--input-type=module', '-e', open], { cwd: __dirname, stdio: ['ignore', 'pipe', 'inherit'] });
  const [port] = await once(school.stdout as NodeJS.ReadableStream, 'data');
  address = `http://localhost:${Number(port)}`;
});

afterAll(() => school.kill());

let token = '';
const bank = '/gateway/testlibv4/app';

/** The phones' `fetch` has nothing to do with this test, so it speaks HTTP itself. */
async function post(path: string, body: string, headers: object = {}) {
  const sent = request(address + path, { method: 'POST', headers: { ...headers } }).end(body);
  const [reply] = await once(sent, 'response');
  let text = '';
  for await (const part of reply) text += part;
  return JSON.parse(text);
}

const ask = (path: string, body: object = {}, authorization = token) =>
  post(path, encodeForm(body), authorization ? { authorization } : {});

const tell = (order: object) => post('/control', JSON.stringify(order));

const me = { user_id: 10003, subject_id: 31 };

beforeEach(async () => {
  await tell({ reset: true });
  const signedIn = await ask('/user/auth/appLogin', { user_name: '13800000003', user_pass: 'abc123' }, '');
  token = signedIn.data.tokens.tokens.access_token;
});

test('signing in needs the right password, and a code that was sent', async () => {
  expect(await ask('/user/auth/appLogin', { user_name: '13800000003', user_pass: 'abc124' })).toMatchObject({
    ret: 400,
  });
  const newcomer = { user_phone: '13912345678', code: '123456', udid: 'phone' };
  expect(await ask('/gateway/code/codeLogin/login', newcomer)).toMatchObject({ ret: 400 });
  await ask('/gateway/code/codeLogin/phoneCode', newcomer);
  expect(await ask('/gateway/code/codeLogin/login', newcomer)).toMatchObject({
    data: { user: { user_phone: '13912345678' } },
  });
});

test('a token that has run out is renewed with the refresh token', async () => {
  const { tokens } = (await ask('/user/auth/visitorLogin', { udid: 'phone' })).data;
  await tell({ expireTokens: true });
  expect(await ask('/user/app/App/getUser', {}, tokens.access_token)).toMatchObject({ ret: 416 });
  const renewed = await ask('/user/auth/refreshToken', {}, `${tokens.refresh_token},${tokens.access_token}`);
  expect(await ask('/user/app/App/getUser', {}, renewed.data.access_token)).toMatchObject({ ret: 200 });
  expect(await ask('/user/auth/refreshToken', {}, 'nonsense')).toMatchObject({ ret: 420 });
});

test('practice is kept: the place, the counts, the wrong-question book and the way out of it', async () => {
  const chapter = { ...me, chapter_id: 3101 };
  const set = (await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data;
  const [first, second] = set.testset[0].testlib;
  const save = (item: typeof first, testanswer: string) =>
    ask(`${bank}/ChapterTest/testSave`, { ...chapter, id: item.id, qid: item.qid, testanswer, result: '2' });
  await save(first, first.test_answer);
  await save(second, 'A');
  // Leaving saves the last answer once more.
  await save(second, 'A');

  const [entry] = (await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).data;
  expect(entry).toMatchObject({ doescount: 2, errorcount: 1, testcount: 20 });
  expect((await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data.last_test).toBe(second.unique_id);

  const group = { ...chapter, type_id: 1, sub_type_id: 1, knowledge_id: '', section_id: '', paper_id: '', tag_id: '' };
  const book = async () => (await ask(`${bank}/Intelligent/MyError/getErrorQuestionListV41`, group)).data;
  expect(await book()).toMatchObject([{ testlib: [{ qid: second.qid, error_count: 1, test_ans: 'A' }] }]);

  await ask(`${bank}/Intelligent/MyError/saveUserSettingV42`, { ...me, times: 1, show_knowledge: 1 });
  const right = { ...me, question_id: second.qid, test_answer: second.test_answer, test_result: '1' };
  await book();
  await ask(`${bank}/Intelligent/MyError/saveResult`, right);
  expect(await book()).toEqual([]);

  await ask(`${bank}/ChapterTest/clearChapterTestInfo`, { ...me, chaptertest_id: entry.chaptertest_id });
  expect((await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).data[0]).toMatchObject({ doescount: 0 });
});

test('a timed test is marked by the school and stands among the records', async () => {
  const chapter = { ...me, chapter_id: 3102 };
  const test = (await ask(`${bank}/ChapterTest/chapterTest`, chapter)).data;
  const [right, wrong] = test.testset[0].testlib;
  const save = [
    { id: right.id, qid: right.qid, ans: right.test_answer, type: '1', result: '1', answer_image_url: null },
    { id: wrong.id, qid: wrong.qid, ans: 'E', type: '1', result: '1', answer_image_url: null },
  ];
  await ask(`${bank}/ChapterTest/chapterTestSave`, { ...chapter, save, chaptertestid: test.testid, testvalue: 2 });
  const records = (await ask(`${bank}/ChapterTest/chapterTestList`, { ...chapter, test_number: 10 })).data.testlist;
  expect(records).toMatchObject([{ id: test.testid, test_value: 1, error_count: 1, test_count: 15 }]);
});

type Item = { id: string; qid: number; test_answer: string };
const itemsOf = (set: { testset: { testlib: Item[] }[] }) => set.testset.flatMap(({ testlib }) => testlib);

/** Hands a paper in with all its choices right. */
async function handInPaper({ testset, examinfo }: { testset: { testlib: Item[] }[]; examinfo: { id: number } }) {
  const save = itemsOf({ testset }).map(({ id, test_answer }) => ({ id, ans: test_answer, result: '1' }));
  await ask(`${bank}/ExamTest/examSave`, { ...me, save, exam_id: examinfo.id, examvalue: 88 });
}

test('a league is taken once in a race, and places the student in its ranking', async () => {
  const league = { ...me, paper_type: 62 };
  const running = async () => (await ask(`${bank}/ExamPaper/getWanRace`, { ...me, major_id: 3 })).data.races[1];
  const ranking = async () => (await ask(`${bank}/ExamPaper/getWanExamRanking`, league)).data;
  expect(await running()).toMatchObject({ paper_id: 62, papers: [] });
  expect(await ask(`${bank}/ExamPaper/viewWanExam`, league)).toMatchObject({ ret: 400 });
  const others = (await ranking()).user100.length;

  await handInPaper((await ask(`${bank}/ExamPaper/wanExamPaper`, league)).data.examdata);
  expect(await running()).toMatchObject({ papers: [{ subject_id: 31, paper_type: 62 }] });
  expect((await ask(`${bank}/ExamPaper/viewWanExam`, league)).data.examdata.examinfo).toMatchObject({
    exam_value: 88,
    score: 100,
    errorcount: 0,
  });
  const { userorder, user100 } = await ranking();
  expect(user100).toHaveLength(others + 1);
  expect(user100[userorder - 1]).toMatchObject({ user_nicename: '中级一次过', ev: 88 });
});

test('synchronised and mock tests stand in the transcript until they are deleted', async () => {
  const card = async () => (await ask(`${bank}/SyncTest/getReportCardWithExam`, me)).data;
  const sync = (await ask(`${bank}/SyncTest/syncTest`, { ...me, chapter_id: 999998, test_count: 15 })).data;
  const [first] = itemsOf(sync) as [Item];
  const save = [{ id: first.id, ans: first.test_answer, result: '1' }];
  const answers = { ...me, save, chaptertestid: sync.testid, chapter_id: 999998, testvalue: 1 };
  await ask(`${bank}/ChapterTest/chapterTestSave`, answers);
  const mock = (await ask(`${bank}/ExamTest/examTest`, me)).data;
  await handInPaper(mock);
  expect(await card()).toMatchObject({
    whole_stat: { total_count: 2 },
    right_rate: [7],
    exam_score: [88],
    detail_stat_with_exam: [
      { id: mock.examinfo.id, right_rate: null, exam_value: 88 },
      { id: sync.testid, right_rate: 7, done_question_count: 1 },
    ],
  });

  await ask(`${bank}/SyncTest/deleteSyncTestRecord`, { test_id: sync.testid });
  await ask(`${bank}/ExamTest/delExamTest`, { ...me, examtest_id: mock.examinfo.id });
  expect(await card()).toMatchObject({ whole_stat: { total_count: 0 }, detail_stat_with_exam: [] });
});

test('a point is weak until its questions are answered right; a score is predicted after a few answers', async () => {
  const atlas = `${bank}/Intelligent/IntelligentAtlas`;
  const weak = async () => (await ask(`${atlas}/getWeakPoint`, me)).data;
  const predicted = async () => (await ask(`${atlas}/getPredictScore`, me)).data;
  expect(await weak()).toMatchObject({ has_knowledge: 0 });
  expect(await predicted()).toMatchObject({ status: 0 });

  const chapter = { ...me, chapter_id: 3101 };
  const items = itemsOf((await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data);
  for (const [place, { id, qid, test_answer }] of items.slice(0, 5).entries()) {
    const testanswer = place === 0 ? 'E' : test_answer;
    await ask(`${bank}/ChapterTest/testSave`, { ...chapter, id, qid, testanswer, result: '1' });
  }
  expect(await weak()).toMatchObject({ has_knowledge: 1, chapter_knowledge: [{ not_master_count: 1 }, {}, {}] });
  expect(await predicted()).toMatchObject({ status: 1, predict_score: 80 });

  const set = (await ask(`${atlas}/getKnowledgeQuestion`, chapter)).data;
  expect(set.testset).toHaveLength(1);
  const [again] = itemsOf(set.testset[0]).filter(({ qid }) => qid === items[0]?.qid) as [Item];
  const right = { question_id: again.qid, id: again.id, test_answer: again.test_answer, test_result: '1' };
  await ask(`${atlas}/saveKnowledgeQuestion`, { ...chapter, ...right });
  expect(await weak()).toMatchObject({ has_knowledge: 0 });
});

test('the school fails, refuses and waits as told, and answers only for the one who asks', async () => {
  const path = '/app/ChapterTest/getAllChapterInfo';
  await tell({ path, ret: 500, msg: '系统繁忙', times: 1 });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).toEqual({ ret: 500, msg: '系统繁忙' });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).toMatchObject({ ret: 200 });
  await tell({ path, drop: true });
  await expect(ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).rejects.toThrow();
  await tell({ path });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, { ...me, user_id: 10001 })).toMatchObject({ ret: 400 });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, { subject_id: 31 })).toMatchObject({ ret: 400 });
});
