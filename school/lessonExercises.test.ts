/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();
const bank = '/gateway/testlibv4/app';

const me = { user_id: 10003, subject_id: 31 };

beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000003');
});

type Item = { id: number; qid: number; test_answer: string };
type Set = { testid: number; testset: { testlib: Item[] }[] };
/**
 * A paper comes in groups; flattening them keeps the order of the questions, which the slices and
 * places below rely on.
 */
const itemsOf = ({ testset }: Set) => testset.flatMap(({ testlib }) => testlib);
/**
 * Answers each question with its own test_answer and marks it right with result '1', so whatever
 * is saved through here scores in full.
 */
const answersTo = (items: Item[]) => items.map(({ id, test_answer }) => ({ id, ans: test_answer, result: '1' }));

interface Point {
  id: number;
  is_pass: number;
  question_count: number;
}

/** Makes up for what is weak, with all questions there are on it. */
async function makeUp(path: string, field: string, points: Point[]) {
  // Points already passed are skipped, so a caller may hand over its whole list.
  for (const { id, question_count } of points.filter(({ is_pass }) => !is_pass)) {
    // A point without questions cannot be tested and stays weak, which the caller has to allow for
    // in its final count.
    if (question_count === 0) continue;
    const set = (await ask(`${path}/test`, { ...me, [field]: id, test_count: question_count })).data;
    const save = answersTo(itemsOf(set));
    expect(save).toHaveLength(question_count);
    await ask(`${path}/testSave`, { ...me, [field]: id, chaptertestid: set.testid, testvalue: 1, save });
    const report = (await ask(`${path}/viewTest`, { ...me, [field]: id, testid: set.testid })).data;
    // The report gives the full number of questions as test_value although testvalue was sent as
    // 1, so the score does not come from the number sent.
    expect(report).toMatchObject({ testcount: question_count, test_value: question_count });
  }
}

test('weak points of a lesson are mastered by testing them, and the lesson list says so', async () => {
  const points = async () => (await ask(`${bank}/ShortBoard/knowledge`, { ...me, lesson_id: 5101 })).data;
  const lesson = async () => {
    const student = { id: 10003, major_id: 3, subject_id: 31, course_id: 5100, stage_id: 5111 };
    const { coursedetails } = (await ask('/course/app/v5/getCourseLesson', student)).data;
    return coursedetails[0].lesson[0];
  };
  // Before any homework is handed in there is no data at all, rather than an empty list.
  expect(await points()).toBeUndefined();

  const set = (await ask(`${bank}/HomeWorker/test`, { ...me, lesson_id: 5101 })).data;
  // The first two questions are left out. They come back as the short_board_total of 2, while
  // right_count is the 13 sent as testvalue.
  const save = answersTo(itemsOf(set).slice(2));
  await ask(`${bank}/HomeWorker/testSave`, { ...me, lesson_id: 5101, chaptertestid: set.testid, save, testvalue: 13 });
  expect(await lesson()).toMatchObject({ right_count: 13, short_board_right: 0, short_board_total: 2 });

  const { knowledge_info, passCount, totalCount } = await points();
  // At least two points must be weak at first. With just one, the final totalCount - 1 would hold
  // before anything was made up.
  expect(passCount).toBeLessThan(totalCount - 1);
  await makeUp(`${bank}/ShortBoard`, 'lesson_knowledge_id', knowledge_info);
  // On one of the points there are no questions.
  expect(await points()).toMatchObject({ passCount: totalCount - 1 });
  // Making up is counted apart: short_board_right rises from 0 to 2, and right_count keeps the 13
  // from the homework.
  expect(await lesson()).toMatchObject({ right_count: 13, short_board_right: 2, short_board_total: 2 });
});

test('weak points of a day are mastered the same way, and the report of the day says so', async () => {
  // The Swedish locale writes dates as year-month-day, and in local time, where toISOString could
  // give the day before or after.
  const day = { ...me, subject_id: 32, date: new Date().toLocaleDateString('sv') };
  const { test_id } = (await ask(`${bank}/EveryDay/EveryDay/getTodayIndex`, day)).data;
  const report = async () =>
    (await ask(`${bank}/EveryDay/EveryDay/viewTest`, { ...me, test_id })).data.short_board_info;
  const path = `${bank}/EveryDay/EveryDayShortBoard`;
  // Two of three points fail. All three pass at the end, so unlike in the lesson above, none of
  // them lacks questions.
  expect(await report()).toMatchObject({ totalCount: 3, failCount: 2 });
  const { knowledge_info } = (await ask(`${path}/knowledge`, { ...me, chaptertest_id: test_id })).data;
  await makeUp(path, 'chaptertest_knowledge_id', knowledge_info);
  expect(await report()).toMatchObject({ passCount: 3, failCount: 0 });
});

test('the practice of a point that a lesson explains goes on where it was left, and leaves chapter practice alone', async () => {
  const point = { ...me, chapter_id: 3101, knowledge_id: 3101504 };
  const open = async () => (await ask(`${bank}/LessonKnowledge/chapterAllTest`, point)).data;
  const chapter = async () => (await ask(`${bank}/ChapterTest/chapterAllTest`, point)).data;
  const [, second] = itemsOf(await open()) as [Item, Item];
  // One call saves either an answer or a mark, told apart by save_type, with the value in
  // testanswer both times.
  const save = (save_type: string, testanswer: string | number) =>
    ask(`${bank}/LessonKnowledge/testSave`, { ...point, id: second.id, qid: second.qid, save_type, testanswer });
  await save('test', second.test_answer);
  await save('collect', 1);
  const set = await open();
  // last_test holds the id of the question saved last, or an empty string when there is none, so
  // it is compared as a number.
  expect(Number(set.last_test)).toBe(second.id);
  // The mark was saved after the answer, so this also shows that the second save leaves the first
  // one's result in place.
  expect(itemsOf(set)[1]).toMatchObject({ test_ans: second.test_answer, test_result: '1', test_collect: '1' });
  // The same chapter and point are asked for through the other path, whose own place must still be
  // empty.
  expect((await chapter()).last_test).toBe('');
});

test('the study report counts what was done today', async () => {
  const stat = async () => (await ask(`${bank}/CourseIndex/getIndexStat`, me)).data;
  // An object with a length matches an array here, so this checks for eight entries without naming
  // them.
  expect(await stat()).toMatchObject({ stat_data: { today_time: 0, today_count: 0 }, details_data: { length: 8 } });
  const watched = { user_id: 10003, subject_id: 31, course_id: 5100, stage_id: 5111, lesson_id: 5101 };
  // Play time goes in as seconds and comes out as minutes: 120 becomes the today_time of 2 below.
  await ask('/course/app/VideoPlayRecord/saveRecord', { save: [{ ...watched, play_time: 120 }] });
  const set = (await ask(`${bank}/ChapterTest/chapterTest`, { ...me, chapter_id: 3101 })).data;
  // Four answers are saved, all right ones, hence a today_count of 4 and no errors.
  const save = answersTo(itemsOf(set)).slice(0, 4);
  await ask(`${bank}/ChapterTest/chapterTestSave`, { ...me, chapter_id: 3101, chaptertestid: set.testid, save });
  const { stat_data, details_data } = await stat();
  expect(stat_data).toMatchObject({ today_time: 2, today_count: 4, today_error_count: 0 });
  // Today is the last entry of the details.
  expect(details_data.at(-1)).toMatchObject({ listen_time: 2 });
});
