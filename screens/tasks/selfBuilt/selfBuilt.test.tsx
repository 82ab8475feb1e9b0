import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { navigate, registerRoutes, reset } from '../../../core/navigation';
import { readAs } from '../../../core/requests/shape';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { getChapterList } from '../../../services/practice';
import { type Major, major } from '../../../services/records';
import { getUserTaskDesc, userTaskCreateSelfTask, userTaskDeleteSelfTask } from '../../../services/tasks';
import { NewTaskSheet } from './NewTaskSheet';
import { TaskDetailsView } from './TaskDetailsView';
import { reportNewTask } from './taskForm';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
jest.mock('../../../services/practice');
jest.mock('../../../services/tasks');

const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  const subject = {
    id: 31,
    testlib_permission: [{ auth_code: 18, auth_name: 'sprintTask', auth_status: 1 }],
  };
  dispatch({
    type: 'app/updateState',
    payload: {
      user: { id: 7 },
      currentMajor: { ...getState().app.currentMajor, majorId: 3, subjectId: 31 },
      majorWithSubjectMsg: [readAs(major, { id: 3, subjects: [subject] }) as Major],
    },
  });
  registerRoutes(['TaskListView', 'TaskDetailsView', 'TaskExercisesView']);
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('TaskListView'));
});
afterEach(() => {
  jest.restoreAllMocks();
  // Ends the counting of study time.
  dispatch(reset('HomeNavigator'));
});

const closed = jest.fn();
async function openForm() {
  const { reply, answer } = laterReply<{ ret: number }>();
  jest.mocked(userTaskCreateSelfTask).mockReturnValue(reply as never);
  const form = (
    <NewTaskSheet onAnswer={reportNewTask} onClose={closed} onCreated={() => {}} onUpgrade={() => {}} visible />
  );
  await render(form, { wrapper: TestPage });
  await fireEvent.changeText(screen.getByLabelText('任务名称'), '冲刺');
  return (ret: number) => act(async () => answer({ ret }));
}

test('a sprint has its own days and no starting point; one press sends it, a refusal leaves it open', async () => {
  const answer = await openForm();
  await press('重新开始');
  await press('60天');
  await press('考前冲刺类');
  await press('提交');
  await fireEvent.press(screen.getByLabelText('正在提交'));
  expect(jest.mocked(userTaskCreateSelfTask).mock.calls).toEqual([
    [{ subject_id: 31, user_id: 7, task_name: '冲刺', task_type: '2', schedule_type: '', task_days: '5' }],
  ]);
  await answer(500);
  expect(closed).not.toHaveBeenCalled();
  expect(rnSensorsAnalytics).toHaveBeenCalledWith('CreateTask', {
    task_name: '冲刺',
    task_type_name: '考前冲刺类',
    schedule_type_name: '重新开始',
    task_days: '5',
    is_succeed: false,
  });
  await press('稳步提升类');
  expect(screen.getByRole('radio', { name: '60天' })).toBeChecked();
});

test('a task that starts anew clears the chapters, so they load again; its late reply leaves an exercise alone', async () => {
  const answer = await openForm();
  screen.getByText('会清空当前章节练习做题数据');
  await press('重新开始');
  await press('提交');
  await act(async () => void dispatch(navigate('TaskExercisesView', { taskId: 5, typeid: 'err' })));
  await answer(200);
  expect(closed).toHaveBeenCalled();
  expect(getChapterList).toHaveBeenCalled();
  expect(route().name).toBe('TaskExercisesView');
});

test('a task that starts anew is built behind the answers given before; until then the student may give up', async () => {
  let through = (_isThrough: boolean) => {};
  jest.spyOn(answerQueue, 'awaitAll').mockImplementation(
    () =>
      new Promise((resolve) => {
        through = resolve;
      }),
  );
  await openForm();
  await press('重新开始');
  await press('提交');
  await fireEvent.press(screen.getByLabelText('关闭'));
  await act(async () => through(true));
  await press('提交');
  await act(async () => through(false));
  expect(userTaskCreateSelfTask).not.toHaveBeenCalled();
  await press('提交');
  await act(async () => through(true));
  expect(userTaskCreateSelfTask).toHaveBeenCalledTimes(1);
});

test('a form opened before it was known that there is a task closes', async () => {
  const form = (create_self_status?: number) => (
    <NewTaskSheet
      onClose={closed}
      onCreated={() => {}}
      onUpgrade={() => {}}
      summary={create_self_status ? { create_self_status } : undefined}
      visible
    />
  );
  const { rerender } = await render(form(), { wrapper: TestPage });
  await rerender(form(1));
  expect(closed).not.toHaveBeenCalled();
  await rerender(form(2));
  expect(closed).toHaveBeenCalledTimes(1);
});

test('a task is deleted once, and only what the school says is done leads back', async () => {
  const data = { record_id: 9, task_name: '冲刺', task_type: 2, desc: [] };
  jest.mocked(getUserTaskDesc).mockResolvedValue({ ret: 200, data });
  const first = laterReply<{ ret: number; data: number }>();
  jest.mocked(userTaskDeleteSelfTask).mockReturnValueOnce(first.reply as never);
  dispatch(navigate('TaskDetailsView'));
  await render(<TaskDetailsView />, { wrapper: TestPage });
  await act(settled);
  await press('删除任务');
  await press('确定');
  await press('确定');
  expect(userTaskDeleteSelfTask).toHaveBeenCalledTimes(1);
  await act(async () => first.answer({ ret: 200, data: 0 }));
  expect(route().name).toBe('TaskDetailsView');

  jest.mocked(userTaskDeleteSelfTask).mockResolvedValueOnce({ ret: 200, data: 1 });
  await press('确定');
  await act(settled);
  expect(route().name).toBe('TaskListView');
});
