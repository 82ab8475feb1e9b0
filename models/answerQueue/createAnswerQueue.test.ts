import { currentToast } from '../../core/messages/toast';
import { registerRoutes } from '../../core/navigation';
import type { Reply } from '../../core/requests';
import { local, readValue } from '../../core/storage';
import { dispatch } from '../../core/store';
import { network } from '../../platform/network';
import { storage } from '../../platform/storage';
import { startAnew } from '../testStore';
import { createAnswerQueue } from './createAnswerQueue';

const signIn = (id: number, access_token = `access of ${id}`) =>
  dispatch({ type: 'app/updateState', payload: { user: { id }, access_token, refresh_token: `refresh of ${id}` } });

const lost = new Error('Failed to fetch');
const down = Object.assign(new Error('服务不可用'), { name: '503', response: {} });
type Outcome = Reply | Error | 'slow';

/** A school that notes what reaches it. It takes all answers but those about the questions in `troubles`. */
function openSchool() {
  const taken: string[] = [];
  const tries: string[] = [];
  const troubles: Record<string, Outcome> = {};
  /** How many answers still get through before it breaks. */
  const line = { room: Number.POSITIVE_INFINITY };
  async function send({
    question,
    answer = '',
  }: {
    user_id: number;
    question: string;
    answer?: string;
  }): Promise<Reply> {
    tries.push(question + answer);
    if (line.room === 0) throw lost;
    line.room -= 1;
    const trouble = question in troubles ? troubles[question] : { ret: 200 };
    if (trouble === 'slow') await new Promise((resolve) => setTimeout(resolve, 20_000));
    else if (trouble instanceof Error) throw trouble;
    else if (trouble?.ret !== 200) return trouble;
    taken.push(question + answer);
    return { ret: 200 };
  }
  const calls = {
    answer: { send, about: 'question', kind: 'answer' as const },
    mark: { send, about: 'question', kind: 'mark' as const },
    place: { send, about: 'question', kind: 'mark' as const, isOutdated: () => true },
    test: { send, about: 'question', kind: 'test' as const },
  };
  return { taken, tries, troubles, line, calls, start: () => createAnswerQueue(calls) };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  signIn(7);
  currentToast.set(null);
  await local.remove('answerQueue');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['no connection', lost],
  ['a server that is down', down],
  ['a token that is being renewed', undefined],
  ['a renewal that failed', {}],
])('%s keeps the answer, and what follows to the same question, until it gets through', async (_, trouble) => {
  const { taken, troubles, start } = openSchool();
  const queue = start();
  troubles.A = trouble;
  queue.add('answer', { user_id: 7, question: 'A', answer: '1' });
  queue.add('answer', { user_id: 7, question: 'A', answer: '2' });
  queue.add('answer', { user_id: 7, question: 'B' });
  await expect(queue.saveAll()).resolves.toBe(false);
  expect(taken).toEqual(['B']);

  delete troubles.A;
  await pass(5000);
  expect(taken).toEqual(['B', 'A1', 'A2']);
  await expect(queue.saveAll()).resolves.toBe(true);
});

test('a slow reply holds up nothing for longer than three seconds', async () => {
  const { taken, tries, troubles, start } = openSchool();
  const queue = start();
  troubles.A = 'slow';
  queue.add('answer', { user_id: 7, question: 'A' });
  queue.add('answer', { user_id: 7, question: 'B' });
  const done = jest.fn();
  void queue.flush().then(done);
  await pass(3100);
  expect(done).toHaveBeenCalled();
  expect(taken).toEqual(['B']);
  await pass(20_000);
  expect([taken, tries]).toEqual([
    ['B', 'A'],
    ['A', 'B'],
  ]);
});

