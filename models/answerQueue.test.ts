import type { Reply } from '../core/requests';
import { dispatch } from '../core/store';
import { createAnswerQueue } from './answerQueue';
import { startAnew } from './testStore';

const signIn = (id: number) => dispatch({ type: 'app/updateState', payload: { user: { id } } });
const saved = { ret: 200, data: 1 };

/** A school that notes what reaches it and answers as the test says. */
function school(replies: Record<string, Reply | Error>[] = []) {
  const taken: string[] = [];
  const send = (answer: string) => async () => {
    taken.push(answer);
    const reply = replies.shift()?.[answer] ?? saved;
    if (reply instanceof Error) throw reply;
    return reply;
  };
  return { taken, send };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  signIn(7);
});
afterEach(() => jest.useRealTimers());

test('answers go out one after another, in the order in which they were given', async () => {
  const queue = createAnswerQueue();
  const under: string[] = [];
  const slow = (name: string, ms: number) => async () => {
    under.push(`${name} starts`);
    await new Promise((resolve) => setTimeout(resolve, ms));
    under.push(`${name} ends`);
    return saved;
  };
  queue.add(slow('first', 300));
  queue.add(slow('second', 10));
  const isSaved = queue.isSaved();
  await jest.advanceTimersByTimeAsync(400);
  expect(under).toEqual(['first starts', 'first ends', 'second starts', 'second ends']);
  await expect(isSaved).resolves.toBe(true);
});

test.each([
  ['no connection', new Error('Failed to fetch')],
  ['a server that is down', Object.assign(new Error('服务不可用'), { name: '503' })],
  ['a token that is being refreshed', undefined],
  ['a refresh that failed', {}],
])('%s keeps the answer, and those after it, until it gets through', async (_, failure) => {
  const { taken, send } = school();
  const queue = createAnswerQueue();
  let isDown = true;
  queue.add(async () => {
    const reply = await send('A')();
    if (!isDown) return reply;
    if (failure instanceof Error) throw failure;
    return failure;
  });
  queue.add(send('B'));
  await expect(queue.isSaved()).resolves.toBe(false);
  expect(taken).not.toContain('B');

  isDown = false;
  await jest.advanceTimersByTimeAsync(5000);
  expect(taken.slice(-2)).toEqual(['A', 'B']);
  await expect(queue.isSaved()).resolves.toBe(true);
});

test('an answer that met the end of the sign-in waits for the next one, without asking for a sign-in meanwhile', async () => {
  const { taken, send } = school([{ A: { ret: 414 } }]);
  const queue = createAnswerQueue();
  queue.add(send('A'));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(taken).toEqual(['A']);
  queue.add(send('B'));
  await expect(queue.isSaved()).resolves.toBe(true);
  expect(taken).toEqual(['A', 'A', 'B']);
});

test.each([
  ['refused by the school', { ret: 500, msg: '试题已下架' }],
  ['no request that the server understands', Object.assign(new Error('404'), { name: '404' })],
])('an answer that is %s lets the others pass, and is not said to be saved', async (_, refusal) => {
  const { taken, send } = school([{ A: refusal }]);
  const queue = createAnswerQueue();
  queue.add(send('A'));
  queue.add(send('B'));
  await expect(queue.isSaved()).resolves.toBe(false);
  expect(taken).toEqual(['A', 'B']);
  await expect(queue.isSaved()).resolves.toBe(true);
});

test('an answer goes out only for the user who gave it', async () => {
  const { taken, send } = school([{ A: new Error('Failed to fetch') }]);
  const queue = createAnswerQueue();
  queue.add(send('A'));
  await queue.isSaved();
  signIn(8);
  queue.add(send('B'));
  await expect(queue.isSaved()).resolves.toBe(true);
  expect(taken).toEqual(['A', 'B']);
  signIn(7);
  await queue.isSaved();
  expect(taken).toEqual(['A', 'B', 'A']);
});
