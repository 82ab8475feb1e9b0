/*
 * Renders the pages for practising in order and for the simulated exam against mocked teaching
 * services, and judges them by what is on the screen, the current toast and the current route.
 * Routes and user live in the app's store, so it is started anew and given a user before each
 * test. The cases turn on when a service answers: never, with a refusal, or after the student has
 * left the page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, navigate, push, registerRoutes, reset } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { getExamCount, getRandomExam, orderToPractice } from '../../../services/teaching';
import { Practise } from './Practise';
import { Simulation } from './Simulation';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/teaching');
registerRoutes(['Practise', 'Simulation', 'DoQuestion', 'webview']);

const text = { test_demand: '有师生互动。', test_material: '<p>爷爷</p>' };
const questions = [
  { id: 1501, test_title: '《风筝》', status: 1, task_id: 3001, labels: [], ...text },
  { id: 1503, test_title: '《工具箱》', status: '0', labels: [{ label_name: '四年级' }], ...text },
];
const practice = { questions, number_info: { use_count: '5', total_count: '5' }, is_open: '1', open_message: '' };
const drawn = { code: '1', task: { id: 1511, task_id: 4001, test_title: '《灯塔》', ...text } };
const said = () => currentToast.get()?.msg;
/**
 * Waits inside act, so that promises settled by the press have taken effect before the next check.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));

/**
 * The route is pushed before the page is rendered, so the page finds its own route and parameters
 * in the store.
 */
async function open(name: 'Practise' | 'Simulation') {
  dispatch(push(name, { subjectid: 215 }));
  await render(name === 'Practise' ? <Practise /> : <Simulation />, { wrapper: TestPage });
  await act(settled);
}

/**
 * The page stays rendered throughout; only the route changes. Coming back is what makes Practise
 * ask for its questions again.
 */
async function leaveAndReturn() {
  await act(async () => dispatch(navigate('webview', { path: '' })));
  await act(async () => dispatch(back()));
  await act(settled);
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  hideToast();
  dispatch(reset('HomeNavigator'));
  // The id and teacher_id given here are expected again as userid and teacherid in the parameters
  // of DoQuestion.
  dispatch({ type: 'comment/updateState', payload: { user: { id: 5008, u_id: 8, teacher_id: 1 } } });
});

test('questions that can not be loaded anew stay; without a chance left the form still opens', async () => {
  jest.mocked(orderToPractice).mockResolvedValueOnce({ ret: 200, data: practice });
  // Applies from the second request on, since the reply queued with Once is used up first.
  jest.mocked(orderToPractice).mockRejectedValue(new TypeError('Failed to fetch'));
  await open('Practise');
  await leaveAndReturn();
  expect(jest.mocked(orderToPractice).mock.calls.length).toBeGreaterThan(1);
  // The counts arrive as strings: 5 of 5 used leaves 0, which is also the count handed to the form
  // below.
  expect(screen.getByText('通知：你已使用5次点评机会，剩余0次')).toBeTruthy();
  expect(screen.getByLabelText('查看点评《风筝》')).toBeTruthy();
  await press('开始练习《工具箱》');
  const { name, params } = route();
  expect([name, params]).toEqual([
    'DoQuestion',
    expect.objectContaining({ type: '1', count: 0, isOpen: '1', questionid: 1503, teacherid: 1, userid: 5008 }),
  ]);
});

test('before the school has told the chances, nothing is said of them', async () => {
  jest.mocked(getExamCount).mockRejectedValue(new TypeError('Failed to fetch'));
  await open('Simulation');
  expect(screen.queryByLabelText('开始')).toBeNull();
  expect(screen.getByText('重试')).toBeTruthy();
});

// In the first two rows the allowance already forbids a draw: 3 of 3 used, or not open. They have
// no reply, and the service must not be called. In the last two a chance is left, so one request
// goes out and the message of its refusal is shown, whether that sits in data or beside ret.
test.each([
  [{ total_count: 3, use_count: '3', is_open: 1 }, undefined, undefined],
  [{ total_count: 3, use_count: 2, is_open: '0' }, undefined, '您好,已超过点评的时间段'],
  [{ total_count: 3, use_count: 2, is_open: 1 }, { ret: 200, data: { code: 0, msg: '暂无试题' } }, '暂无试题'],
  [{ total_count: 3, use_count: 2, is_open: 1 }, { ret: 400, msg: '用户信息不符' }, '用户信息不符'],
])('with %j no question is drawn', async (allowance, reply, message) => {
  jest.mocked(getExamCount).mockResolvedValue({ ret: 200, data: allowance });
  jest.mocked(getRandomExam).mockResolvedValue(reply as never);
  await open('Simulation');
  await press('开始');
  expect([route().name, said()]).toEqual(['Simulation', message]);
  expect(jest.mocked(getRandomExam)).toHaveBeenCalledTimes(reply ? 1 : 0);
  expect(screen.queryByText(/^您的点评次数已用完/) !== null).toBe(allowance.use_count === '3');
});

test('a question is drawn once, and opens only for who still waits for it', async () => {
  jest.mocked(getExamCount).mockResolvedValue({ ret: 200, data: { total_count: 3, use_count: 1, is_open: 1 } });
  // Holds the first draw open until answer is called, which leaves room to press twice and to
  // leave the page.
  const { reply, answer } = laterReply<Reply<unknown>>();
  jest.mocked(getRandomExam).mockReturnValueOnce(reply as never);
  jest.mocked(getRandomExam).mockResolvedValue({ ret: 200, data: drawn });
  await open('Simulation');
  await press('开始');
  await press('开始');
  expect(jest.mocked(getRandomExam)).toHaveBeenCalledTimes(1);
  await leaveAndReturn();
  // The draw asked for before leaving arrives now. The student is back on the same page, yet it
  // must not open the form.
  await act(async () => answer({ ret: 200, data: drawn }));
  expect(route().name).toBe('Simulation');
  await press('开始');
  // With 1 of 3 chances used, count is 2. The question's own id goes into id, its task_id into
  // questionid.
  expect(route()).toMatchObject({ name: 'DoQuestion', params: { type: '0', id: 1511, questionid: 4001, count: 2 } });
});
