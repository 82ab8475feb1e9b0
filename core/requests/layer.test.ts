import { signInEnd } from '../messages';
import { createRequestLayer, wasLost } from './layer';
import type { Reply } from './types';

interface Sent {
  url: string;
  method?: string;
  body?: unknown;
  authorization?: string;
}
type Answer = object | number | Error | ((sent: Sent) => unknown);

/** A layer over a server that gives the answers in turn, and notes what it was asked. */
function start({ answers = [{ ret: 200 }], access = 'old' }: { answers?: Answer[]; access?: string | null } = {}) {
  const held = { access_token: access, refresh_token: 'refresh' };
  const sent: Sent[] = [];
  const signals: (AbortSignal | null | undefined)[] = [];
  const relogin = jest.fn();
  const http = async (url: string, { method, body, headers, signal }: RequestInit) => {
    const asked = { url, method, body, authorization: (headers as Record<string, string>).Authorization };
    sent.push(asked);
    signals.push(signal);
    const next = answers.shift() ?? { ret: 200 };
    const answer = typeof next === 'function' ? await next(asked) : next;
    if (answer instanceof Error) throw answer;
    if (answer instanceof Response) return answer;
    if (typeof answer === 'number') return new Response('', { status: answer, statusText: 'Odd' });
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  };
  const request = createRequestLayer(http, {
    tokens: {
      get: () => ({ ...held }),
      set: (token) => {
        held.access_token = token;
      },
    },
    refresh: (accessToken, refreshToken) =>
      request('/u', '/auth/refreshToken', { method: 'POST' }, accessToken, refreshToken) as Promise<
        Reply<{ access_token: string }>
      >,
    relogin,
  });
  return { held, sent, signals, relogin, get: (path = '/a') => request('/s', path, { method: 'GET' }), request };
}

const told = () => signInEnd.get()?.reason;
const granted = { ret: 200, data: { access_token: 'new' } };
const expired = { ret: '416' };

beforeEach(() => signInEnd.set(null));

test.each([
  ['/app/chapter/list', 'old'],
  ['/auth/visitorLogin', undefined],
  ['/auth/visitorLogin?a=1', 'old'],
  ['/app/App/getUser', 'given'],
  ['/auth/appAutoLogin', 'again'],
  ['/auth/refreshToken', 'again,given'],
])('%s goes out with the authorization %s', async (path, authorization) => {
  const { request, sent } = start();
  await request('/s', path, { method: 'POST', body: { name: 'a b', none: null } }, 'given', 'again');
  expect(sent).toEqual([{ url: `/s${path}`, method: 'POST', body: 'name=a%20b&none=', authorization }]);
});

test('without a token only the open paths are sent', async () => {
  const { get, request, sent } = start({ access: null });
  expect(await get()).toBeUndefined();
  expect(await request('/s', '/app/App/getUser', { method: 'POST' }, null)).toBeUndefined();
  await get('/Api/getInfoNew');
  expect(sent.map(({ url }) => url)).toEqual(['/s/Api/getInfoNew']);
});

test('the envelope: `status` becomes `ret`, the server’s own is kept beside it; a list stays a list', async () => {
  const { get } = start({ answers: [{ ret: 200, status: 3, data: 1 }, { code: 1, status: 0 }, [1, 2]] });
  expect(await get()).toEqual({ ret: 200, status: 200, orderStatus: 3, data: 1 });
  expect(await get()).toEqual({ code: 1 });
  expect(await get()).toEqual([1, 2]);
});

test('a failed status, a lost connection and a reply that is not JSON reject', async () => {
  const { get } = start({ answers: [404, 405, new Error('lost'), () => '<html>'] });
  await expect(get()).rejects.toMatchObject({
    name: '404',
    message: '发出的请求针对的是不存在的记录，服务器没有进行操作。',
    response: { status: 404 },
  });
  await expect(get()).rejects.toThrow('Odd');
  await expect(get()).rejects.toThrow('lost');
  await expect(get()).rejects.toThrow('JSON');
});

