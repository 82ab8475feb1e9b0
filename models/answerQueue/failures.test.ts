import { currentOverlay } from '../../core/messages/overlay';
import type { Reply } from '../../core/requests';
import { httpError } from '../../core/requests/httpError';
import { local, readValue } from '../../core/storage';
import { dispatch } from '../../core/store';
import { startAnew } from '../testStore';
import { createAnswerQueue } from './createAnswerQueue';

const day = 86_400_000;
const arrived: string[] = [];

/** A school that takes all but the first test, at which it always fails. */
async function send({ name }: { user_id: number; name: string }): Promise<Reply> {
  if (name === 'test 1') throw httpError(new Response('', { status: 500 }));
  arrived.push(name);
  return { ret: 200 };
}
const start = () =>
  createAnswerQueue({
    answer: { send, about: 'name', kind: 'answer' as const },
    test: { send, about: 'name', kind: 'test' as const },
  });

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  currentOverlay.set(null);
  arrived.length = 0;
  await local.remove('answerQueue');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['also practises', true],
  ['takes nothing but tests', false],
])(
  'a test at which the school always fails is given up in the end, and holds up no later one: who %s',
  async (_, practises) => {
    const names = Array.from({ length: 14 }, (__, visit) => `test ${visit + 1}`);
    const morning = Date.now();
    for (const [visit, name] of names.entries()) {
      jest.setSystemTime(morning + visit * day);
      const queue = start();
      if (practises) queue.add('answer', { user_id: 7, name: 'answer' });
      queue.add('test', { user_id: 7, name });
      await jest.advanceTimersByTimeAsync(120_000);
      // The client ends, and with it all that it was about to do.
      jest.clearAllTimers();
    }
    expect(arrived.filter((name) => name !== 'answer')).toEqual(names.slice(1));
    expect(currentOverlay.get()?.tips.content).toMatch('可能已经提交');
    expect(await readValue('answerQueue')).toEqual([]);
  },
);
