import { act, renderHook } from '@testing-library/react-native';
import type { Reply } from '../core/requests/types';
import { useLoaded } from './useLoaded';

type Answer = (reply: Reply<string>) => void;

/** A server whose replies the test gives, in any order. */
function server() {
  const asked: { answer: Answer; fail: (error: unknown) => void }[] = [];
  const ask = () => new Promise<Reply<string>>((answer, fail) => asked.push({ answer, fail }));
  return { asked, ask };
}
const good = (data: string) => ({ ret: 200, data });

test('the newest request wins, whichever reply comes first', async () => {
  const { asked, ask } = server();
  const { result, rerender } = await renderHook(({ id }: { id: number }) => useLoaded(ask, [id]), {
    initialProps: { id: 1 },
  });
  expect(result.current.state).toBe('loading');
  await rerender({ id: 2 });
  await act(async () => asked[1]?.answer(good('two')));
  await act(async () => asked[0]?.answer(good('one')));
  expect(result.current).toMatchObject({ state: 'loaded', data: 'two' });

  await rerender({ id: 3 });
  expect(result.current).toMatchObject({ state: 'loading', data: undefined });
});

test('what was there stays while the screen asks again, also when that fails', async () => {
  const { asked, ask } = server();
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useLoaded(ask, [], onFailure));
  await act(async () => asked[0]?.answer(good('first')));

  await act(async () => result.current.reload());
  expect(result.current).toMatchObject({ state: 'loading', data: 'first' });
  await act(async () => asked[1]?.answer({ ret: 500, msg: '系统繁忙' }));
  expect(result.current).toMatchObject({ state: 'failed', data: 'first' });
  expect(onFailure).toHaveBeenLastCalledWith({ ret: 500, msg: '系统繁忙' });

  await act(async () => result.current.reload());
  const lost = new Error('lost');
  await act(async () => asked[2]?.fail(lost));
  expect(onFailure).toHaveBeenLastCalledWith(undefined, lost);
  expect(result.current.state).toBe('failed');
});
