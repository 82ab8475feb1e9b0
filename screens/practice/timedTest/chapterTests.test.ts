import { flattenSet, type QuestionItem } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { ChapterTestSave, chapterTest, syncTest } from '../../../services/chapterTests';
import { everyDayTestSave, getEveryDayReTest } from '../../../services/daily';
import { handInTest, loadTest, openReport } from './chapterTests';
import type { ChapterTestParams } from './params';

jest.mock('../../../core/analytics');
jest.mock('../../../services/chapterTests');
jest.mock('../../../services/daily');

const chapter: ChapterTestParams = { chapterid: 3101, testType: 'cs', examType: '章节测试', typeName: 'zj' };
const several: ChapterTestParams = { ...chapter, chapterid: 999998, examType: '同步测试' };
const daily: ChapterTestParams = { ...chapter, examType: '每日一练', typeName: 'dailyPractice' };

const right: Partial<QuestionItem> = { test_ans: 'A', test_result: '1' };
function handIn(params: ChapterTestParams, ...items: Partial<QuestionItem>[]) {
  const set = { testid: 77, testcount: 3, testset: [{ testtype: '1', testlib: items.map(item) }] };
  return handInTest(params, { set, questions: flattenSet(set.testset), userId: 7 }, () => {});
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['ExamTestresult', 'TikuChapertest']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'TikuChapertest', params: {} } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
});
// The time on the route is counted for as long as it is open.
afterEach(() => dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } }));

test('a test over several chapters sends its filters, and none of them when it is taken again', async () => {
  await loadTest({ ...several, test_count: 15, test_does: 0 });
  expect(syncTest).toHaveBeenLastCalledWith(
    expect.objectContaining({ chapter_id: 999998, test_count: 15, test_does: 0, test_level: '', user_true: false }),
  );
  await loadTest({ ...several, testType: 'cz', testid: 77 });
  expect(syncTest).toHaveBeenLastCalledWith(expect.objectContaining({ testid: 77, test_count: '', test_does: '' }));
  expect(jest.mocked(syncTest).mock.lastCall?.[0]).not.toHaveProperty('chapter_id');

  await loadTest(chapter);
  expect(chapterTest).toHaveBeenCalledWith({ chapter_id: 3101, user_id: 7 });
  await loadTest({ ...daily, testType: 'cz', testid: 77 });
  expect(getEveryDayReTest).toHaveBeenCalledWith({ testId: 77, userId: 7 });
});

test('a test that is handed in sends its answers', async () => {
  jest.mocked(everyDayTestSave).mockResolvedValue({ ret: '200' });
  const photo = { test_type: '7', answer_image_url: 'a.png' };
  await expect(handIn({ ...daily, date: '2027-01-01' }, right, right, photo, {})).resolves.toMatchObject({
    ret: '200',
  });
  const [sent] = jest.mocked(everyDayTestSave).mock.lastCall ?? [];
  expect(sent).toMatchObject({ chaptertestid: 77, user_id: 7, chapter_id: 3101, testvalue: 2 });
  expect(sent?.save).toHaveLength(3);
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'ExamSubmit',
    expect.objectContaining({ question_count: 3, question_finish_count: 3, accuracy: 67 }),
  );

  jest.mocked(ChapterTestSave).mockResolvedValue({ ret: 200 });
  await handIn(chapter, {});
  expect(jest.mocked(ChapterTestSave).mock.lastCall?.[0]).not.toHaveProperty('save');
});

test('the report knows which test it is about', () => {
  openReport({ ...daily, date: '2027-01-01' }, { testid: 77, testset: [] });
  expect(route()).toMatchObject({
    name: 'ExamTestresult',
    params: { istest: 'dailyPractice', testid: 77, date: '2027-01-01' },
  });
});