test('what must come behind the answers waits for slow ones, and hears that one was sent in vain', async () => {
  const { taken, troubles, start } = openSchool();
  const queue = start();
  troubles.A = 'slow';
  troubles.T = down;
  queue.add('answer', { user_id: 7, question: 'A', answer: '1' });
  queue.add('answer', { user_id: 7, question: 'A', answer: '2' });
  for (const call of ['test', 'mark'] as const) queue.add(call, { user_id: 7, question: 'T' });
  queue.add('answer', { user_id: 8, question: 'A' });
  const heard = jest.fn();
  void queue.awaitAll().then(heard);
  await pass(39_000);
  expect(heard).not.toHaveBeenCalled();
  await pass(1500);
  expect([taken, heard.mock.calls]).toEqual([['A1', 'A2'], [[true]]]);

  troubles.A = down;
  queue.add('answer', { user_id: 7, question: 'A', answer: '3' });
  await expect(queue.awaitAll()).resolves.toBe(false);
});

test('what is answered while something holds the answers goes out behind it', async () => {
  const { taken, start } = openSchool();
  const queue = start();
  const cleared = queue.hold(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    taken.push('cleared');
  });
  queue.add('answer', { user_id: 7, question: 'A' });
  await pass(5000);
  await cleared;
  await pass(0);
  expect(taken).toEqual(['cleared', 'A']);
});

test('no answer waits for a star or a tag, which keep their order among one another and behind the answers', async () => {
  const { taken, tries, troubles, calls } = openSchool();
  const subject = 'question';
  const queue = createAnswerQueue({ answer: { ...calls.answer, subject }, mark: { ...calls.mark, subject } });
  troubles.A = lost;
  queue.add('mark', { user_id: 7, question: 'A', answer: 'star' });
  queue.add('mark', { user_id: 7, question: 'A', answer: 'none' });
  queue.add('answer', { user_id: 7, question: 'A', answer: '1' });
  queue.add('mark', { user_id: 7, question: 'A', answer: 'tag' });
  await pass(0);
  expect(tries).toEqual(['Astar', 'A1']);
  delete troubles.A;
  await pass(5000);
  expect(taken).toEqual(['Astar', 'Anone', 'A1', 'Atag']);
});

test('of what a newer one outdates, only the newest goes out, and behind the one that is on its way', async () => {
  const { taken, troubles, start } = openSchool();
  const queue = start();
  troubles.L = 'slow';
  queue.add('place', { user_id: 7, question: 'L', answer: '1' });
  await pass(100);
  for (const answer of ['2', '3']) queue.add('place', { user_id: 7, question: 'L', answer });
  queue.add('place', { user_id: 7, question: 'M' });
  expect(queue.waitingBy('place')).toHaveLength(3);
  await pass(45_000);
  expect(taken).toEqual(['M', 'L1', 'L3']);
});

test('calls about the same questions keep their order among one another', async () => {
  const { taken, troubles, calls } = openSchool();
  const first = { ...calls.answer, subject: 'question' };
  const queue = createAnswerQueue({ first, second: first });
  troubles.A = lost;
  queue.add('first', { user_id: 7, question: 'A', answer: '1' });
  await pass(0);
  delete troubles.A;
  queue.add('second', { user_id: 7, question: 'A', answer: '2' });
  await pass(5000);
  expect(taken).toEqual(['A1', 'A2']);
});

test('an answer that is refused lets the others pass, and is not said to be saved', async () => {
  const { taken, troubles, start } = openSchool();
  const queue = start();
  troubles.A = { ret: 500, msg: '试题已下架' };
  queue.add('answer', { user_id: 7, question: 'A' });
  queue.add('answer', { user_id: 7, question: 'B' });
  await expect(queue.saveAll()).resolves.toBe(false);
  expect(taken).toEqual(['B']);
  await expect(queue.saveAll()).resolves.toBe(true);
});

test('an answer is given up only when it keeps failing for long while others get through', async () => {
  const { tries, troubles, start } = openSchool();
  const queue = start();
  troubles.A = down;
  queue.add('answer', { user_id: 7, question: 'A' });
  const getThrough = async (others: number, apart: number) => {
    for (let count = 0; count < others; count += 1) {
      queue.add('answer', { user_id: 7, question: 'B' });
      await pass(apart);
    }
    tries.length = 0;
    await pass(600_000);
    return tries.length;
  };
  await expect(getThrough(0, 0)).resolves.toBeGreaterThan(15);
  await expect(getThrough(20, 30_000)).resolves.toBeGreaterThan(15);
  await expect(getThrough(10, 660_000)).resolves.toBe(0);
});

