import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { item } from '../../../components/question/rules/fixture';
import { changeSetup } from '../../../components/question/settings/practiceSetup';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { laterReply, startAnew } from '../../../models/testStore';
import { updateTestConfig } from '../../../services/majors';
import {
  getUserTaskErrorQuestionTask,
  getUserTaskOffenErrorAndConsolidateTask,
  getUserTaskSimilarQuestionTask,
  saveOffenErrorAndConsolidateTask,
  UserTaskSaveErrorQuestionTask,
} from '../../../services/tasks';
import type { TaskExercisesParams } from './params';
import { TaskExercisesView } from './TaskExercisesView';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/tasks');
jest.mock('../../../services/majors');

const question_list = [
  item({ id: 901, unique_id: 'u1', date_ago: '1天前' }),
  item({ id: 902, unique_id: 'u2', date_ago: '2天前', test_type: '2', test_answer: 'AD' }),
];
const answers = (service: unknown, reply: unknown) => (service as jest.Mock).mockResolvedValue(reply);
const save = UserTaskSaveErrorQuestionTask as jest.Mock;
const finished = '该任务已完成，您可根据自己的情况继续答题或退出';

async function open(params: TaskExercisesParams) {
  const toScreen = { routeName: 'TaskExercisesView' as const, params: { ...params } };
  await act(async () => dispatch({ type: 'Navigation/RESET', payload: toScreen }));
  await render(<TaskExercisesView />, { wrapper: TestPage });
  await act(async () => {});
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['TaskExercisesView']);
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  changeSetup({ errToggle: false, errAutoAnalysis: false });
  answers(updateTestConfig, { ret: 200 });
  answers(save, { ret: 200, data: { task_finish_status: 1 } });
  answers(getUserTaskErrorQuestionTask, { ret: 200, data: { question_list } });
  answers(getUserTaskOffenErrorAndConsolidateTask, { ret: 200, data: { question_list } });
});
afterEach(async () => {
  await answerQueue.saveAll();
  hideToast();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test('quick taps on a multiple choice reach the school in their order, and it is told once that the task is finished', async () => {
  const late = laterReply<object>();
  save.mockReturnValueOnce(late.reply);
  answers(save, { ret: 200, data: { task_finish_status: '2' } });
  await open({ taskId: 5, typeid: 'err', lastQuestionId: 'u2' });
  await fireEvent.press(screen.getByText('D'));
  await fireEvent.press(screen.getByText('A'));
  expect(save).toHaveBeenCalledTimes(1);
  await act(async () => late.answer({ ret: 200, data: { task_finish_status: 1 } }));
  const common = { user_id: 7, task_id: 5, id: 902, answerImageUrl: '' };
  expect(save.mock.calls).toMatchObject([
    [{ ...common, test_answer: 'D', test_result: '2' }],
    [{ ...common, test_answer: 'AD', test_result: '1' }],
  ]);
  expect(currentToast.get()?.msg).toBe(finished);
  hideToast();
  await fireEvent.press(screen.getByText('B'));
  await act(async () => {});
  expect(save).toHaveBeenCalledTimes(3);
  expect(currentToast.get()).toBeNull();
});

test('the tag is that of the question shown; a further letter closes the analysis of a multiple choice', async () => {
  await open({ taskId: 5, typeid: 'err' });
  screen.getByText('1天前');
  await fireEvent.press(screen.getByText('答题卡'));
  await fireEvent.press(screen.getByText('2'));
  screen.getByText('2天前');
  await fireEvent.press(screen.getByText('解析'));
  screen.getByText('正确答案：', { exact: false });
  await fireEvent.press(screen.getByText('A'));
  expect(screen.queryByText('正确答案：', { exact: false })).toBeNull();
});

test('with the analysis showing by itself, a second answer leaves it open', async () => {
  changeSetup({ errAutoAnalysis: true });
  await open({ taskId: 5, typeid: 'err' });
  for (const letter of ['B', 'C']) {
    await fireEvent.press(screen.getByText(letter));
    screen.getByText('正确答案：', { exact: false });
  }
});

test("a task of the student's own is not called finished; why it has no questions is said", async () => {
  answers(saveOffenErrorAndConsolidateTask, { ret: 200, data: { task_finish_status: 2 } });
  await open({ taskId: 5, typeid: 'selfBuiltTask' });
  screen.getByText('薄弱知识点巩固');
  await fireEvent.press(screen.getByText('A'));
  await act(async () => {});
  expect(saveOffenErrorAndConsolidateTask).toHaveBeenCalledTimes(1);
  expect(currentToast.get()).toBeNull();
  await screen.unmount();

  answers(getUserTaskSimilarQuestionTask, { ret: 500, msg: '系统繁忙' });
  await open({ taskId: 5, typeid: 'similar' });
  expect(currentToast.get()?.msg).toBe('暂无相似题列表数据--msg--系统繁忙');
});
