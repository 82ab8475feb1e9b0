import { flattenSet, type QuestionItem } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { currentToast } from '../../../core/messages/toast';
import { registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import {
  everyDayShortBoardTestSave,
  homeWorkerTest,
  homeWorkerTestSave,
  shortBoardChapterTestSave,
  viewExamStageSave,
} from '../../../services/lessonTests';
import type { CourseHomeworkParams, CourseStageTestParams, WeakPointTestParams } from '../params';
import { drawnTestKind, homework, stageTest } from './kinds';

jest.mock('../../../core/analytics');
jest.mock('../../../services/lessonTests');

const lesson: CourseHomeworkParams = {
  typeName: 'homework',
  testType: 'cz',
  testid: 5,
  lessonId: 51,
  examName: '存货',
};
const stage: CourseStageTestParams = { testid: 5, paperid: 71, chapterid: 3101, examName: '阶段测试一' };
const point: WeakPointTestParams = { typeName: 'fillWeakness', lessonId: 8, knowledgeId: 9, testCount: 3 };
const dayPoint: WeakPointTestParams = { ...point, typeName: 'FillWeaknessDailyPractice' };

const answered: Partial<QuestionItem> = { test_ans: 'A', test_result: '1', answer_image_url: undefined };
function taken(...items: Partial<QuestionItem>[]) {
  const testset = [{ testtype: '1', testlib: items.map(item) }];
  const set = { testid: 77, testcount: 7, testset, examinfo: { id: 78, test_count: '12' } };
  return { set, questions: flattenSet(testset), userId: 7 };
}
const wait = () => {};

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  registerRoutes(['ExamTestresult', 'CourseStageTestResults']);
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  dispatch({
    type: 'tiku/updateState',
    payload: { testTimeState: { totalTime: 0, remainingTime: 65, takeTime: -65 } },
  });
});
afterEach(() => dispatch(reset('HomeNavigator')));

test.each([
  ['homework', homeWorkerTestSave, drawnTestKind(lesson), lesson, { lesson_id: 51 }],
  ['a weak point of a lesson', shortBoardChapterTestSave, drawnTestKind(point), point, { lesson_knowledge_id: 8 }],
  ['one of a day', everyDayShortBoardTestSave, drawnTestKind(dayPoint), dayPoint, { chaptertest_knowledge_id: 9 }],
])('%s goes out under its own name', async (_, save, kind, params, about) => {
  jest.mocked(save).mockResolvedValue({ ret: 200 });
  await kind.handIn(params, taken(answered, {}), wait);
  const [sent] = jest.mocked(save).mock.lastCall ?? [];
  expect(sent).toMatchObject({ ...about, chaptertestid: 77, user_id: 7, testvalue: 1, save: [{ ans: 'A' }] });
  expect(JSON.stringify(sent)).not.toContain('answer_image_url');
  await kind.handIn(params, taken({}), wait);
  expect(jest.mocked(save).mock.lastCall?.[0]).not.toHaveProperty('save');
});

test('a stage test is handed in as an exam, and its report is about this attempt', async () => {
  jest.mocked(viewExamStageSave).mockResolvedValue({ ret: 200 });
  const test = taken(answered, {});
  await stageTest.handIn(stage, test, wait);
  const save = [expect.objectContaining({ ans: 'A', answer_image_url: null })];
  expect(viewExamStageSave).toHaveBeenCalledWith({ save, exam_id: 78, user_id: 7 });
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'StageTestSubmission',
    expect.objectContaining({ question_count: 12, right_rate: 8, exam_use_time: 65 }),
  );
  stageTest.openReport(stage, test);
  expect(route()).toMatchObject({ name: 'CourseStageTestResults', params: { testid: 78 } });
});

test('homework taken again is drawn anew; without an answer its report says so', () => {
  homework.load(lesson, 7);
  expect(homeWorkerTest).toHaveBeenCalledWith({ user_id: 7, lesson_id: 51, testid: null });
  homework.openReport(lesson, taken({}));
  expect(route()).toMatchObject({ name: 'ExamTestresult', params: { istest: 'homework', testid: 77 } });
  expect(currentToast.get()?.msg).toBe('您未提交答案！！！');
});
