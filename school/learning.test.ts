/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();

// Signing in is left to each test, as they need different accounts.
beforeEach(() => tell({ reset: true }));

/**
 * A part of the course and a lesson share this type; a part may hold its lessons in `lesson`.
 */
type Row = { id: number; lesson?: Row[]; [field: string]: unknown };

/**
 * The reply's data with two additions: `rows`, flat, and `lesson`, which looks up one of them by
 * id.
 */
interface Stage {
  rows: Row[];
  lesson: (id: number) => Row | undefined;
  /**
   * The live lesson that is announced as the next.
   */
  prediction: Row;
}

/** The lesson list of the first stage, as a student of subject 31 sees it. */
async function stageOf(id: number, stage_id = 5111): Promise<Stage> {
  const student = { id, major_id: 3, subject_id: 31 };
  const { data } = await ask('/course/app/v5/getCourseLesson', { ...student, course_id: 5100, stage_id });
  // Parts with lessons are replaced by these, and parts without any stay as rows themselves, so
  // both can be searched in one list.
  const rows: Row[] = data.coursedetails.flatMap((part: Row) => part.lesson ?? part);
  return { ...data, rows, lesson: (wanted: number) => rows.find((row) => row.id === wanted) };
}

/**
 * `more` is spread last, so it can add fields or replace the ones given here.
 */
const enter = (room: number, more: object = {}) =>
  ask('/course/app/Course/getPublicLiveCloudUserAccess', { id: 10003, role: 'user', course_id: room, ...more }, '');

// The clock is moved instead of waited for: `minutesToLive` sets how far away the live lesson is.
// Ten minutes before is too early, four is within the five allowed, and -91 puts the beginning 91
// minutes back, when the lesson is over.
test('a live lesson opens five minutes before it begins, and has its replay when it is over', async () => {
  await signIn('13800000003');
  await tell({ minutesToLive: 10 });
  expect((await stageOf(10003)).prediction).toMatchObject({ id: 5107, chapter_id: 51112 });
  expect(await enter(605107)).toMatchObject({ ret: 400 });
  await tell({ minutesToLive: 4 });
  expect((await enter(605107)).data.liveUrl).toMatch(/^http.+\?/);
  await tell({ minutesToLive: -91 });
  // Once 5107 is over, the announcement passes to the next live lesson, while its room still
  // serves the replay.
  expect((await stageOf(10003)).prediction.id).toBe(5108);
  expect((await enter(605107, { playback: 'pd' })).data.video_url).toMatch(/mp4$/);
});

test('a lesson begun is the one to go on with, from where it was left', async () => {
  await signIn('13800000003');
  const student = { id: 10003, major_id: 3, subject_id: 31, year_name: new Date().getFullYear() };
  const structure = async () => (await ask('/course/app/v5/getStructure', student)).data;
  // Nothing is begun after the reset; without this check an old record could make the later one
  // pass.
  expect(await structure()).toMatchObject({ view_record: null });
  // Sent with both calls below, which save the position in the video and the lesson last opened.
  const place = {
    user_id: 10003,
    subject_id: 31,
    course_id: 5100,
    stage_id: 5111,
    lesson_id: 5101,
    lesson_name: '第1讲',
  };
  await ask('/course/app/VideoPlayRecord/saveRecord', { save: [{ ...place, play_time: 61.4, total_time: 180 }] });
  await ask('/course/app/v5/saveRecord', place);
  // The position 61.4 comes back as 61, in whole seconds. `shift_id` was never sent, so the school
  // has to find it from the lesson's place in the course.
  expect((await structure()).view_record).toMatchObject({ id: 5101, shift_id: 5110, stage_id: 5111, play_time: 61 });
  expect(await stageOf(10003)).toMatchObject({ last_lesson_id: 5101, last_chapter_id: 51111 });
});

// Homework is shown on its lesson, but a stage test has a row of its own; both are read before and
// after handing in.
test('homework and stage tests stand in the lesson list as they were handed in', async () => {
  await signIn('13800000003');
  const bank = '/gateway/testlibv4/app';
  expect((await stageOf(10003)).lesson(5101)).toMatchObject({ last_test_id: null, right_count: 0, total_count: 15 });
  const set = (await ask(`${bank}/HomeWorker/test`, { user_id: 10003, lesson_id: 5101 })).data;
  const items: { id: number; test_answer: string }[] = set.testset.flatMap((group: Row) => group.testlib);
  // The first of the 15 questions is left out, and the others are sent with the right answer that
  // came with the set. That gives the 14 right below, and leaves one question for the short board,
  // with none of it right.
  const save = items.slice(1).map(({ id, test_answer }) => ({ id, ans: test_answer, result: '1' }));
  const homework = { user_id: 10003, lesson_id: 5101, chaptertestid: set.testid, testvalue: 14 };
  await ask(`${bank}/HomeWorker/testSave`, { ...homework, save });
  const done = { last_test_id: set.testid, right_count: 14, short_board_right: 0, short_board_total: 1 };
  expect((await stageOf(10003)).lesson(5101)).toMatchObject(done);

  // The row of a stage test carries the number of its paper in `relation_id`. It is fetched anew
  // at each call, to show the state after the handing in.
  const testOf = async () => (await stageOf(10003)).rows.find((row) => row.relation_id === 3171);
  expect(await testOf()).toMatchObject({ has_done: 0, right_rate: null, result_model: '0' });
  const paper = { user_id: 10003, chapter_id: 8501, paper_id: 3171 };
  const { examinfo } = (await ask(`${bank}/StageTest/examPaper`, paper)).data;
  // Handed in without any answers: it still counts as done, and its rate is the text '0.00', where
  // a test not taken has null.
  await ask(`${bank}/StageTest/examSave`, { user_id: 10003, exam_id: examinfo.id });
  expect(await testOf()).toMatchObject({ has_done: 1, right_rate: '0.00', exam_test_id: examinfo.id });
});

