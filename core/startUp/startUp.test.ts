jest.mock('../../platform/os', () => ({ os: 'android' }));

type Outcome = {
  autoLogin?: () => Promise<boolean>;
  visitorLogin?: () => Promise<undefined>;
  getSubjectsByMajor?: () => Promise<boolean>;
};

const tokens = { access_token: 'a', refresh_token: 'r' };
const user = { id: 7 };

/** A new run of the client on a phone that holds these values. */
async function start(stored: Record<string, unknown>, { autoLogin, visitorLogin, getSubjectsByMajor }: Outcome = {}) {
  jest.resetModules();
  const { registerModel, getState, dispatch } = require('../store') as typeof import('../store');
  const { registerRoutes } = require('../navigation/reducer') as typeof import('../navigation/reducer');
  const { getActiveRoute, back, navigate, reset } = require('../navigation') as typeof import('../navigation');
  const { local } = require('../storage') as typeof import('../storage');
  const effects = {
    autoLogin: jest.fn(autoLogin ?? (async () => true)),
    visitorLogin: jest.fn(visitorLogin ?? (async () => undefined)),
    getSubjectsByMajor: jest.fn(getSubjectsByMajor ?? (async () => true)),
  };
  registerModel({ name: 'app', initialState: {}, effects } as never);
  registerRoutes(['Selectitem']);
  for (const [key, value] of Object.entries(stored)) await local.set(key, value);
  return {
    ...effects,
    ...(require('.') as typeof import('.')),
    local,
    app: () => getState().app,
    route: () => getActiveRoute(getState().router),
    back: () => dispatch(back()),
    open: (name: 'Selectitem') => dispatch(navigate(name)),
    openTabs: () => dispatch(reset('HomeNavigator')),
    update: (payload: object) => dispatch({ type: 'app/updateState', payload }),
  };
}

const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const later = (ms: number) => {
  const then = performance.now() + ms;
  jest.spyOn(performance, 'now').mockReturnValue(then);
};
const setOs = (os: string) => {
  (jest.requireMock('../../platform/os') as { os: string }).os = os;
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  globalThis.fetch = jest.fn().mockRejectedValue(new Error('no network'));
});

const record = { tokens, user };
const major = { localMajorId: 3 };

test('a stored sign-in with a major goes on by itself', async () => {
  const run = await start({ token: record, localMajor: major });
  await run.restoreSignIn();
  expect(run.autoLogin.mock.calls[0]).toEqual([{ tokens, majorId: 3 }, expect.anything()]);
  expect(run.app()).toMatchObject({ user, ...tokens });
  expect(run.route()?.routeName).toBe('HomeView');
  expect(run.visitorLogin).not.toHaveBeenCalled();
});

test.each([
  ['no major', { token: record }],
  ['an unreadable major', { token: record, localMajor: 'x' }],
])('a stored sign-in with %s leads to the choice of major', async (_, stored) => {
  const run = await start(stored);
  await run.restoreSignIn();
  expect(run.route()).toMatchObject({
    routeName: 'Selectitem',
    params: { sourcePage: '启动', sensorsdataparams: { $title: '选择专业', $screen_name: '选择专业页面' } },
  });
  expect(run.app()).toMatchObject({ user, ...tokens });
  expect(run.visitorLogin).not.toHaveBeenCalled();
});

test.each([
  ['nothing', {}],
  ['a text in place of the record', { token: 'x' }],
  ['a record without a user', { token: { tokens } }],
  ['the empty record', { token: { tokens: {}, user: {} }, localMajor: major }],
])('with %s stored, a visitor is signed in behind the choice of major', async (_, stored) => {
  const run = await start(stored, { visitorLogin: () => new Promise(() => {}) });
  await run.restoreSignIn();
  expect(run.visitorLogin).toHaveBeenCalledTimes(1);
  expect(run.route()?.routeName).toBe('Selectitem');
  // Back on the launch screen, a tap leads on again, with the same visitor.
  run.startOnce();
  run.back();
  run.startAgain();
  await settled();
  expect(run.route()?.routeName).toBe('Selectitem');
  expect(run.visitorLogin).toHaveBeenCalledTimes(1);
});

