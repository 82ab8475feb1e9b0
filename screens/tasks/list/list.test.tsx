import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { currentToast } from '../../../core/messages/toast';
import { back, navigate, type RouteName, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { route, settled, startAnew } from '../../../models/testStore';
import { ExamSave } from '../../../services/papers';
import {
  getSelfTaskInfo,
  getUserTaskRank,
  getUserTaskTaskList,
  type StudyTask,
  userTaskSaveTime,
} from '../../../services/tasks';
import { TaskListView } from './TaskListView';
import { openTask } from './taskKinds';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/papers');
jest.mock('../../../services/tasks');

const task = (fields: Partial<StudyTask>): StudyTask => ({
  id: 5,
  type: 1,
  sub_type: 1,
  task_name: '错题回滚',
  lock_status: 1,
  finish_status: 1,
  last_question_id: 'q7',
  ...fields,
});

const answers = (service: unknown, data: unknown) => (service as jest.Mock).mockResolvedValue({ ret: 200, data });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes([
    'TaskListView',
    'TaskDetailsView',
    'TaskExercisesView',
    'TaskReportView',
    'ExamTestresult',
    'TikuExamtest',
  ]);
  dispatch(reset('HomeNavigator'));
  currentToast.set(null);
  answers(userTaskSaveTime, 1);
  answers(getUserTaskRank, { rank: [], rank_table_2: [] });
  answers(getUserTaskTaskList, { task_list: [] });
  answers(getSelfTaskInfo, { create_self_status: 1 });
});
// Ends the counting of study time.
afterEach(() => dispatch(reset('HomeNavigator')));

async function open() {
  dispatch(navigate('TaskListView'));
  const page = await render(<TaskListView />, { wrapper: TestPage });
  await act(settled);
  return page;
}

test.each([
  [task({ lock_status: 2 }), '当前暂无错题，请您继续答题'],
  [task({ lock_status: '0', sub_type: '3' }), '您今日还未答题，请您去答题'],
  [task({ lock_status: 2, type: 2, sub_type: 7 }), '当前为锁定状态！'],
])('the locked task %j stays closed', (locked, reason) => {
  openTask(locked, true, 0);
  expect([route().name, currentToast.get()?.msg]).toEqual(['HomeNavigator', reason]);
});

test.each([
  [true, 'q7'],
  [false, undefined],
])('a finished task opens as well; whether it goes on where it was left: %s', (goesOn, lastQuestionId) => {
  openTask(task({ finish_status: 2 }), goesOn, 0);
  expect(route()).toMatchObject({ name: 'TaskExercisesView', params: { taskId: 5, typeid: 'err', lastQuestionId } });
});

test("a task's test that was just handed in isn't begun anew from an older list", async () => {
  jest.mocked(ExamSave).mockResolvedValue({ ret: 200, data: { result: 1 } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  const drawn = task({ type: 2, sub_type: 7 });
  const asOf = answerQueue.count();
  const test = { task_id: 5, paper_id: 3121, exam_id: 70 };
  await answerQueue.add('ExamSave', { ...test, user_id: 7, examvalue: 0, subject_id: 31 });
  openTask(drawn, true, asOf);
  expect(route()).toMatchObject({ name: 'ExamTestresult', params: { testid: 70 } });
  // As the newer list says, it is done, and can be taken once more.
  openTask(drawn, true, answerQueue.count());
  expect(route().name).toBe('TikuExamtest');
});

test('study begins anew after the details, not after the exercises or the report, and ends with the list', async () => {
  const page = await open();
  const sent = () => jest.mocked(userTaskSaveTime).mock.calls.map(([{ type }]) => type);
  const lookAt = async (name: RouteName) => {
    await act(async () => void dispatch(navigate(name as 'TaskDetailsView')));
    await act(async () => void dispatch(back()));
  };
  await lookAt('TaskExercisesView');
  await lookAt('TaskReportView');
  expect(sent()).toEqual(['start']);
  await lookAt('TaskDetailsView');
  expect(sent()).toEqual(['start', 'start']);

  await act(async () => void dispatch(back()));
  await page.unmount();
  expect(sent()).toEqual(['start', 'start', 'end']);
});

test('of four tasks three are shown at first; a finished day is stamped, also when its counts come as texts', async () => {
  const task_list = [1, 2, 3, 4].map((id) => task({ id, task_name: `任务${id}` }));
  answers(getUserTaskTaskList, { task_list, done_count: '4', total_count: 4 });
  await open();
  screen.getByLabelText('今日任务已完成');
  expect(screen.queryByText('任务4')).toBeNull();
  await fireEvent.press(screen.getByText('查看更多'));
  screen.getByText('任务4');
  expect(screen.queryByText('查看更多')).toBeNull();
});

test.each([
  ['七天过实务', '七天过实务'],
  [undefined, '自建任务'],
])('the task built under the name %s is headed %s', async (task_name, title) => {
  answers(getSelfTaskInfo, { create_self_status: '2', task_name });
  await open();
  screen.getByText(title);
  screen.getByText('任务详情');
});
