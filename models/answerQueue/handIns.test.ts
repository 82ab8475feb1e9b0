import { currentOverlay, modelHide } from '../../core/messages/overlay';
import { currentToast } from '../../core/messages/toast';
import { registerRoutes, reset } from '../../core/navigation';
import type { Reply } from '../../core/requests';
import { local } from '../../core/storage';
import { dispatch } from '../../core/store';
import { startAnew } from '../testStore';
import { createAnswerQueue } from './createAnswerQueue';
import type { WaitingTest } from './handIns';
import { tellHandIn } from './tellHandIn';

interface Paper {
  user_id: number;
  exam: string;
  answer?: string;
  test_name?: string;
  report_page?: string;
}

const send = jest.fn<Promise<Reply>, [Paper]>();
const started: { forget(user: number): void }[] = [];
function start() {
  const queue = createAnswerQueue({ paper: { send, about: 'exam', kind: 'test' as const } });
  started.push(queue);
  return queue;
}
/** A new run of the client finds what the one before has left on the phone. */
async function restart() {
  start().start();
  dispatch({ type: 'app/updateState', payload: { access_token: 'new' } });
  await pass(0);
}
const sent = () => send.mock.calls.map(([{ exam, answer = '' }]) => exam + answer);
const lost = () => Promise.reject(new Error('Failed to fetch'));
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['HomeNavigator']);
  dispatch(reset('HomeNavigator'));
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, access_token: 'a', refresh_token: 'r' } });
  currentToast.set(null);
  currentOverlay.set(null);
  send.mockReset();
  send.mockResolvedValue({ ret: 200 });
  await local.remove('answerQueue');
});
afterEach(() => {
  for (const queue of started) queue.forget(7);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('of two tests the newer waits for the older', async () => {
  const queue = start();
  send.mockImplementationOnce(lost);
  void queue.add('paper', { user_id: 7, exam: 'A' });
  await pass(0);
  send.mockImplementationOnce(lost);
  void queue.add('paper', { user_id: 7, exam: 'B' });
  await pass(0);
  expect(sent()).toEqual(['A', 'A']);
  await pass(60_000);
  expect(sent()).toEqual(['A', 'A', 'A', 'B']);
});

test('a test to which the student has gone back rests until he hands it in again, or the client ends', async () => {
  const queue = start();
  const waiting: WaitingTest[] = [];
  const handIn = (answer: string) =>
    void queue.add('paper', { user_id: 7, exam: 'A', answer }, (test) => waiting.push(test));
  send.mockImplementationOnce(lost);
  handIn('1');
  await pass(0);
  await expect(waiting[0]?.rest()).resolves.toBe(true);
  await pass(600_000);
  expect(sent()).toEqual(['A1']);

  send.mockImplementationOnce(lost);
  handIn('2');
  await pass(0);
  await waiting[1]?.rest();
  await restart();
  expect(sent()).toEqual(['A1', 'A2', 'A2']);
});

test('a test that the school is taking in can’t be held back', async () => {
  const queue = start();
  const waiting: WaitingTest[] = [];
  send.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 10_000, { ret: 200 })));
  void queue.add('paper', { user_id: 7, exam: 'A' }, (test) => waiting.push(test));
  await pass(3000);
  const rests = waiting[0]?.rest();
  await pass(7000);
  await expect(rests).resolves.toBe(false);
});

test.each([
  ['that got no answer', () => new Promise<Reply>(() => {}), true],
  ['that never went out', async () => undefined, false],
])('a test %s before the client ended, and is refused now, may be there: %#', async (_, first, mayBeThere) => {
  send.mockImplementationOnce(first);
  void start().add('paper', { user_id: 7, exam: 'A', test_name: '存货', report_page: '章节测试' });
  await pass(0);
  send.mockResolvedValue({ ret: 500, msg: '已交卷' });
  await restart();
  const told = mayBeThere ? currentOverlay.get()?.tips.content : currentToast.get()?.msg;
  expect(told).toBe(
    mayBeThere ? '“存货”的试卷可能已经提交，请先到“章节测试”中查看有没有这次的测试报告。' : '“存货”试卷提交失败已交卷',
  );
});

test('what was handed in before it got an answer may be there, however often it is handed in once more', async () => {
  const queue = start();
  const handIn = (answer: string) => queue.add('paper', { user_id: 7, exam: 'A', answer });
  send.mockImplementationOnce(lost);
  void handIn('1');
  await pass(0);
  send.mockResolvedValue({ ret: 500 });
  for (const answer of ['2', '3'])
    await expect(handIn(answer)).resolves.toMatchObject({ handIn: { mayBeThere: true } });
});

test('of two tests that may both be there, the second is named once the student has read of the first', async () => {
  const told = () => currentOverlay.get()?.tips.content;
  for (const name of ['A', 'B']) tellHandIn({ ret: 500, handIn: { name, mayBeThere: true } });
  expect(told()).toMatch('“A”的试卷可能已经提交');
  modelHide();
  await pass(0);
  expect(told()).toMatch('“B”的试卷可能已经提交');
});
