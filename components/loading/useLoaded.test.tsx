import { act, renderHook } from '@testing-library/react-native';
import { back, navigate } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { dispatch } from '../../core/store';
import { answerQueue } from '../../models/answerQueue';
import { laterReply, startAnew } from '../../models/testStore';
import { network } from '../../platform/network';
import { TestPage } from '../testPage';
import { useSubmission } from '../useSubmission';
import { useLoaded } from './useLoaded';

/** A server whose replies the test gives, in any order. */
function server() {
  const asked: { answer(reply: Reply<string>): void; fail(error: unknown): void }[] = [];
  const ask = () => new Promise<Reply<string>>((answer, fail) => asked.push({ answer, fail }));
  return { asked, ask };
}
const good = (data: string) => ({ ret: 200, data });
const token = (access_token: string | null) => dispatch({ type: 'app/updateState', payload: { access_token } });

let networkIsBack: () => void;
beforeEach(() => {
  startAnew();
  token('a');
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(network, 'onReturn').mockImplementation((heard) => {
    networkIsBack = heard;
    return () => {};
  });
});

test('the newest request wins, whichever reply comes first', async () => {
  const { asked, ask } = server();
  const { result, rerender } = await renderHook(({ id }: { id: number }) => useLoaded(ask, [id]), {
    initialProps: { id: 1 },
    wrapper: TestPage,
  });
  expect(result.current.state).toBe('loading');
  await rerender({ id: 2 });
  await act(async () => asked[1]?.answer(good('two')));
  await act(async () => asked[0]?.answer(good('one')));
  expect(result.current).toMatchObject({ state: 'loaded', data: 'two' });

  await rerender({ id: 3 });
  expect(result.current).toMatchObject({ state: 'loading', data: undefined });
});

test('the newest good reply holds while the page asks again, also when that fails', async () => {
  const { asked, ask } = server();
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useLoaded(ask, [], { onFailure }), { wrapper: TestPage });
  await act(async () => result.current.reload());
  await act(async () => asked[1]?.answer({ ret: 500, msg: '系统繁忙' }));
  expect(result.current).toMatchObject({ state: 'failed', data: undefined });
  expect(onFailure).toHaveBeenLastCalledWith({ ret: 500, msg: '系统繁忙' }, undefined);
  await act(async () => asked[0]?.answer(good('first')));
  expect(result.current).toMatchObject({ state: 'failed', data: 'first' });

  await act(async () => result.current.reload());
  expect(result.current).toMatchObject({ state: 'loading', data: 'first' });
  const lost = new Error('lost');
  await act(async () => asked[2]?.fail(lost));
  expect(onFailure).toHaveBeenLastCalledWith(undefined, lost);
  expect(result.current).toMatchObject({ state: 'failed', data: 'first' });
});

test('what has failed is asked for again once another token is held, and once the network is back', async () => {
  const { asked, ask } = server();
  const { result } = await renderHook(() => useLoaded(ask), { wrapper: TestPage });
  await act(async () => token(null));
  await act(async () => asked[0]?.answer({}));
  expect(result.current.state).toBe('failed');
  await act(async () => token('a'));
  expect(asked).toHaveLength(1);
  await act(async () => token('b'));
  expect(asked).toHaveLength(2);
  await act(async () => asked[1]?.fail(new TypeError('Failed to fetch')));
  await act(async () => networkIsBack());
  await act(async () => asked[2]?.answer(good('there')));
  expect(result.current).toMatchObject({ state: 'loaded', data: 'there' });
});

test('a school that refuses each new token as well is asked ever more rarely', async () => {
  jest.useFakeTimers();
  let asked = 0;
  const ask = async () => {
    asked += 1;
    await new Promise((resolve) => setTimeout(resolve, 100));
    token(`new ${asked}`);
    return {};
  };
  await renderHook(() => useLoaded(ask), { wrapper: TestPage });
  for (let step = 0; step < 120; step += 1) await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(asked).toBeGreaterThan(10);
  expect(asked).toBeLessThan(20);
  jest.useRealTimers();
});

test('where the page wants it, it loads again whenever it is in front once more', async () => {
  const { asked, ask } = server();
  dispatch(navigate('UserInfo'));
  const { result } = await renderHook(() => useLoaded(ask, [], { onReturn: true }), { wrapper: TestPage });
  await act(async () => asked[0]?.answer(good('before')));
  await act(async () => dispatch(navigate('Detail')));
  expect(asked).toHaveLength(1);
  await act(async () => dispatch(back()));
  expect(result.current).toMatchObject({ state: 'loading', data: 'before' });
  await act(async () => asked[1]?.answer(good('after')));
  expect(result.current.data).toBe('after');
});

test('a reply that comes after the student has gone back loads the page before once more', async () => {
  const { asked, ask } = server();
  dispatch(navigate('UserInfo'));
  const { result } = await renderHook(() => useLoaded(ask, [], { onReturn: true }), { wrapper: TestPage });
  await act(async () => dispatch(navigate('Detail')));
  const above = await renderHook(() => useSubmission(), { wrapper: TestPage });
  const { reply, answer } = laterReply<Reply>();
  await act(async () => void above.result.current.submit(() => reply));
  await act(async () => dispatch(back()));
  await act(async () => asked[1]?.answer(good('not reserved')));
  await act(async () => answer({ ret: 200 }));
  await act(async () => asked[2]?.answer(good('reserved')));
  expect(result.current.data).toBe('reserved');
});

test('what was loaded before an answer got through is loaded once more behind it', async () => {
  const { asked, ask } = server();
  dispatch(navigate('UserInfo'));
  let through = () => {};
  jest.spyOn(answerQueue, 'onceThrough').mockImplementation((heard) => {
    through = heard;
    return () => {};
  });
  const { result } = await renderHook(() => useLoaded(ask, [], { onReturn: 'behindAnswers' }), { wrapper: TestPage });
  await act(async () => asked[0]?.answer(good('without it')));
  await act(async () => through());
  await act(async () => asked[1]?.answer(good('with it')));
  expect(result.current.data).toBe('with it');
});

test('what answers do not change neither waits for them nor loads once more behind them', async () => {
  const { asked, ask } = server();
  dispatch(navigate('UserInfo'));
  jest.spyOn(answerQueue, 'flush').mockImplementation(() => new Promise(() => {}));
  const follow = jest.spyOn(answerQueue, 'onceThrough').mockClear();
  const { result } = await renderHook(() => useLoaded(ask, [], { onReturn: true }), { wrapper: TestPage });
  await act(async () => asked[0]?.answer(good('goods')));
  expect(result.current.data).toBe('goods');
  expect(follow).not.toHaveBeenCalled();
});