test.each([
  ['that is never answered', () => new Promise(() => {})],
  ['whose answer breaks off after its head', () => new Response(new ReadableStream())],
])('a request %s is ended after a minute and counts as lost', async (_, answer) => {
  jest.useFakeTimers();
  const { get, signals } = start({ answers: [answer] });
  const lost = expect(get()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(59_000);
  expect(signals[0]?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  await lost;
  expect(signals[0]?.aborted).toBe(true);
  jest.useRealTimers();
});

test('a code of a lost sign-in reaches the caller, and the user once, who is led to signing in', async () => {
  const { get, relogin } = start({ answers: [{ ret: '401' }, { ret: 414 }] });
  expect(await get()).toEqual({ ret: '401', status: '401' });
  const end = signInEnd.get();
  expect(end?.reason).toBe('验证信息解析失败，请重新登录!');
  await get();
  expect(signInEnd.get()).toBe(end);
  expect(relogin).not.toHaveBeenCalled();
  end?.goOn();
  expect(relogin).toHaveBeenCalledTimes(1);
});

describe('a refusal meant for an earlier sign-in', () => {
  test('is not told to who has signed in since, nor does an expired one cost them their token', async () => {
    const replies: Answer[] = [{ ret: 415 }, expired];
    const { get, held, sent } = start({
      answers: replies.map((reply) => () => {
        Object.assign(held, { access_token: 'new', refresh_token: `after ${sent.length}` });
        return reply;
      }),
    });
    expect(await get()).toMatchObject({ ret: 415 });
    expect(await get()).toEqual({});
    expect(told()).toBeUndefined();
    expect(held.access_token).toBe('new');
    expect(sent).toHaveLength(2);
  });

  test('is told after a renewal, but leads nowhere once someone has signed in', async () => {
    const { get, held, relogin } = start({ answers: [{ ret: 415 }] });
    await get();
    held.access_token = 'renewed';
    signInEnd.get()?.goOn();
    expect(relogin).toHaveBeenCalledTimes(1);
    held.refresh_token = 'of another sign-in';
    signInEnd.get()?.goOn();
    expect(relogin).toHaveBeenCalledTimes(1);
  });
});

describe('an expired token', () => {
  test('is refreshed once, and the request sent again with the new one', async () => {
    const { held, request, sent } = start({ answers: [expired, granted, { ret: 200, data: 'saved' }] });
    const reply = await request('/s', '/app/save', { method: 'POST', body: { id: 1 } });
    expect(reply).toEqual({ ret: 200, status: 200, data: 'saved' });
    expect(held.access_token).toBe('new');
    expect(sent[1]).toMatchObject({ url: '/u/auth/refreshToken', authorization: 'refresh,old' });
    expect(sent[2]).toEqual({ url: '/s/app/save', method: 'POST', body: 'id=1', authorization: 'new' });
    expect(told()).toBeUndefined();
  });

  test('gives the empty envelope to a second one that finds it, and drops what is asked meanwhile', async () => {
    const { get, sent } = start({ answers: [expired, expired, granted] });
    const first = get();
    const second = get();
    expect(await second).toEqual({});
    expect(await get()).toBeUndefined();
    expect(await first).toEqual({ ret: 200, status: 200 });
    expect(sent).toHaveLength(4);
  });

  test.each([
    ['again', expired, false],
    ['with a lost connection', new Error('lost'), true],
  ])('gives the empty envelope where the request sent anew is answered %s', async (_, answer, isLost) => {
    const { get, held, sent } = start({ answers: [expired, granted, answer] });
    const reply = await get();
    expect([reply, wasLost(reply)]).toEqual([{}, isLost]);
    expect(held.access_token).toBe('new');
    expect(sent).toHaveLength(3);
  });

  test.each<[string, Answer]>([
    ['a lost connection', new Error('lost')],
    ['a broken server', 502],
    ['an answer that is not JSON', () => '<html>'],
    ['a grant without a token', { ret: 200 }],
    ['a refusal that ends no sign-in', { ret: 500 }],
  ])('comes back after %s, so that the next request refreshes again', async (_, answer) => {
    const { get, held } = start({ answers: [expired, answer, expired, granted, { ret: 200, data: 'here' }] });
    expect(await get()).toEqual({});
    expect(held.access_token).toBe('old');
    expect(await get()).toMatchObject({ data: 'here' });
  });

  test('comes back when the refresh is never answered', async () => {
    jest.useFakeTimers();
    const { get, held } = start({ answers: [expired, () => new Promise(() => {})] });
    const reply = get();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await reply).toEqual({});
    expect(held.access_token).toBe('old');
    jest.useRealTimers();
  });

  test.each([420, 416])('stays away when the server refuses to refresh it with %i', async (ret) => {
    const { get, held, sent } = start({ answers: [expired, { ret }] });
    expect(await get()).toEqual({});
    expect(told()).toBe('刷新验证信息失败，请重新登录!');
    expect(held.access_token).toBeNull();
    expect(await get()).toBeUndefined();
    expect(sent).toHaveLength(2);
  });

  test.each<[string, Answer]>([
    ['granted', granted],
    ['lost', new Error('lost')],
  ])('never replaces the token of a sign-in made during a refresh that is %s', async (_, answer) => {
    const { get, held } = start({
      answers: [
        expired,
        () => {
          held.access_token = 'signed in';
          return answer;
        },
      ],
    });
    await get();
    expect(held.access_token).toBe('signed in');
  });
});