test('a student whose sign-in can’t be read is a visitor for that run alone', async () => {
  const run = await start({ localMajor: major });
  const { storage } = require('../../platform/storage') as typeof import('../../platform/storage');
  const { mayHideSignIn } = require('../storage') as typeof import('../storage');
  await storage.set('token', JSON.stringify({ text: JSON.stringify(record) }));
  const locked = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  jest.useFakeTimers();
  void run.restoreSignIn();
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect([run.route()?.routeName, run.visitorLogin.mock.calls.length, mayHideSignIn()]).toEqual([
    'Selectitem',
    1,
    true,
  ]);
  locked.mockRestore();
  run.back();
  await run.restoreSignIn();
  expect([run.autoLogin.mock.calls.length, mayHideSignIn()]).toEqual([1, false]);
});

test('a stored major that the school refuses is chosen anew', async () => {
  const run = await start({ token: record, localMajor: major }, { autoLogin: async () => false });
  await run.restoreSignIn();
  expect(run.route()?.routeName).toBe('Selectitem');
});

test('after a failed automatic sign-in the start can be tried again, but not while one is under way', async () => {
  let fail: (error: Error) => void = () => {};
  const autoLogin = () =>
    new Promise<boolean>((_, reject) => {
      fail = reject;
    });
  const run = await start({ token: record, localMajor: major, isShowPower: true }, { autoLogin });
  run.startAgain();
  await settled();
  expect(run.autoLogin).not.toHaveBeenCalled();
  expect(await run.launch()).toBe(false);
  await settled();
  run.startAgain();
  await settled();
  expect(run.autoLogin).toHaveBeenCalledTimes(1);
  fail(new Error('no network'));
  await settled();
  expect(run.route()?.routeName).toBe('HomeView');
  run.startAgain();
  await settled();
  expect(run.autoLogin).toHaveBeenCalledTimes(2);
});

test.each([
  ['refused', 'Selectitem', async () => false],
  ['lost', 'HomeView', async () => Promise.reject(new Error('no network'))],
])('a stored major that is %s leads to %s', async (_, page, autoLogin) => {
  const run = await start({ token: record, localMajor: major }, { autoLogin });
  await run.restoreSignIn();
  expect(run.route()?.routeName).toBe(page);
});

describe('after a sign-in', () => {
  test('the home tabs are in front again', async () => {
    const run = await start({ localMajor: major });
    run.openTabs();
    run.open('Selectitem');
    await run.goHome();
    expect(run.route()?.routeName).toBe('XueIndex');
    expect(run.getSubjectsByMajor).not.toHaveBeenCalled();
  });

  test.each([
    [major, true, 'HomeView', 1],
    [major, false, 'Selectitem', 1],
    [null, true, 'Selectitem', 0],
  ])(
    'before they were ever opened, with %j stored and opened: %p, %s is in front',
    async (stored, opens, page, calls) => {
      const run = await start({ localMajor: stored }, { getSubjectsByMajor: async () => opens });
      run.open('Selectitem');
      await Promise.all([run.goHome(), run.goHome()]);
      expect(run.route()?.routeName).toBe(page);
      expect(run.getSubjectsByMajor).toHaveBeenCalledTimes(calls);
    },
  );
});

describe('a start that is never answered', () => {
  /** Each asks the school, which answers when the test says so. */
  async function startUnanswered() {
    const answers: ((isOpen: boolean) => void)[] = [];
    const run = await start(
      { token: record, localMajor: major },
      { autoLogin: () => new Promise((resolve) => answers.push(resolve)) },
    );
    void run.restoreSignIn();
    await settled();
    return { ...run, answers };
  }

  test('is begun anew by a tap after ten seconds, and leads nowhere when it answers at last', async () => {
    const run = await startUnanswered();
    void run.restoreSignIn();
    await settled();
    expect(run.autoLogin).toHaveBeenCalledTimes(1);
    later(10_000);
    void run.restoreSignIn();
    await settled();
    expect(run.autoLogin).toHaveBeenCalledTimes(2);
    run.answers[0]?.(false);
    await settled();
    expect(run.route()?.routeName).toBe('HomeView');
    run.answers[1]?.(false);
    await settled();
    expect(run.route()?.routeName).toBe('Selectitem');
  });

  test('holds back no sign-in that was made meanwhile', async () => {
    const run = await startUnanswered();
    await run.goHome();
    expect(run.getSubjectsByMajor).toHaveBeenCalledTimes(1);
    run.answers[0]?.(false);
    await settled();
    expect(run.route()?.routeName).toBe('HomeView');
  });
});

