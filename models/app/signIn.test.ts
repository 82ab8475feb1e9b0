import { currentToast, hideToast } from '../../core/messages/toast';
import { navigate } from '../../core/navigation';
import { httpError } from '../../core/requests/httpError';
import { forgetSignIn, readSignIn, readValue } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import { storage } from '../../platform/storage';
import { GetUser } from '../../services/account';
import { GetMajorAuth } from '../../services/majors';
import { UpdateByUserid } from '../../services/messages';
import type { Major } from '../../services/records';
import { appAutoLogin, appLogin, visitorLoginAction } from '../../services/signIn';
import { laterReply, majorOf, route, settled, startAnew } from '../testStore';
import { onceReachable } from './catchUp';

jest.mock('../../services/signIn');
jest.mock('../../services/account');
jest.mock('../../services/majors');
jest.mock('../../services/messages');
jest.mock('./catchUp');

const service = {
  autoLogin: jest.mocked(appAutoLogin),
  login: jest.mocked(appLogin),
  visitor: jest.mocked(visitorLoginAction),
  rights: jest.mocked(GetMajorAuth),
  bindDevice: jest.mocked(UpdateByUserid),
};

const signInOf = (name: string, user: object = {}) => ({
  tokens: { access_token: `${name} access`, refresh_token: `${name} refresh` },
  user: { id: name, ...user },
});
const good = <T>(data: T) => ({ ret: 200, status: 200, data });
const refused = { ret: 500, status: 500, msg: '请稍后' };
const major = majorOf({ id: 3, major_name: '教师', subjects: [{ id: 31, subject_name: '综合素质' }] });

const stored = () => readValue<object>('token');
const app = () => getState().app;

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew({});
  hideToast();
  service.rights.mockResolvedValue(good(major));
});

test('a visitor sign-in fills the store and stays on the phone for ten days', async () => {
  const visitor = signInOf('visitor', { is_visitor: 1 });
  service.visitor.mockResolvedValue(good(visitor));
  await expect(dispatch({ type: 'app/visitorLogin' })).resolves.toEqual(visitor.user);
  expect(app()).toMatchObject({ ...visitor.tokens, user: visitor.user });
  expect(app().loginTimeGlobal).toEqual(expect.any(Number));
  await expect(stored()).resolves.toMatchObject({ ...visitor, expires: 864e6, creat_time: expect.any(String) });
});

test('where the phone has no room for a sign-in, the one before is not another user’s', async () => {
  await dispatch({ type: 'app/signIn', payload: signInOf('first', { id: 7 }) });
  await settled();
  for (const [id, kept] of [
    [7, true],
    [8, false],
  ] as const) {
    jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('full'));
    await dispatch({ type: 'app/signIn', payload: signInOf('next', { id }) });
    await settled();
    expect(!!(await stored())).toBe(kept);
  }
});

test('a visitor’s record takes the place of no sign-in that couldn’t be read, unless the student has signed out', async () => {
  const visitor = signInOf('visitor', { is_visitor: 1 });
  service.visitor.mockResolvedValue(good(visitor));
  await forgetSignIn();
  const student = signInOf('student');
  const phone = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  jest.useFakeTimers();
  void readSignIn();
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  phone.mockResolvedValue(JSON.stringify({ text: JSON.stringify(student) }));
  await dispatch({ type: 'app/visitorLogin' });
  await expect(stored()).resolves.toMatchObject(student);
  await forgetSignIn();
  await dispatch({ type: 'app/visitorLogin' });
  await expect(stored()).resolves.toMatchObject(visitor);
});

test('a refused visitor sign-in says why and changes nothing', async () => {
  service.visitor.mockResolvedValue(refused);
  await expect(dispatch({ type: 'app/visitorLogin' })).resolves.toBeUndefined();
  expect(currentToast.get()?.msg).toBe('请稍后');
  expect(app().access_token).toBeNull();
});

test('who signs in finds nothing of what another student practised on the phone; the same student finds it all', async () => {
  const chapter = { chapterList: { 31: [] } };
  const receAddress = { username: '张明' };
  const unReadNum = { allUnreadMsgCt: 5 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, receAddress, unReadNum } });
  dispatch({ type: 'tiku/updateState', payload: { chapter, chapterTestRecord: { chapter_id: 3101 } } });
  await dispatch({ type: 'app/signIn', payload: signInOf('again', { id: '7' }) });
  expect(getState().tiku).toMatchObject({ chapter, chapterTestRecord: { chapter_id: 3101 } });
  expect(app()).toMatchObject({ receAddress, unReadNum });
  await dispatch({ type: 'app/signIn', payload: signInOf('another', { id: 8 }) });
  expect(app()).toMatchObject({ receAddress: null, unReadNum: 0 });
  expect(getState().tiku).toMatchObject({ chapter: { chapterList: '' }, chapterTestRecord: null });
});

