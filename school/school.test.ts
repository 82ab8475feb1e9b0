/** @jest-environment node */
import { openForTests } from './asking';

/**
 * The tests of this file share one school; the reset before each of them is what keeps them apart.
 */
const { ask, tell, tellFrom, signIn } = openForTests();
/**
 * The server matches /gateway/testlibv4 before /gateway and cuts it off, so the question bank
 * looks up paths that begin with /app.
 */
const bank = '/gateway/testlibv4/app';

/**
 * The user_id has to be that of the student who signs in below: the school refuses practice asked
 * for under another id, as the last test shows.
 */
const me = { user_id: 10003, subject_id: 31 };

// The reset comes first because it replaces the whole school, its instructions and its log. The
// student then signs in to the new school, so no practice, task or ordered failure reaches the
// next test.
beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000003');
});

test('signing in needs the right password, and a code that was sent', async () => {
  // A refusal travels as ret in the body of the reply, so ask resolves here and the number can be
  // compared; nothing is thrown.
  expect(await ask('/user/auth/appLogin', { user_name: '13800000003', user_pass: 'abc124' })).toMatchObject({
    ret: 400,
  });
  // The same body is sent before and after phoneCode, so the sending of the code is all that can
  // turn the 400 into a user.
  const newcomer = { user_phone: '13912345678', code: '123456', udid: 'phone' };
  expect(await ask('/gateway/code/codeLogin/login', newcomer)).toMatchObject({ ret: 400 });
  await ask('/gateway/code/codeLogin/phoneCode', newcomer);
  expect(await ask('/gateway/code/codeLogin/login', newcomer)).toMatchObject({
    data: { user: { user_phone: '13912345678' } },
  });
});

test('a token that has run out is renewed with the refresh token', async () => {
  const { tokens } = (await ask('/user/auth/visitorLogin', { udid: 'phone' })).data;
  // Access tokens issued up to this moment run out, while refresh tokens carry no expiry check.
  // The account itself stays known, hence 416 and not the 401 of an unreadable token.
  await tell({ expireTokens: true });
  expect(await ask('/user/app/App/getUser', {}, tokens.access_token)).toMatchObject({ ret: 416 });
  // Both tokens go in one authorization value, the refresh token first, parted by a comma.
  const renewed = await ask('/user/auth/refreshToken', {}, `${tokens.refresh_token},${tokens.access_token}`);
  expect(await ask('/user/app/App/getUser', {}, renewed.data.access_token)).toMatchObject({ ret: 200 });
  // Renewal paths skip the usual token check, so this 420 comes from the renewal's own answer.
  expect(await ask('/user/auth/refreshToken', {}, 'nonsense')).toMatchObject({ ret: 420 });
});

// Hostnames are compared whole and ports are not: localhost:8081 passes, a name that merely begins
// with localhost does not. The double slash must not let the path pass for the host, and the
// origin null has no hostname that could match.
test.each([
  ['http://localhost:8081', '/control', 200],
  ['http://localhost.example.com', '/control', 403],
  ['http://example.com', '//example.com/control', 403],
  ['null', '/control', 403],
])('a web page of %s that orders the school about at %s gets %i', async (origin, path, status) => {
  expect(await tellFrom(origin, path)).toBe(status);
});

