/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();

/**
 * The calls differ in whether they name the student id or user_id, so both are sent each time.
 */
const student = { id: 10003, user_id: 10003, major_id: 3, subject_id: 31 };
const gateway = (call: string, more: object = {}) => ask(`/gateway/${call}`, { ...student, ...more });

beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000003');
});

type Row = { id: number; lesson_id: number; course_list: Row[]; testlib: Row[]; test_type: number; name: string };

test('what a student writes about a lesson comes first, and its exit paper until it is whole', async () => {
  const appraisals = async () => (await gateway('course/app/lessonAppraise/getList', { lesson_id: 5101 })).data;
  expect(await appraisals()).toHaveLength(12);
  await gateway('course/app/lessonAppraise/add', { lesson_id: 5101, content: '讲得真好' });
  // Matches the first entry and the length together: the new appraisal stands before the 12
  // earlier ones.
  expect(await appraisals()).toMatchObject({ 0: { content: '讲得真好', user_nicename: '中级一次过' }, length: 13 });

  const paper = async () => (await gateway('popup/app/getQuestion', { lesson_id: 5101 })).data;
  const { id, is_first, testset } = await paper();
  expect(is_first).toBe(1);
  const questions: Row[] = testset.flatMap((group: Row) => group.testlib);
  const hand = (save: object[]) => gateway('popup/app/saveResult', { papertest_id: id, save });
  // Questions of type 5 take a number and the others a letter. Whether 'A' is right does not
  // matter, since a whole paper is enough.
  const save = questions.map((question) => ({ id: question.id, ans: question.test_type === 5 ? 4 : 'A' }));
  // With one answer missing the paper is refused, and it can still be handed in whole on the next
  // line.
  expect(await hand(save.slice(1))).toMatchObject({ ret: 400 });
  expect(await hand(save)).toMatchObject({ ret: 200, data: 1 });
  expect((await paper()).is_first).toBe(0);
});

test('a coupon of a room is claimed once, and not when all are gone', async () => {
  const { data } = (await gateway('newpay/appSafe/coupons/getPromotionByRoomId', { classroom_id: 605106 })).data;
  const claim = async (place: number) => {
    const [{ id, promotion_id }] = data[place].coupon;
    const reply = await gateway('newpay/appSafe/coupons/receiveCoupon', { promotion_id, coupon_class: id });
    return reply.data.code;
  };
  // The awaits in an array run from left to right, so the first claim is settled before it is
  // repeated. The codes mean claimed, already held and none left.
  expect([await claim(0), await claim(0), await claim(1)]).toEqual([200, 205, 400]);
});

test('public lessons move to the replays when they are over, and keep their reservations', async () => {
  const lists = async () => {
    const { live_data, playback_data } = (await gateway('course/app/publicCourse/getList')).data;
    // Both lists are grouped by days; the groups are dropped because the test asks just which list
    // a lesson is in.
    return [live_data, playback_data].map((days: Row[]) => days.flatMap(({ course_list }) => course_list));
  };
  const listed = async () => (await lists()).map((list) => list.some(({ lesson_id }) => lesson_id === 401));
  const lesson = async () => (await gateway('course/app/publicCourse/getDetail', { lesson_id: 401 })).data.lesson;
  expect(await listed()).toEqual([true, false]);
  const { subscribe_count } = await lesson();
  await gateway('course/app/publicCourse/subscribe', { lesson_id: 401 });
  expect(await lesson()).toMatchObject({ subscribe_status: 1, subscribe_count: subscribe_count + 1 });
  // A negative number puts the start in the past, here far enough back for the lesson to be over,
  // and it changes lists.
  await tell({ minutesToLive: -96 });
  expect(await listed()).toEqual([false, true]);
});

test('special courses come in pages, and their lessons can be reserved and entered', async () => {
  const page = async (page_num: number) => (await gateway('course/app/specialCourse/getList', { page_num })).data.list;
  // 23 courses make two pages of ten and one of three. A page past the end is empty and no error.
  // Promise.all keeps the order of the pages, whichever reply comes first.
  expect((await Promise.all([1, 2, 3, 4].map(page))).map(({ length }) => length)).toEqual([10, 10, 3, 0]);
  const lessons = async () =>
    (await gateway('course/app/specialCourse/getDetail', { special_id: 801 })).data.course_list as Row[];
  // Lessons of special courses are reserved through the same call as public ones, and the
  // reservation shows in the details of their course.
  await gateway('course/app/publicCourse/subscribe', { lesson_id: 8014 });
  expect((await lessons()).find(({ lesson_id }) => lesson_id === 8014)).toMatchObject({ subscribe_status: 1 });
  const enter = { role: 'user', course_id: 608013 };
  // The room's number has to stand at the very end of the address.
  expect((await ask('/course/app/Course/getPublicLiveCloudUserAccess', { ...student, ...enter })).data.liveUrl).toMatch(
    /room=608013$/,
  );
});
