import { currentToast, hideToast } from '../../../../core/messages/toast';
import { navigate, registerRoutes, reset } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import { answerQueue } from '../../../../models/answerQueue';
import { route, startAnew } from '../../../../models/testStore';
import type { Lesson, StageTest } from '../../../../services/lessons';
import { homeWorkerAddRecord, homeWorkerTestSave, viewExamStageSave } from '../../../../services/lessonTests';
import type { LessonListParams } from '../params';
import { isPassed, openHomework, openStageTest, openWeakPoints } from './openExercises';

jest.mock('../../../../services/lessonTests');

const pages = ['CourseStageTest', 'CourseStageTestResults', 'PaperTestDettagliView', 'ExamTestresult'] as const;
registerRoutes(['Livelist', 'CourseHomework', 'FillWeaknessList', ...pages]);

const listparams = { stageid: 5111, softName: '全程班' } as LessonListParams;
const lesson = (fields?: Partial<Lesson>) => ({ id: 5101, lesson_name: '第1讲', ...fields }) as Lesson;
const stageTest = (fields?: Partial<StageTest>): StageTest => ({
  paper_name: '存货测试',
  relation_id: 71,
  paper_chapter: 8501,
  exam_test_id: 9,
  ...fields,
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(homeWorkerAddRecord).mockResolvedValue(undefined);
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('Livelist', listparams));
});
afterEach(hideToast);

test.each<[string, () => void, string, object]>([
  ['homework', () => openHomework(lesson(), listparams, 0), 'CourseHomework', { lessonId: 5101, testType: 'cs' }],
  [
    'homework handed in',
    () => openHomework(lesson({ last_test_id: 7 }), listparams, 0),
    'ExamTestresult',
    { lessonId: 5101, testid: 7, istest: 'homework' },
  ],
  [
    'a test by the share of right answers',
    () => openStageTest(stageTest({ has_done: 0 }), listparams, 0),
    'CourseStageTest',
    { paperid: 71, chapterid: 8501 },
  ],
  [
    'one that may have been taken',
    () => openStageTest(stageTest(), listparams, 0),
    'CourseStageTestResults',
    { testid: 9 },
  ],
  [
    'a test by points',
    () => openStageTest(stageTest({ has_done: '0', result_model: '1' }), listparams, 0),
    'PaperTestDettagliView',
    { istest: 'stageTestScore', testType: 'cs', paperid: 71 },
  ],
  [
    'one taken',
    () => openStageTest(stageTest({ has_done: 1, result_model: '1' }), listparams, 0),
    'ExamTestresult',
    { istest: 'stageTestScore', testid: 9 },
  ],
  [
    'weak points',
    () => openWeakPoints(lesson({ has_homework_test_over: '1' }), listparams),
    'FillWeaknessList',
    { sourcePage: 'live', lessonId: 5101 },
  ],
])('%s opens over the list', (_, open, name, params) => {
  open();
  expect(route()).toMatchObject({ name, params: name === 'FillWeaknessList' ? params : { ...params, listparams } });
  expect(getState().router.routes.map(({ routeName }) => routeName)).toEqual(['HomeNavigator', 'Livelist', name]);
});

test('what still waits for a network is the newest', () => {
  jest.useFakeTimers();
  jest.mocked(homeWorkerTestSave).mockReturnValue(new Promise(() => {}));
  jest.mocked(viewExamStageSave).mockReturnValue(new Promise(() => {}));
  void answerQueue.add('homeWorkerTestSave', { lesson_id: 5101, chaptertestid: 8, user_id: 7, testvalue: 0 });
  void answerQueue.add('viewExamStageSave', { paper_id: 71, exam_id: 10, user_id: 7 });
  openHomework(lesson({ last_test_id: 7 }), listparams, 0);
  expect(route()).toMatchObject({ name: 'ExamTestresult', params: { testid: 8 } });
  openHomework(lesson({ id: 5102, last_test_id: 7 }), listparams, 0);
  expect(route()).toMatchObject({ params: { testid: 7 } });
  openStageTest(stageTest({ has_done: 0 }), listparams, 0);
  expect(route()).toMatchObject({ name: 'CourseStageTestResults', params: { testid: 10 } });
  answerQueue.forget(7);
  jest.useRealTimers();
});

test('there are no weak points before the homework', () => {
  openWeakPoints(lesson({ has_homework_test_over: 0 }), listparams);
  expect(route().name).toBe('Livelist');
  expect(currentToast.get()?.msg).toBe('请完成课后作业，再进行补短板！');
});

test('60 % are enough', () => {
  const passed = ['0.60', 0.59, null, undefined].map((right_rate) => isPassed(stageTest({ right_rate })));
  expect(passed).toEqual([true, false, false, false]);
});