test('a visitor sign-in that answers after the student has signed in is dropped', async () => {
  const visitor = laterReply<ReturnType<typeof good<ReturnType<typeof signInOf>>>>();
  service.visitor.mockReturnValue(visitor.reply);
  const visitorUser = dispatch({ type: 'app/visitorLogin' });
  await settled();
  const student = signInOf('student');
  await dispatch({ type: 'app/signIn', payload: student });
  visitor.answer(good(signInOf('visitor')));
  await expect(visitorUser).resolves.toBeUndefined();
  expect(app()).toMatchObject({ ...student.tokens, user: student.user });
  await expect(stored()).resolves.toMatchObject(student);
});

test('a sign-in screen has device and rights follow the new user, and signs in whatever becomes of the device', async () => {
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...app().currentMajor, majorId: 3 } } });
  const tokensWhenBound: unknown[] = [];
  service.bindDevice.mockImplementation(() => {
    tokensWhenBound.push(app().access_token);
    return new Promise(() => {});
  });
  const student = signInOf('student');
  await dispatch({ type: 'app/signIn', payload: { ...student, bindDevice: true } });
  await settled();
  expect(tokensWhenBound).toEqual([null]);
  expect(app().access_token).toBe('student access');
  expect(service.rights).toHaveBeenCalledWith({ id: 'student', major_id: 3 });
  expect(app().majorWithSubjectMsg).toMatchObject([major]);
});

test('however late a visitor signs in, his own rights take the place of the former user’s, also where they are lost first', async () => {
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...app().currentMajor, majorId: 3 } } });
  service.visitor.mockResolvedValue(good(signInOf('visitor', { id: 9, is_visitor: 1 })));
  service.rights.mockRejectedValueOnce(new Error('no network'));
  await dispatch({ type: 'app/visitorLogin' });
  await settled();
  expect(app().majorWithSubjectMsg).toEqual([]);
  jest.mocked(onceReachable).mock.lastCall?.[0]();
  await settled();
  expect(service.rights).toHaveBeenCalledTimes(2);
  expect(service.rights).toHaveBeenLastCalledWith({ id: 9, major_id: 3 });
  expect(app().majorWithSubjectMsg).toMatchObject([major]);
});

test.each([
  ['rights that are refused are asked for again', 500, 2],
  ['a reply that ends the sign-in is the last one about rights', 415, 1],
])('%s', async (_, ret, times) => {
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...app().currentMajor, majorId: 3 } } });
  service.rights.mockResolvedValueOnce({ ret, status: ret });
  await dispatch({ type: 'app/signIn', payload: signInOf('student') });
  await settled();
  jest.mocked(onceReachable).mock.lastCall?.[0]();
  await settled();
  expect(service.rights).toHaveBeenCalledTimes(times);
});

test('a password sign-in takes the majors as a list', async () => {
  const { tokens, user } = signInOf('student', { majors: { 2: { id: 2 }, 3: { id: 3 } } });
  service.login.mockResolvedValue(good({ tokens: { tokens, user } }));
  await dispatch({ type: 'app/login', payload: { user_name: '13800000000', user_pass: 'secret' } });
  expect(app()).toMatchObject({ user: { majors: [{ id: 2 }, { id: 3 }] } });
});