test('practice is kept: the place, the counts, the wrong-question book and the way out of it', async () => {
  const chapter = { ...me, chapter_id: 3101 };
  const set = (await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data;
  const [first, second] = set.testset[0].testlib;
  // The result sent is '2' for both questions, yet errorcount ends at 1: the school judges by
  // testanswer and not by what the client claims.
  const save = (item: typeof first, testanswer: string) =>
    ask(`${bank}/ChapterTest/testSave`, { ...chapter, id: item.id, qid: item.qid, testanswer, result: '2' });
  await save(first, first.test_answer);
  await save(second, 'A');
  // Leaving saves the last answer once more.
  await save(second, 'A');

  const [entry] = (await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).data;
  // Three saves of two questions give a doescount of 2, and the repeated wrong answer still makes
  // one error. Counting saves would give 3 and 2.
  expect(entry).toMatchObject({ doescount: 2, errorcount: 1, testcount: 20 });
  // The place is kept as the unique_id of the question saved last, not as its id or qid.
  expect((await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data.last_test).toBe(second.unique_id);

  const group = { ...chapter, type_id: 1, sub_type_id: 1, knowledge_id: '', section_id: '', paper_id: '', tag_id: '' };
  const book = async () => (await ask(`${bank}/Intelligent/MyError/getErrorQuestionListV41`, group)).data;
  // The question answered right stays out of the book, and saving the wrong answer again on
  // leaving does not raise error_count to 2.
  expect(await book()).toMatchObject([{ testlib: [{ qid: second.qid, error_count: 1, test_ans: 'A' }] }]);

  await ask(`${bank}/Intelligent/MyError/saveUserSettingV42`, { ...me, times: 1, show_knowledge: 1 });
  // Under the setting times: 1, this single right answer is enough to take the question out of the
  // book. The book names a question by its qid.
  const right = { ...me, question_id: second.qid, test_answer: second.test_answer, test_result: '1' };
  await book();
  await ask(`${bank}/Intelligent/MyError/saveResult`, right);
  expect(await book()).toEqual([]);

  // The chaptertest_id comes from the entry read earlier. Clearing sets the counts back to 0 but
  // leaves the chapter in the list, so index 0 still exists.
  await ask(`${bank}/ChapterTest/clearChapterTestInfo`, { ...me, chaptertest_id: entry.chaptertest_id });
  expect((await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).data[0]).toMatchObject({ doescount: 0 });
});

test('each subject remembers the chapter practised last', async () => {
  const last = async (subject_id: number) =>
    (await ask(`${bank}/ChapterTest/getChapterTestRecord`, { ...me, subject_id })).data.chapter_id;
  for (const chapter_id of [3102, 3201]) {
    // Both chapters are sent with subject 31, yet 3201 is found again under subject 32: the school
    // files practice by the chapter's own subject.
    const chapter = { ...me, chapter_id };
    const [{ id, qid }] = (await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data.testset[0].testlib;
    await ask(`${bank}/ChapterTest/testSave`, { ...chapter, id, qid, testanswer: 'A' });
  }
  // A subject without practice gives an empty string for the chapter, not null or 0.
  expect([await last(31), await last(32), await last(33)]).toEqual([3102, 3201, '']);
});

test('a timed test is marked by the school and stands among the records', async () => {
  const chapter = { ...me, chapter_id: 3102 };
  const test = (await ask(`${bank}/ChapterTest/chapterTest`, chapter)).data;
  const [right, wrong] = test.testset[0].testlib;
  // Both answers claim to be right and testvalue claims 2, though the second answer is 'E'. The
  // record below has to contradict them.
  const save = [
    { id: right.id, qid: right.qid, ans: right.test_answer, type: '1', result: '1', answer_image_url: null },
    { id: wrong.id, qid: wrong.qid, ans: 'E', type: '1', result: '1', answer_image_url: null },
  ];
  await ask(`${bank}/ChapterTest/chapterTestSave`, { ...chapter, save, chaptertestid: test.testid, testvalue: 2 });
  const records = (await ask(`${bank}/ChapterTest/chapterTestList`, { ...chapter, test_number: 10 })).data.testlist;
  // One of the two answers is right, so test_value is 1. The 13 questions left open of 15 are not
  // counted as errors.
  expect(records).toMatchObject([{ id: test.testid, test_value: 1, error_count: 1, test_count: 15 }]);
});

type Item = { id: string; qid: number; test_answer: string };
/**
 * Flattens the groups of a set into one list in their order, so that a question can be picked by
 * its place in the whole set.
 */
const itemsOf = (set: { testset: { testlib: Item[] }[] }) => set.testset.flatMap(({ testlib }) => testlib);

/** Hands a paper in with all its choices right. */
async function handInPaper({ testset, examinfo }: { testset: { testlib: Item[] }[]; examinfo: { id: number } }) {
  const save = itemsOf({ testset }).map(({ id, test_answer }) => ({ id, ans: test_answer, result: '1' }));
  // The exam value is kept as sent, unlike the value of a timed test. With every choice right the
  // score is 100 while exam_value stays 88, which lets a test tell the two apart.
  await ask(`${bank}/ExamTest/examSave`, { ...me, save, exam_id: examinfo.id, examvalue: 88 });
}

test('a league is taken once in a race, and places the student in its ranking', async () => {
  const league = { ...me, paper_type: 62 };
  // Reads the second race afresh on each call, so that the same expression shows it before and
  // after the paper is handed in.
  const running = async () => (await ask(`${bank}/ExamPaper/getWanRace`, { ...me, major_id: 3 })).data.races[1];
  const ranking = async () => (await ask(`${bank}/ExamPaper/getWanExamRanking`, league)).data;
  expect(await running()).toMatchObject({ paper_id: 62, papers: [] });
  // A league that has not been taken has no paper to look at, so viewing it is refused.
  expect(await ask(`${bank}/ExamPaper/viewWanExam`, league)).toMatchObject({ ret: 400 });
  // Counted before the paper is handed in, so that the test does not depend on how many others the
  // sample data ranks.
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
  // userorder counts from 1, so a student in place 3 stands at index 2.
  expect(user100[userorder - 1]).toMatchObject({ user_nicename: '中级一次过', ev: 88 });
});

test('synchronised and mock tests stand in the transcript until they are deleted', async () => {
  const card = async () => (await ask(`${bank}/SyncTest/getReportCardWithExam`, me)).data;
  const sync = (await ask(`${bank}/SyncTest/syncTest`, { ...me, chapter_id: 999998, test_count: 15 })).data;
  const [first] = itemsOf(sync) as [Item];
  // One right answer out of 15 questions makes 6.67 percent, which the transcript rounds to 7.
  const save = [{ id: first.id, ans: first.test_answer, result: '1' }];
  const answers = { ...me, save, chaptertestid: sync.testid, chapter_id: 999998, testvalue: 1 };
  await ask(`${bank}/ChapterTest/chapterTestSave`, answers);
  const mock = (await ask(`${bank}/ExamTest/examTest`, me)).data;
  await handInPaper(mock);
  // Each kind of test feeds a list of its own: right_rate takes the synchronised test, exam_score
  // the mock. The mock was taken later and stands first, with null where it has no rate.
  expect(await card()).toMatchObject({
    whole_stat: { total_count: 2 },
    right_rate: [7],
    exam_score: [88],
    detail_stat_with_exam: [
      { id: mock.examinfo.id, right_rate: null, exam_value: 88 },
      { id: sync.testid, right_rate: 7, done_question_count: 1 },
    ],
  });

  // Each kind has its own call and its own name for the id: test_id here, examtest_id for the
  // mock. Both must be gone before the count is back at 0.
  await ask(`${bank}/SyncTest/deleteSyncTestRecord`, { test_id: sync.testid });
  await ask(`${bank}/ExamTest/delExamTest`, { ...me, examtest_id: mock.examinfo.id });
  expect(await card()).toMatchObject({ whole_stat: { total_count: 0 }, detail_stat_with_exam: [] });
});

test('a point is weak until its questions are answered right; a score is predicted after a few answers', async () => {
  const atlas = `${bank}/Intelligent/IntelligentAtlas`;
  const weak = async () => (await ask(`${atlas}/getWeakPoint`, me)).data;
  const predicted = async () => (await ask(`${atlas}/getPredictScore`, me)).data;
  // Without any answers there is neither a weak point nor a prediction; both say so with a 0 and
  // not with a refusal.
  expect(await weak()).toMatchObject({ has_knowledge: 0 });
  expect(await predicted()).toMatchObject({ status: 0 });

  const chapter = { ...me, chapter_id: 3101 };
  const items = itemsOf((await ask(`${bank}/ChapterTest/chapterAllTest`, chapter)).data);
  // Of the first five questions the one at place 0 is answered wrongly and four rightly, which
  // gives the predicted score of 4 / 5 = 80. The result claims '1' even for the wrong one, and the
  // point still turns weak.
  for (const [place, { id, qid, test_answer }] of items.slice(0, 5).entries()) {
    const testanswer = place === 0 ? 'E' : test_answer;
    await ask(`${bank}/ChapterTest/testSave`, { ...chapter, id, qid, testanswer, result: '1' });
  }
  // The two empty objects fix the length: three points are listed, and the first has one question
  // not mastered.
  expect(await weak()).toMatchObject({ has_knowledge: 1, chapter_knowledge: [{ not_master_count: 1 }, {}, {}] });
  expect(await predicted()).toMatchObject({ status: 1, predict_score: 80 });

  const set = (await ask(`${atlas}/getKnowledgeQuestion`, chapter)).data;
  expect(set.testset).toHaveLength(1);
  // The sets of the atlas are nested one level deeper, so the first group is itself handed to
  // itemsOf. The question missed before is found again by its qid.
  const [again] = itemsOf(set.testset[0]).filter(({ qid }) => qid === items[0]?.qid) as [Item];
  const right = { question_id: again.qid, id: again.id, test_answer: again.test_answer, test_result: '1' };
  // This goes through the atlas's own saving call and not through testSave; one right answer
  // clears the point.
  await ask(`${atlas}/saveKnowledgeQuestion`, { ...chapter, ...right });
  expect(await weak()).toMatchObject({ has_knowledge: 0 });
});

/**
 * A date as year-month-day in local time, days away from today. setDate carries over the end of a
 * month, so day(7) on 28 April ends in 05-05; getMonth counts from 0, hence the 1 added.
 */
const day = (days = 0) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => `${part}`.padStart(2, '0')).join('-');
};

const tasks = `${bank}/Intelligent/UserTask`;
const listOf = async (student: object, days = 0) =>
  (await ask(`${tasks}/getTaskList`, { ...student, task_date: day(days) })).data;

/** Answers a task's questions one by one; gives how the task stands after each. */
async function answerTask(task_id: number, kind: string, questions: number, answer?: string) {
  // The kind becomes part of both paths. For BaseChapterTest the set is fetched from
  // getBaseChapterTestTask but saved to saveBaseChapterTask, which is why the name is shortened
  // for saving.
  const task = { user_id: 10003, task_id };
  const set = (await ask(`${tasks}/get${kind}Task`, task)).data;
  // Some tasks give a plain question_list, others a testset like chapter practice, of which the
  // first group is used.
  const items = (set.question_list ?? set.testset[0].testlib).slice(0, questions);
  const states = [];
  // Each answer is awaited before the next is sent, since the state returned depends on the
  // answers already saved.
  for (const { id, qid, test_answer } of items) {
    const given = { question_id: qid, test_answer: answer ?? test_answer, test_result: '1', id, answerImageUrl: '' };
    states.push(
      (await ask(`${tasks}/save${kind.replace('ChapterTest', 'Chapter')}Task`, { ...task, ...given })).data
        .task_finish_status,
    );
  }
  return states;
}

test('answers finish the tasks of a day, and open the next ones', async () => {
  const student = { ...me, subject_id: 32 };
  const signedIn = async () => (await ask(`${tasks}/getSelfTaskInfo`, student)).data.clock_in_data.clock_in_count;
  const before = await signedIn();
  const [again, alike, summary] = (await listOf(student)).task_list;
  // A lock_status of 1 is open and 2 is locked: a day begins with its first task open and the
  // others waiting.
  expect([again, alike, summary].map(({ lock_status }) => lock_status)).toEqual([1, 2, 2]);

  // Finishing takes answers, not right ones: three times 'E' moves the state from 1 to 2 on the
  // third.
  expect(await answerTask(again.id, 'ErrorQuestion', 3, 'E')).toEqual([1, 1, 2]);
  const [done, opened] = (await listOf(student)).task_list;
  expect(done).toMatchObject({ done_count: 3, total_count: 3, finish_status: 2 });
  expect(opened.lock_status).toBe(1);
  await answerTask(alike.id, 'SimilarQuestion', 10);
  // The total of 3 is the three wrong answers of the first task; the ten right ones add nothing.
  // The summary has no questions here: fetching its report is the one call made for it before the
  // day stands at 3 of 3.
  expect((await ask(`${tasks}/getKnowledgeReport`, { ...student, task_id: summary.id })).data.error_data.total).toBe(3);

  expect(await listOf(student)).toMatchObject({ done_count: 3, total_count: 3, total_user_count: 1287 });
  expect(await signedIn()).toBe(before + 1);
  // The window ends tomorrow, so the last two entries are today, finished with 2, and tomorrow
  // with 3.
  const month = { ...student, start_date: day(-12), end_date: day(1) };
  const { calendar } = (await ask(`${tasks}/getCalendar`, month)).data;
  expect([calendar[0], ...calendar.slice(-2)].map(({ finish_status }) => finish_status)).toEqual([1, 2, 3]);
});

test('a plan of the student brings tasks, a test that opens a paper, and takes them along when deleted', async () => {
  const planOf = async () => (await ask(`${tasks}/getTaskDesc`, me)).data;
  const plan = { ...me, task_name: '考前一周', task_type: 1, schedule_type: 1, task_days: 7 };
  // The student already has a plan, and a second one is refused until the first is deleted by its
  // record_id.
  expect(await ask(`${tasks}/createSelfTask`, plan)).toMatchObject({ ret: 400 });
  await ask(`${tasks}/deleteSelfTask`, { record_id: (await planOf()).record_id });
  expect(await listOf(me)).toMatchObject({ total_count: 3 });
  await ask(`${tasks}/createSelfTask`, plan);
  expect(await planOf()).toMatchObject({ task_name: '考前一周', question_count: 58 });

  // The first three tasks are those that remained without a plan; the plan's own follow. Of these
  // the first, fourth and fifth are used.
  const [chapter, , , drawn, paper] = (await listOf(me)).task_list.slice(3);
  expect(await answerTask(chapter.id, 'BaseChapterTest', 1)).toEqual([1]);
  // An answer given inside a task also counts as practice of its chapter.
  expect((await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).data[0]).toMatchObject({ doescount: 1 });
  expect(paper.lock_status).toBe(2);
  const test = (await ask(`${bank}/ExamTest/examTest`, { ...me, exam_id: drawn.relation_id })).data.examinfo;
  // Handing in is what counts: even without answers and with a value of 0 the drawn test is
  // finished, and the paper after it opens.
  await ask(`${bank}/ExamTest/examSave`, { ...me, exam_id: test.id, examvalue: 0 });
  expect((await listOf(me)).task_list.slice(-2)).toMatchObject([{ finish_status: 2 }, { lock_status: 1 }]);

  const { examinfo } = (await ask(`${tasks}/getPaperTask`, { ...me, task_id: paper.id })).data;
  await ask(`${bank}/ExamTest/examSave`, { ...me, exam_id: examinfo.id, examvalue: 12 });
  const taken = { ...me, paper_id: examinfo.paper_id, papercount: 1 };
  expect((await ask(`${bank}/PaperTest/getPaperTestCount`, taken)).data.papercount).toMatchObject([{ exam_value: 12 }]);
  // Seven days that begin today end with day(6), so day(7) is the first without tasks.
  expect((await listOf(me, 7)).task_list).toEqual([]);
});

test('daily practice: a set is taken and shown, a day without one is signed in', async () => {
  const daily = `${bank}/EveryDay/EveryDay`;
  const date = day();
  const home = async (subject_id: number) => (await ask(`${daily}/getTodayIndex`, { ...me, subject_id, date })).data;
  const open = await home(31);
  expect(open).toMatchObject({ has_question: 1, has_done_test: 0, question_count: 5 });
  const set = (await ask(`${daily}/getQuestionList`, { ...me, chapter_id: open.chapter_id, date })).data;
  // The whole set is answered rightly, which the share data later turns into a right_rate of 100.
  const save = set.testset.flatMap(({ testlib }: { testlib: { id: number; test_answer: string }[] }) =>
    testlib.map(({ id, test_answer }) => ({ id, ans: test_answer, result: '1' })),
  );
  await ask(`${daily}/testSave`, { ...me, save, chaptertestid: set.testid, chapter_id: open.chapter_id, testvalue: 5 });
  const done = await home(31);
  expect(done).toMatchObject({ has_done_test: 1, test_id: set.testid, clock_in_user_count: 387 });
  expect((await ask(`${daily}/viewTest`, { ...me, test_id: set.testid })).data).toMatchObject({
    test_value: 5,
    short_board_info: { failCount: 0 },
  });
  expect((await ask(`${daily}/getShareData`, { ...me, date })).data.test_data.right_rate).toBe(100);
  // The student is looked for in the last row of the ranking, where he has rank 12.
  expect((await ask(`${daily}/getRank`, me)).data.rank.at(-1)).toMatchObject({ rank: 12, user_phone: '13800000003' });

  expect(await home(32)).toMatchObject({ has_question: 1, has_done_test: 1 });
  // Subject 33 has no question today, so there is no set to hand in and the day is done by
  // userClockIn alone, which raises the count from 2 to 3.
  expect(await home(33)).toMatchObject({ has_question: 0, has_done_test: 0, clock_in_user_count: 2 });
  await ask(`${daily}/userClockIn`, { ...me, subject_id: 33, date });
  expect(await home(33)).toMatchObject({ has_done_test: 1, clock_in_user_count: 3 });
  // Signing in ahead of time is refused.
  expect(await ask(`${daily}/userClockIn`, { ...me, subject_id: 33, date: day(2) })).toMatchObject({ ret: 400 });
});

test('the question of a day is kept once it is handed in', async () => {
  const days = `${bank}/QuestionEveryDay`;
  const chapter_id = (await ask(`${days}/getChapterIdBySubject`, me)).data.id;
  const month = { ...me, chapter_id, start_date: day(-30), end_date: day(30) };
  // The reply is an object keyed by date. The computed key takes today's question out, and the
  // rest are the other days of the window.
  const { [day()]: open, ...past } = (await ask(`${days}/getQuestionList`, month)).data;
  expect(open).toMatchObject({ user_test_answer: '', test_result: null, test_tab: '0' });
  const results = Object.values<typeof open>(past).map(({ test_result }) => test_result);
  // A set compares the kinds of result, not their number: the other days must include right, wrong
  // and unanswered ones.
  expect(new Set(results)).toEqual(new Set(['1', '2', null]));
  const { test_info_id, test_answer } = open;
  const given = { user_id: 10003, test_info_id, test_answer, test_result: '1', test_tab: 1 };
  expect((await ask(`${days}/testSave`, given)).data).toEqual({ code: 0 });
  // The tab was sent as the number 1 and comes back as the string '1', the form in which the list
  // gives it.
  expect((await ask(`${days}/getQuestionList`, month)).data[day()]).toMatchObject({ test_result: '1', test_tab: '1' });
});

test('the school fails, refuses and waits as told, and answers only for the one who asks', async () => {
  // Written without the /gateway/testlibv4 in front, and the instruction still takes hold of the
  // full address.
  const path = '/app/ChapterTest/getAllChapterInfo';
  // With times: 1 the failure is used up by one request, so the second is answered as usual. The
  // instructed reply is sent as it stands, without a data field, hence toEqual.
  await tell({ path, ret: 500, msg: '系统繁忙', times: 1 });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).toEqual({ ret: 500, msg: '系统繁忙' });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).toMatchObject({ ret: 200 });
  await tell({ path, drop: true });
  // A dropped request has no reply to carry a ret, so ask itself fails.
  await expect(ask(`${bank}/ChapterTest/getAllChapterInfo`, me)).rejects.toThrow();
  // An instruction with nothing but the path puts an end to the dropping.
  await tell({ path });
  // The token is valid in both requests; the wrong user_id, and then the lack of one, is what is
  // refused.
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, { ...me, user_id: 10001 })).toMatchObject({ ret: 400 });
  expect(await ask(`${bank}/ChapterTest/getAllChapterInfo`, { subject_id: 31 })).toMatchObject({ ret: 400 });
});