describe('a request that needs a sign-in', () => {
  const nobody = { access_token: null, refresh_token: null };

  test('waits for the visitor, for whom is asked anew after ten seconds without an answer', async () => {
    const run = await start({}, { visitorLogin: () => new Promise(() => {}) });
    run.update(nobody);
    await run.restoreSignIn();
    void run.ensureToken();
    expect(run.visitorLogin).toHaveBeenCalledTimes(1);
    later(10_000);
    void run.ensureToken();
    expect(run.visitorLogin).toHaveBeenCalledTimes(2);
  });

  test('fails without a connection, and the visitor is signed in as soon as there is one', async () => {
    const run = await start({}, { visitorLogin: async () => Promise.reject(new Error('no network')) });
    run.update(nobody);
    jest.useFakeTimers();
    await expect(run.ensureToken()).rejects.toThrow('no network');
    await jest.advanceTimersByTimeAsync(5000);
    expect(run.visitorLogin).toHaveBeenCalledTimes(2);
    run.update({ access_token: 'a' });
    await jest.advanceTimersByTimeAsync(5000);
    await run.ensureToken();
    expect(run.visitorLogin).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });

  test('has a refused visitor signed in again, at growing intervals, and the reason said once', async () => {
    const run = await start({});
    run.update(nobody);
    jest.useFakeTimers();
    await run.ensureToken();
    const tries = [];
    for (const seconds of [5, 5, 5, 15]) {
      await jest.advanceTimersByTimeAsync(1000 * seconds);
      tries.push(run.visitorLogin.mock.calls.length);
    }
    expect(tries).toEqual([2, 2, 3, 3]);
    const isRepeated = run.visitorLogin.mock.calls.map(([payload]: unknown[]) => payload);
    expect(isRepeated).toEqual([{ isRepeated: false }, { isRepeated: true }, { isRepeated: true }]);
    jest.useRealTimers();
  });

  test.each([
    ['is back', { access_token: 'new' }],
    ['has ended with its sign-in', nobody],
  ])('waits for a token that is being renewed until it %s, and makes no student a visitor', async (_, then) => {
    const run = await start({});
    run.update({ access_token: null, refresh_token: 'r' });
    const waiting = run.ensureToken();
    run.update({ copyright: '' });
    expect(await Promise.race([waiting, settled().then(() => 'waits')])).toBe('waits');
    run.update(then);
    await waiting;
    expect(run.visitorLogin).not.toHaveBeenCalled();
  });
});

describe('consent', () => {
  test.each([
    [true, false],
    ['true', false],
    [{ isPower: true }, false],
    [JSON.stringify({ isPower: true }), false],
    [false, true],
    [{ isPower: false }, true],
    ['yes', true],
    [null, true],
  ])('with %p stored, an Android phone asks: %p', async (isShowPower, asks) => {
    const run = await start({ isShowPower });
    expect(await run.launch()).toBe(asks);
    await settled();
    expect(run.visitorLogin).toHaveBeenCalledTimes(asks ? 0 : 1);
  });

  test.each([true, false])(
    'given before (%p): only then is the device’s id read ahead, and nothing twice',
    async (isGiven) => {
      const run = await start({});
      const { storage } = require('../../platform/storage') as typeof import('../../platform/storage');
      const stored = { token: record, localMajor: major, isShowPower: isGiven, userUniqueId: 'device' };
      for (const [key, value] of Object.entries(stored)) {
        await storage.set(key, JSON.stringify({ text: JSON.stringify(value) }));
      }
      const read = jest.spyOn(storage, 'get');
      await run.readAhead();
      const keys = ['isShowPower', 'localMajor', 'token', ...(isGiven ? ['userUniqueId'] : [])];
      expect(read.mock.calls.flat().sort()).toEqual(keys);
      await run.launch();
      await settled();
      expect(run.autoLogin).toHaveBeenCalledTimes(isGiven ? 1 : 0);
      expect(read).toHaveBeenCalledTimes(keys.length);
    },
  );

  test('given twice in quick succession starts once and is kept', async () => {
    const run = await start({});
    await Promise.all([run.agree(), run.agree()]);
    await settled();
    expect(run.visitorLogin).toHaveBeenCalledTimes(1);
    expect(await run.consent.read()).toBe(true);
  });

  test('is never asked for on an iPhone', async () => {
    const run = await start({});
    setOs('ios');
    expect(await run.launch()).toBe(false);
    await settled();
    expect(run.visitorLogin).toHaveBeenCalledTimes(1);
    expect(await run.local.get('isShowPower')).toBeNull();
  });
});