describe('the start with a stored sign-in', () => {
  const old = signInOf('old');
  const start = () => dispatch({ type: 'app/autoLogin', payload: { tokens: old.tokens, majorId: 3 } });
  beforeEach(() => dispatch({ type: 'app/updateState', payload: { ...old.tokens, user: old.user } }));

  test('renews it and opens the home tabs', async () => {
    service.autoLogin.mockResolvedValue(good(signInOf('new')));
    jest.mocked(GetUser).mockResolvedValue(good({ id: 'new', user_nicename: '小明' }));
    await expect(start()).resolves.toBe(true);
    await settled();
    expect(app()).toMatchObject({ access_token: 'new access', user: { user_nicename: '小明' } });
    expect(route()).toMatchObject({ name: 'HomeNavigator', tab: 'XueIndex' });
  });

  test.each([
    ['refused', () => Promise.resolve(refused)],
    ['lost', () => Promise.reject(new Error('no network'))],
  ])('goes on with the stored tokens when the renewal is %s', async (_, answer) => {
    service.autoLogin.mockImplementation(answer);
    await expect(start()).resolves.toBe(true);
    expect(app()).toMatchObject({ access_token: 'old access', currentMajor: { majorId: 3, subjectId: 31 } });
  });

  test('opens the major as it was last where the school can’t be reached, or has nothing but errors', async () => {
    const signIn = { ...old.tokens, user: { id: 7 } };
    dispatch({ type: 'app/updateState', payload: signIn });
    service.autoLogin.mockRejectedValue(new Error('no network'));
    await start();
    startAnew();
    dispatch({ type: 'app/updateState', payload: signIn });
    service.rights.mockRejectedValueOnce(new Error('no network'));
    await expect(start()).resolves.toBe(true);
    expect(app()).toMatchObject({ currentMajor: { majorId: 3, subjectId: 31 }, majorWithSubjectMsg: [major] });
    service.rights.mockRejectedValueOnce(httpError({ status: 503 } as Response));
    await expect(start()).resolves.toBe(true);
    // The token had run out, and its renewal was lost.
    service.rights.mockResolvedValueOnce({});
    await expect(start()).resolves.toBe(true);
  });

  test('opens the major as it was last where no answer comes, and a late one leads nowhere', async () => {
    const signIn = { ...old.tokens, user: { id: 7 } };
    dispatch({ type: 'app/updateState', payload: signIn });
    service.autoLogin.mockResolvedValueOnce(refused);
    await start();
    startAnew();
    dispatch({ type: 'app/updateState', payload: signIn });
    const late = laterReply<ReturnType<typeof good<Major>>>();
    service.autoLogin.mockResolvedValueOnce(refused);
    service.rights.mockReturnValueOnce(late.reply);
    jest.useFakeTimers();
    const began = start();
    await jest.advanceTimersByTimeAsync(10_000);
    jest.useRealTimers();
    await expect(began).resolves.toBe(true);
    expect(route()).toMatchObject({ name: 'HomeNavigator' });
    dispatch(navigate('SVipIndex'));
    late.answer(good(major));
    await settled();
    expect(route()).toMatchObject({ tab: 'SVipIndex' });
  });

  test.each([
    ['a newer start', () => start()],
    ['a sign-in', () => dispatch({ type: 'app/signIn', payload: signInOf('other') })],
  ])('leads nowhere when it is answered after %s', async (_, doNext) => {
    const renewal = () => laterReply<ReturnType<typeof good<ReturnType<typeof signInOf>>>>();
    const late = renewal();
    const next = renewal();
    service.autoLogin.mockReturnValueOnce(late.reply).mockReturnValue(next.reply);
    const began = start();
    await settled();
    void doNext();
    await settled();
    const before = route();
    late.answer(good(signInOf('new', { need_bind_wechat: 1 })));
    await expect(began).resolves.toBe(false);
    expect(route()).toEqual(before);
    expect(service.rights).not.toHaveBeenCalled();
    next.answer(good(signInOf('next')));
  });

  test.each([
    ['a student who must bind WeChat', { need_bind_wechat: 1, union_id: '', is_visitor: 0 }, 'weChatBind'],
    ['a visitor', { need_bind_wechat: 1, is_visitor: 1 }, 'HomeNavigator'],
    ['a student with WeChat', { need_bind_wechat: 1, union_id: 'wx' }, 'HomeNavigator'],
  ])('leads %s to the right page', async (_, user, page) => {
    service.autoLogin.mockResolvedValue(good(signInOf('new', user)));
    await start();
    expect(route().name).toBe(page);
  });
});

test.each([
  ['nothing', undefined],
  ['no tokens', { user: { id: 8 } }],
  ['no user', { tokens: signInOf('new').tokens }],
])('a reply with %s grants no sign-in: the user and the stored sign-in stay', async (_, answer) => {
  const student = signInOf('student');
  await dispatch({ type: 'app/signIn', payload: student });
  jest.mocked(GetUser).mockResolvedValue(good(undefined));
  service.visitor.mockResolvedValue(good(answer));
  service.autoLogin.mockResolvedValue(good(answer));
  service.login.mockResolvedValue(good({ tokens: answer }));
  await dispatch({ type: 'app/updateUserInfo' });
  await dispatch({ type: 'app/autoLogin', payload: { tokens: student.tokens, majorId: 3 } });
  await dispatch({ type: 'app/visitorLogin' });
  await dispatch({ type: 'app/login', payload: { user_name: '13800000000', user_pass: 'secret' } });
  expect(app()).toMatchObject({ ...student.tokens, user: student.user });
  await expect(stored()).resolves.toMatchObject(student);
});

test.each([
  [0, 'Selectitem', false],
  [3, 'HomeNavigator', true],
])('a new user with the default major %p goes to %s', async (user_def_major_id, page, hasMajor) => {
  dispatch({ type: 'app/updateState', payload: { access_token: 'a', user: { id: 1, user_def_major_id } } });
  await expect(dispatch({ type: 'app/isNewUser' })).resolves.toBe(hasMajor);
  await settled();
  expect(route().name).toBe(page);
});

afterAll(hideToast);
