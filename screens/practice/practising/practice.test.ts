import { createAnswering } from '../../../components/question/frame/createAnswering';
import { choose, type QuestionItem } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { showToast } from '../../../core/messages';
import { currentToast } from '../../../core/messages/toast';
import { registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { route, settled, startAnew } from '../../../models/testStore';
import { getKnowledgeQuestion } from '../../../services/atlas';
import { chapterTestCancleCollect, chapterTestSaveCollect } from '../../../services/collected';
import {
  chapterAlltest,
  chapterSave,
  getChapterList,
  getChapterTestRecord,
  getOftenErrorViewKnowledgeTestNew,
  getViewKnowledgeTest,
  subjectOftenErrorAllTestNew,
  viewConfusionPointTest,
  viewSectionTest,
} from '../../../services/practice';
import { getUserTaskBaseChapterKnowledgeTestTask, getUserTaskBaseChapterTestTask } from '../../../services/tasks';
import { loadPractice } from './loadPractice';
import { isByKnowledge, titleOf } from './modes';
import type { PracticeParams, PracticeType } from './params';
import { leavePractice, practiceActions, practiceWay } from './practiceWork';

jest.mock('../../../core/analytics');
jest.mock('../../../services/practice');
jest.mock('../../../services/tasks');
jest.mock('../../../services/atlas');
jest.mock('../../../services/collected');

const paramsOf = (typeid: PracticeType, more: Partial<PracticeParams> = {}): PracticeParams => ({
  typeid,
  examName: '第一章 存货',
  chapterName: '',
  chapterid: 3101,
  ...more,
});

const items = [item({ unique_id: 'u1' }), item({ unique_id: 'u2', test_type: '2', test_answer: 'AC' })];
const groups = [{ alias_id: '1', testtype: '1', testlib: items }];
const marked = { last_testtype: '1', last_test: 'u2' };
const good = <T>(data: T) => ({ ret: 200, data });
/** Lets a service answer from now on. */
const answers = (service: unknown, data: unknown) => (service as jest.Mock).mockResolvedValue(good(data));
const toast = () => currentToast.get()?.msg;

beforeEach(async () => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['TikuChapterlist', 'TikuChapterall']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'TikuChapterlist', params: {} } });
  dispatch({ type: 'Navigation/PUSH', payload: { routeName: 'TikuChapterall', params: {} } });
  const currentMajor = { ...getState().app.currentMajor, subjectId: 31 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
  currentToast.set(null);
  for (const service of [chapterSave, getChapterList, getChapterTestRecord]) answers(service, '');
});
afterEach(async () => {
  // What still waits would be tried again for ever, and the time on the route counted.
  await answerQueue.saveAll();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test('practice goes on where it was left and says so, but not to who begins', async () => {
  answers(chapterAlltest, { testset: groups, ...marked });
  await expect(loadPractice(paramsOf('3'), false, say)).resolves.toMatchObject({ index: 1 });
  expect(toast()).toBe('章节练习-已为您自动跳转到上次退出时的停留页面！');

  currentToast.set(null);
  answers(viewSectionTest, { testset: groups, last_test: '' });
  await expect(loadPractice(paramsOf('2', { sectionid: 5 }), false, say)).resolves.toMatchObject({ index: 0 });
  expect(toast()).toBeUndefined();

  const reciting = { testset: groups, ...marked, read_last_testtype: '1', read_last_test: 'u1' };
  answers(chapterAlltest, reciting);
  const recited = await loadPractice(paramsOf('5'), false, say);
  expect(recited).toMatchObject({ index: 0, questions: [{ isParsing: true }, { isParsing: true }] });
});

test('a chapter of which the school sends nothing has no questions; that is no failure', async () => {
  answers(chapterAlltest, undefined);
  await expect(loadPractice(paramsOf('3'), false, say)).resolves.toMatchObject({ questions: [] });
});

test.each<[PracticeType, string | undefined, boolean]>([
  ['3', '暂无知识点练习数据！', true],
  ['7', undefined, true],
  ['task', '暂无知识点练习数据！', false],
  ['intelligentAtlas', '暂无知识点练习数据！', false],
])('without questions by knowledge point, practice %p', async (typeid, message, takesPlain) => {
  const empty = { testset: [] };
  answers(getViewKnowledgeTest, empty);
  answers(getOftenErrorViewKnowledgeTestNew, empty);
  answers(getUserTaskBaseChapterKnowledgeTestTask, empty);
  answers(getKnowledgeQuestion, empty);
  const plain = { testset: groups, ...marked };
  answers(chapterAlltest, plain);
  answers(subjectOftenErrorAllTestNew, plain);
  answers(getUserTaskBaseChapterTestTask, plain);

  const params = paramsOf(typeid);
  expect(isByKnowledge(params, true)).toBe(true);
  const loaded = await loadPractice(params, true, say);
  // The plain set does not know where practice by knowledge point was left.
  expect(loaded).toMatchObject({ index: 0, questions: { length: takesPlain ? items.length : 0 } });
  expect(toast()).toBe(message);
});

test.each([
  [paramsOf('2'), '小节练习'],
  [paramsOf('2', { chapterName: '第一节' }), '第一节'],
  [paramsOf('3', { chapterName: '第一章' }), '章节练习'],
  [paramsOf('3', { chapterName: '结构化试题' }), '结构化试题'],
])('%j is titled %p', (params, title) => {
  expect(titleOf(params)).toBe(title);
});

/** A student who practises these questions. */
function practise(params: PracticeParams, testlib: QuestionItem[] = items) {
  const answering = createAnswering(practiceWay(params), practiceActions(params));
  const set = { testid: 50, testset: [{ testtype: '1', testlib }] };
  const questions = testlib.map((question, key) => ({
    ...question,
    key,
    group: { testtype: '1' },
    groupIndex: 0,
    place: key,
    groupSize: testlib.length,
  }));
  answering.start({ set, questions });
  return {
    answering,
    choose(letters: string) {
      const question = answering.list.current();
      if (!question) return;
      answering.change(question.key, choose(question, letters));
      answering.answered(question.key, 'choice');
    },
  };
}
const say = (msg: string) => showToast({ msg });
const saves = () => jest.mocked(chapterSave).mock.calls.map(([sent]) => [sent.testanswer, sent.strbak]);

test('an answer is saved at once, and once more on leaving', async () => {
  const student = practise(paramsOf('3'));
  student.choose('A');
  leavePractice(paramsOf('3'), student.answering);
  expect(route().name).toBe('TikuChapterlist');
  await settled();
  expect(saves()).toEqual([
    ['A', false],
    ['A', true],
  ]);
  expect(toast()).toBe('已为您自动保存当前答案进度！');
});

test('an answer that has not reached the school is not said to be saved', async () => {
  jest.mocked(chapterSave).mockRejectedValueOnce(new Error('Failed to fetch'));
  const student = practise(paramsOf('3'));
  student.choose('A');
  leavePractice(paramsOf('3'), student.answering);
  await settled();
  expect(toast()).toBeUndefined();

  // It goes out before the next questions are asked for.
  answers(chapterAlltest, { testset: groups });
  await expect(loadPractice(paramsOf('3'), false, say)).resolves.toBeDefined();
  const [lastSave, load] = [chapterSave, chapterAlltest].map((service) =>
    Number(jest.mocked<(fields: never) => unknown>(service).mock.invocationCallOrder.at(-1)),
  );
  expect(saves().length).toBe(3);
  expect(lastSave).toBeLessThan(load ?? 0);
});

test('analytics hears of a multiple choice when the student moves on from it', () => {
  const student = practise(paramsOf('3'));
  student.choose('A');
  expect(rnSensorsAnalytics).toHaveBeenCalledTimes(1);
  student.answering.swipe('forward');
  student.choose('A');
  student.choose('CA');
  expect(rnSensorsAnalytics).toHaveBeenCalledTimes(1);
  student.answering.swipe('back');
  expect(rnSensorsAnalytics).toHaveBeenLastCalledWith(
    'ChapterDoExercises',
    expect.objectContaining({ question_answer_result: '正确', test_type_name: '第一章 存货' }),
  );
});

test('a question is collected where it was met', async () => {
  answers(chapterTestSaveCollect, 1);
  answers(chapterTestCancleCollect, 1);
  const often = [item({ chapter_id: 3102, test_collect: '0' })];
  const { answering } = practise(paramsOf('7', { chapterid: '999999' }), often);
  answering.toggleCollected();
  await settled();
  expect(chapterTestSaveCollect).toHaveBeenCalledWith(
    expect.objectContaining({ source_type: 'chapter', source_id: 50, chapter_id: 3102 }),
  );
  answering.toggleCollected();
  await settled();
  expect(chapterTestCancleCollect).toHaveBeenCalled();
  expect(viewConfusionPointTest).not.toHaveBeenCalled();
});
