import { act, renderHook } from '@testing-library/react-native';
import { currentToast, hideToast } from '../core/messages/toast';
import { back, navigate } from '../core/navigation';
import { httpError } from '../core/requests/httpError';
import { createRequestLayer } from '../core/requests/layer';
import type { Reply } from '../core/requests/types';
import { dispatch } from '../core/store';
import { laterReply, settled, startAnew } from '../models/testStore';
import { TestPage } from './testPage';
import { useSubmission } from './useSubmission';
import { waitingNote } from './useWaitingSign';

const token = (access_token: string | null) => dispatch({ type: 'app/updateState', payload: { access_token } });
const draw = async () => (await renderHook(() => useSubmission(), { wrapper: TestPage })).result;

beforeEach(() => {
  startAnew();
  token('a');
  dispatch(navigate('UserInfo'));
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(hideToast);

test('further presses only say so until the answer is there; it leads on only from its own page', async () => {
  const result = await draw();
  const [first, second] = [laterReply<Reply<string>>(), laterReply<Reply<string>>()];
  const ask = jest.fn().mockReturnValueOnce(first.reply).mockReturnValueOnce(second.reply);
  const [onDone, leadOn] = [jest.fn(), jest.fn()];
  const press = () => act(async () => void result.current.submit(ask, { onDone, leadOn }));
  await press();
  await press();
  expect(currentToast.get()).toBeNull();
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await press();
  clock.mockRestore();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(currentToast.get()?.msg).toBe(waitingNote);
  expect(result.current.isSending).toBe(true);
  await act(async () => first.answer({ ret: 200, data: 'one' }));
  expect([onDone.mock.calls, leadOn.mock.calls]).toEqual([[['one', { ret: 200, data: 'one' }]], [['one']]]);

  await press();
  await act(async () => dispatch(navigate('Detail')));
  await act(async () => dispatch(back()));
  await act(async () => second.answer({ ret: 200, data: 'two' }));
  expect([onDone.mock.calls.length, leadOn.mock.calls.length]).toEqual([2, 1]);

  // What is only asked for once the student has gone.
  await act(async () => dispatch(navigate('Detail')));
  await act(() => result.current.submit(async () => ({ ret: 200 }), { onDone, leadOn }));
  expect([onDone.mock.calls.length, leadOn.mock.calls.length]).toEqual([3, 1]);
});

test.each([
  [async () => ({ ret: 500, msg: '系统繁忙' }), '提交失败，系统繁忙'],
  [async () => ({ ret: 500 }), '提交失败'],
  [async () => ({}), '提交失败'],
  [() => Promise.reject(new TypeError('Failed to fetch')), '提交失败，网络连接失败,请检查网络'],
  [() => Promise.reject(httpError(new Response('', { status: 503 }))), '提交失败，服务不可用，服务器暂时过载或维护。'],
  [
    () => Promise.reject(httpError(new Response('', { status: 429, statusText: 'Too Many' }))),
    '提交失败，网络连接失败,请检查网络',
  ],
])('a failure says why', async (ask, said) => {
  const result = await draw();
  const onDone = jest.fn();
  await act(async () => void result.current.submit(ask, { onDone }));
  expect([currentToast.get()?.msg, onDone.mock.calls]).toEqual([said, []]);
  expect(result.current.isSending).toBe(false);
});

test('what was not sent while the token was being renewed goes out once it is back', async () => {
  const result = await draw();
  const ask = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValueOnce({ ret: 200 });
  token(null);
  const sent = act(() => result.current.submit(ask));
  await settled();
  expect(ask).toHaveBeenCalledTimes(1);
  token('b');
  expect(await sent).toBe(true);
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  ['has ended', {}],
  ['had just ended', { access_token: null, refresh_token: null }],
])('what was not sent because the sign-in %s never goes out in the name of who comes instead', async (_, tokens) => {
  const enter = (id: number) =>
    dispatch({ type: 'app/updateState', payload: { user: { id }, access_token: `a${id}`, refresh_token: `r${id}` } });
  enter(7);
  dispatch({ type: 'app/updateState', payload: tokens });
  const result = await draw();
  const ask = jest.fn(async () => {
    enter(8);
    return {};
  });
  expect(await act(() => result.current.submit(ask))).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('what went out with a renewed token, and got no answer, is not sent again', async () => {
  const result = await draw();
  const answers = [{ ret: 416 }, { ret: 200, data: { access_token: 'b' } }];
  const http = jest.fn(async () => {
    const answer = answers.shift();
    if (!answer) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify(answer));
  });
  const request = createRequestLayer(http, {
    tokens: { get: () => ({ access_token: 'a', refresh_token: 'r' }), set: token },
    refresh: () => request('', '/auth/refreshToken', { method: 'POST' }) as Promise<Reply<{ access_token: string }>>,
    relogin() {},
  });
  await act(async () => void result.current.submit(() => request('', '/refund', { method: 'POST' })));
  await settled();
  expect(http).toHaveBeenCalledTimes(3);
  expect(currentToast.get()?.msg).toBe('提交失败，网络连接失败,请检查网络');
});

test('what was refused while another request renewed the token goes out with the new one', async () => {
  const result = await draw();
  const ask = jest.fn(async () => {
    if (ask.mock.calls.length > 1) return { ret: 200 };
    token('b');
    return {};
  });
  expect(await act(() => result.current.submit(ask))).toBe(true);
});