test('visitors see the free course alone, and nobody sees a course that is not his', async () => {
  // A visitor has no account to sign in with, so the token from this reply is passed along with
  // each request below.
  const { tokens, user } = (await ask('/user/auth/visitorLogin', { udid: 'phone' }, '')).data;
  const visitor = { id: user.id, major_id: 3, subject_id: 31 };
  // `more` comes after the visitor's own fields, which lets the last check ask in the name of
  // 10003.
  const get = (call: string, more: object) =>
    ask(`/course/app/v5/${call}`, { ...visitor, ...more }, tokens.access_token);
  const { year_list, current_year } = (await get('getYear', {})).data;
  expect(year_list).toEqual([current_year]);
  // An array in `toMatchObject` must also agree in length, so this proves that 5200 is the only
  // course listed.
  expect((await get('getStructure', { year_name: current_year })).data.course_info).toMatchObject([{ id: 5200 }]);
  expect(await get('getCourseLesson', { course_id: 5200, stage_id: 5211 })).toMatchObject({ ret: 200 });
  expect(await get('getCourseLesson', { course_id: 5100, stage_id: 5111 })).toMatchObject({ ret: 400 });
  // The visitor's token doesn't fit another student's id, and the request is refused.
  expect(await get('getYear', { id: 10003 })).toMatchObject({ ret: 400 });
});

test('what waits for a newcomer waits until it is signed, accepted, seen or claimed', async () => {
  await signIn('13800000006');
  const gateway = (call: string, more: object) => ask(`/gateway/${call}`, more);
  // Asks again at every call, so the same line shows what waits before and after signing.
  const waiting = async () => (await gateway('app/getSignProtocolsAndNotes', { major_id: 3 })).data;
  expect(await waiting()).toMatchObject({ notes: [{ id: 35 }], protocols: [{ id: 31, sign_status: '0' }] });
  expect(await gateway('app/signProtocol', { id: 33, user_name: '周一', id_card: '1' })).toMatchObject({ ret: 400 });
  await gateway('app/signProtocol', { id: 31, user_name: '周一', id_card: '110101199806170013' });
  await gateway('app/agreeNote', { id: 35 });
  expect(await waiting()).toEqual({ notes: [], protocols: [] });

  const visit = { user_id: 10006, major_id: 3 };
  const firstRun = async () => (await ask('/user/app/newUserRun/getIndexPop', visit)).data.index_pop;
  // The calls run one after the other. The first one already counts as seeing the window, so the
  // second has nothing to show.
  expect([await firstRun(), await firstRun()]).toEqual([
    expect.objectContaining({ source_type: 'login_1' }),
    undefined,
  ]);

  const { pop } = (await ask('/adverts/?service=NApp.Advmsg.GetNewAdvShow', { ...visit, pk_id: 69 })).data;
  // The promotion's number stands after the first underscore of `value`: a value `x_7` would give
  // `7`.
  const promotion = { user_id: 10006, promotion_id: pop.value.split('_')[1] };
  const joined = async () => (await gateway('newpay/appSafe/coupons/joinPromotion', promotion)).data.code;
  // Code 0 means that the coupon is still to be claimed, and 1 that this student has it.
  expect(await joined()).toBe(0);
  await gateway('newpay/appSafe/coupons/receiveCoupon', { ...promotion, coupon_class: 70011 });
  expect(await joined()).toBe(1);
});

test('a reader likes an article and votes once; others see the counts', async () => {
  const feed = async (customer_id: number, page: number) =>
    (await ask('/gateway/content/Api/GetInfoByCategory', { cid: 0, page, major_id: 3, customer_id })).data.info;
  // The test relies on the order of the first page: the second article has pictures, the third a
  // poll. Their counts are kept from before the like and the vote.
  const [, pictures, poll] = await feed(10003, 1);
  const reader = { customer_id: 10003 };
  await ask('/content/Api/Interaction', { ...reader, type: 2, information_id: pictures.info_id });
  const vote = { ...reader, info_id: poll.info_id, option_id: poll.options.items[1].id };
  expect(await ask('/content/Api/Choose', vote)).toMatchObject({ data: { code: 1 } });
  // The same vote again is answered with code 0 and must not count, so the total below is only one
  // higher.
  expect(await ask('/content/Api/Choose', vote)).toMatchObject({ data: { code: 0 } });
  const total_choose_count = poll.options.total_choose_count + 1;
  expect((await feed(10003, 1)).slice(1, 3)).toMatchObject([
    { upvote_status: true, upvote_count: pictures.upvote_count + 1 },
    { options: { choose_status: true, choose_option_id: vote.option_id, total_choose_count } },
  ]);
  // Another reader gets the same totals, but the marks for having liked or voted belong to the
  // reader who did so.
  expect((await feed(10005, 1)).slice(1, 3)).toMatchObject([
    { upvote_status: false, upvote_count: pictures.upvote_count + 1 },
    { options: { choose_status: false, total_choose_count } },
  ]);
});
