import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { currentToast } from '../../../core/messages/toast';
import { back, navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, settled, startAnew } from '../../../models/testStore';
import {
  getSelfTaskInfo,
  getUserTaskCalendar,
  getUserTaskTaskList,
  type TaskDay,
  type TaskMonth,
} from '../../../services/tasks';
import { marksOf } from './marks';
import { TaskCalendarView } from './TaskCalendarView';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/tasks');

const good = <T,>(data: T) => ({ ret: 200, data });
const tasksOf = (taskDate: unknown): TaskDay => ({
  task_list: [{ id: 1, type: 1, sub_type: 1, task_name: `${taskDate}的错题`, lock_status: 1, finish_status: 1 }],
});
const statuses: Record<string, number> = { '2027-03-09': 2, '2027-03-10': 1, '2027-03-11': 3, '2027-04-01': 3 };
const monthOf = (month: string): TaskMonth => ({
  calendar: Object.entries(statuses)
    .filter(([day]) => day.startsWith(month))
    .map(([task_date, finish_status]) => ({ task_date, finish_status })),
});
const press = async (label: string) => {
  await fireEvent.press(screen.getByLabelText(label));
  await act(settled);
};
const listed = () => screen.queryByText(/的错题/)?.props.children;
const asked = () => jest.mocked(getUserTaskTaskList).mock.lastCall?.[0].taskDate;

beforeEach(async () => {
  jest.resetAllMocks();
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 9), doNotFake: ['setTimeout', 'setInterval', 'clearTimeout'] });
  startAnew();
  currentToast.set(null);
  registerRoutes(['TaskCalendarView']);
  jest.mocked(getSelfTaskInfo).mockResolvedValue(good({ create_self_status: 1 }));
  jest.mocked(getUserTaskTaskList).mockImplementation(async ({ taskDate }) => good(tasksOf(taskDate)));
  jest
    .mocked(getUserTaskCalendar)
    .mockImplementation(async ({ startDate }) => good(monthOf(String(startDate).slice(0, 7))));
  dispatch(navigate('TaskCalendarView'));
  await render(<TaskCalendarView />, { wrapper: TestPage });
  await act(settled);
});
afterEach(() => {
  jest.useRealTimers();
  dispatch(reset('HomeNavigator'));
});

test('a day that has come is chosen; of one to come only the tasks are shown', async () => {
  expect(listed()).toBe('2027-03-10的错题');
  expect(screen.getByLabelText('2027年03月10日，未完成')).toBeSelected();
  await press('2027年03月09日，已完成');
  expect([listed(), currentToast.get()]).toEqual(['2027-03-09的错题', null]);
  await press('2027年03月11日');
  expect([listed(), currentToast.get()?.msg]).toEqual(['2027-03-11的错题', '时间还没到哦~']);
});

test("a day chosen before the month's end gives way to the new month's first", async () => {
  await press('2027年03月09日，已完成');
  jest.setSystemTime(new Date(2027, 3, 1));
  await act(async () => dispatch(navigate('UserInfo')));
  await act(async () => dispatch(back()));
  await act(settled);
  screen.getByText('2027.04');
  expect(listed()).toBe('2027-04-01的错题');
});

test('another month opens on its first day, this one on today, the same month of another year does not', async () => {
  await press('上个月');
  expect(asked()).toBe('2027-02-01');
  await press('下个月');
  expect(asked()).toBe('2027-03-10');
  await press('下个月');
  expect([asked(), currentToast.get()?.msg]).toEqual(['2027-03-10', '时间还没到哦~']);
  for (let month = 0; month < 13; month += 1) await press('上个月');
  expect(asked()).toBe('2026-03-01');
});

test('a day pressed while its month is still on its way stays chosen', async () => {
  const late = laterReply<ReturnType<typeof good<TaskMonth>>>();
  jest.mocked(getUserTaskCalendar).mockReturnValueOnce(late.reply as never);
  await press('上个月');
  await press('2027年02月15日');
  await act(async () => late.answer(good({ calendar: [{ task_date: '2027-02-01', finish_status: 2 }] })));
  expect(listed()).toBe('2027-02-15的错题');
});

test("a late or failed answer never stands under another day's name", async () => {
  const late = laterReply<ReturnType<typeof good<TaskDay>>>();
  jest.mocked(getUserTaskTaskList).mockReturnValueOnce(late.reply as never);
  await press('2027年03月09日，已完成');
  expect(listed()).toBeUndefined();
  await press('2027年03月10日，未完成');
  await act(async () => late.answer(good(tasksOf('2027-03-09'))));
  expect(listed()).toBe('2027-03-10的错题');

  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(getUserTaskTaskList).mockRejectedValueOnce(new Error('Failed to fetch'));
  await press('2027年03月09日，已完成');
  expect(listed()).toBeUndefined();
  screen.getByText('重试');
});

test('the chosen day is filled, the others that have come have a dot', () => {
  const marks = marksOf(monthOf('2027-03').calendar, '2027-03-09');
  expect(marks).toMatchObject({
    '2027-03-09': { cell: { backgroundColor: '#00CC99' } },
    '2027-03-10': { dot: '#FF8833' },
    '2027-03-11': {},
  });
  expect(marks['2027-03-11']).toEqual({});
});