test('a test that was just handed in goes before all answers that wait, a later try behind them', async () => {
  const { tries, troubles, start } = openSchool();
  const queue = start();
  troubles.T = lost;
  queue.add('answer', { user_id: 7, question: 'A' });
  queue.add('answer', { user_id: 7, question: 'B' });
  queue.add('test', { user_id: 7, question: 'T' }, () => {});
  await pass(0);
  expect(tries).toEqual(['T', 'A', 'B']);
  queue.add('answer', { user_id: 7, question: 'C' });
  await queue.flush();
  expect(tries.slice(3)).toEqual(['C', 'T']);
});

test('who lacks an answer hears once it is through, whatever else has to wait for longer', async () => {
  const { troubles, start } = openSchool();
  const queue = start();
  Object.assign(troubles, { A: 'slow', T: down });
  queue.add('test', { user_id: 7, question: 'T' });
  queue.add('answer', { user_id: 7, question: 'A' });
  const heard = jest.fn();
  queue.onceThrough(heard);
  queue.add('answer', { user_id: 7, question: 'B' });
  await pass(19_000);
  expect(heard).not.toHaveBeenCalled();
  await pass(2000);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('the queue goes on as soon as the network is back', async () => {
  let tellReturn = () => {};
  jest.spyOn(network, 'isOnline').mockReturnValue(false);
  jest.spyOn(network, 'onReturn').mockImplementation((listener) => {
    tellReturn = listener;
    return () => {};
  });
  const { taken, tries, troubles, start } = openSchool();
  const queue = start();
  Object.assign(troubles, { A: lost, B: lost });
  queue.add('answer', { user_id: 7, question: 'A' });
  queue.add('answer', { user_id: 7, question: 'B' });
  await pass(0);
  expect(tries).toEqual(['A']);
  for (const question of ['A', 'B']) delete troubles[question];
  tellReturn();
  await pass(0);
  expect(taken).toEqual(['A', 'B']);
});

test('answers outlive the client, and go out only while their user is signed in', async () => {
  const { taken, troubles, start } = openSchool();
  const before = start();
  Object.assign(troubles, { A: lost, B: lost });
  before.add('answer', { user_id: 7, question: 'A', answer: '1' });
  before.add('test', { user_id: 7, question: 'B' });
  await pass(0);
  expect(JSON.stringify(await readValue('answerQueue'))).not.toMatch(/access|refresh/);

  registerRoutes(['HomeNavigator']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
  troubles.A = { ret: 200 };
  troubles.B = { ret: 200 };
  signIn(8);
  const queue = start();
  queue.start();
  signIn(7);
  await pass(0);
  // The stored sign-in is still being renewed.
  expect(taken).toEqual([]);
  signIn(8);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  await pass(0);
  expect(taken).toEqual([]);
  signIn(7);
  queue.add('answer', { user_id: 7, question: 'A', answer: '2' });
  await pass(0);
  expect(taken).toEqual(['A1', 'A2', 'B']);
  expect(currentToast.get()?.msg).toBe('试卷已提交！');
  await pass(0);
  expect(await readValue('answerQueue')).toEqual([]);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test('what waits on a phone that can’t be read for a while goes out once it can, but not over a newer answer', async () => {
  const { taken, calls } = openSchool();
  const kept = (question: string) => ({ call: 'answer', fields: { user_id: 7, question, answer: 'old' } });
  const key = 'answerQueue';
  const text = JSON.stringify([kept('A'), kept('B'), { ...kept('A'), call: 'gone' }]);
  await storage.set(key, JSON.stringify({ text }));
  const locked = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  const queue = createAnswerQueue(calls);
  queue.add('answer', { user_id: 7, question: 'A', answer: 'new' });
  const isThrough = queue.awaitAll();
  await pass(20_000);
  await expect(isThrough).resolves.toBe(false);
  expect(taken).toEqual(['Anew']);
  locked.mockRestore();
  await pass(30_000);
  expect(taken).toEqual(['Anew', 'Bold']);
  expect(await readValue(key)).toMatchObject([{ call: 'gone' }]);
  await expect(queue.awaitAll()).resolves.toBe(true);
});

test('five hundred answers given without a network arrive in their order, each once, over a line that keeps breaking', async () => {
  const { taken, line, start } = openSchool();
  const questions = Array.from({ length: 500 }, (_, place) => `Q${place} `);
  const queue = start();
  line.room = 0;
  for (const question of questions) {
    queue.add('answer', { user_id: 7, question });
    await pass(20);
  }
  for (let windows = 0; windows < 25; windows += 1) {
    line.room = 20;
    await pass(30_000);
  }
  expect(taken).toEqual(questions);
  expect(await readValue('answerQueue')).toEqual([]);
});

test('what a reply of the school may lack is told with it, but not what was refused or is of another', async () => {
  const { troubles, start } = openSchool();
  const queue = start();
  Object.assign(troubles, { A: lost, C: { ret: 500 } });
  queue.add('answer', { user_id: 7, question: 'taken before' });
  queue.add('answer', { user_id: 8, question: 'A' });
  queue.add('answer', { user_id: 7, question: 'A' });
  await pass(0);
  const asking = queue.askWithGiven(async () => {
    for (const question of ['B', 'C']) queue.add('answer', { user_id: 7, question });
    await pass(0);
    return 'reply';
  });
  const { reply, given } = await asking;
  expect(reply).toBe('reply');
  expect(given.map(({ fields }) => fields.question)).toEqual(['A', 'B']);
});

test('what a user has given goes with his account', async () => {
  const { taken, troubles, start } = openSchool();
  const queue = start();
  troubles.A = lost;
  for (const user_id of [7, 8]) queue.add('answer', { user_id, question: 'A' });
  await pass(0);
  queue.forget(7);
  delete troubles.A;
  await pass(60_000);
  expect(taken).toEqual([]);
  expect(await readValue('answerQueue')).toMatchObject([{ fields: { user_id: 8 } }]);
});

test('a test that meets the end of the sign-in waits for the next one', async () => {
  const { taken, tries, troubles, start } = openSchool();
  registerRoutes(['HomeNavigator']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  const queue = start();
  queue.start();
  troubles.T = { ret: 414 };
  const onWait = jest.fn();
  queue.add('test', { user_id: 7, question: 'T', answer: '1' }, onWait);
  await pass(0);
  queue.add('test', { user_id: 7, question: 'T', answer: '2' }, onWait);
  await pass(60_000);
  // Each further try would only ask for the sign-in again.
  expect([tries, onWait.mock.calls.length]).toEqual([['T1'], 2]);

  delete troubles.T;
  signIn(900);
  await pass(0);
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, access_token: 'new', refresh_token: 'new' } });
  await pass(0);
  expect(taken).toEqual(['T2']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test.each([
  ['can’t be renewed', () => 'old'],
  ['is refused however new it is', (tries: number) => `new ${tries}`],
])('while the token %s, what waits is tried twice a minute', async (_, renewed) => {
  registerRoutes(['HomeNavigator']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  const token = (access_token: string | null) => dispatch({ type: 'app/updateState', payload: { access_token } });
  token('old');
  let tries = 0;
  async function send(_fields: { user_id: number }): Promise<Reply> {
    tries += 1;
    token(null);
    await new Promise((resolve) => setTimeout(resolve, 100));
    token(renewed(tries));
    return {};
  }
  const queue = createAnswerQueue({ answer: { send, about: 'question', kind: 'answer' as const } });
  queue.start();
  queue.add('answer', { user_id: 7 });
  await pass(600_000);
  expect(tries).toBeGreaterThan(15);
  expect(tries).toBeLessThan(30);
  queue.forget(7);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});
