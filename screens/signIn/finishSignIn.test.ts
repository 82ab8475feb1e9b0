import { currentToast, hideToast } from '../../core/messages/toast';
import { back, navigate, push, registerRoutes, replace, reset } from '../../core/navigation';
import { signInAgain } from '../../core/pages';
import { local, readValue } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import { laterReply, majorOf, route, settled, startAnew } from '../../models/testStore';
import { analytics } from '../../platform/analytics';
import { GetMajorAuth } from '../../services/majors';
import { UpdateByUserid } from '../../services/messages';
import type { SignIn } from '../../services/records';
import type { LessonListParams } from '../courses/lessons/params';
import type { SubmissionParams } from '../teaching/practice/params';
import { finishSignIn, type SignInWay, signInBy } from './finishSignIn';
import { signInRoutes } from './routes';

jest.mock('../../models/app/catchUp');
jest.mock('../../services/majors');
jest.mock('../../services/messages');

registerRoutes([...Object.keys(signInRoutes), 'Livelist', 'DoQuestion', 'webview']);

const tokens = { access_token: 'a', refresh_token: 'r' };
const user = { id: 7, union_id: 'wx' };
const lessons = { stageid: 5 } as LessonListParams;
const app = () => getState().app;
const names = () => getState().router.routes.map(({ routeName }) => routeName);
let track: jest.SpyInstance;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  track = jest.spyOn(analytics, 'track').mockImplementation(() => {});
  jest.mocked(UpdateByUserid).mockResolvedValue(undefined);
  startAnew({});
  hideToast();
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...app().currentMajor, majorId: 3 } } });
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('phoneLogin'));
});
afterAll(hideToast);

test.each<[SignInWay, string]>([
  ['password', 'Livelist'],
  ['code', 'Livelist'],
  ['weChat', 'Livelist'],
  ['apple', 'Livelist'],
  ['bindPhone', 'Livelist'],
  ['appleBindPhone', 'Livelist'],
  ['upgrade', 'Selectitem'],
])(
  'a sign-in by %s, asked for by a lesson list, leads to %s, with the rights of who has signed in',
  async (way, next) => {
    dispatch(replace('Livelist', lessons));
    const list = getState().router.routes.at(-1);
    dispatch(navigate('phoneLogin'));
    dispatch(navigate('VerificationCodeLoginDom'));
    await finishSignIn(way, { tokens, user });
    await settled();
    expect(route().name).toBe(next);
    if (next === 'Livelist') expect(getState().router.routes.slice(1)).toEqual([list]);
    expect(app()).toMatchObject({ ...tokens, user });
    expect(jest.mocked(GetMajorAuth).mock.calls).toEqual([[{ id: 7, major_id: 3 }]]);
    await expect(readValue('token')).resolves.toMatchObject({ tokens, user, expires: 864e6 });
  },
);

test('an account without WeChat is asked to bind it, with no sign-in page left below', async () => {
  dispatch(navigate('VerificationCodeLoginDom'));
  await finishSignIn('code', { tokens, user: { id: 7, union_id: '' } });
  expect(names()).toEqual(['HomeNavigator', 'weChatBind']);
});

test('the lesson list that asked for the sign-in stays below the binding of WeChat', async () => {
  dispatch(replace('Livelist', lessons));
  dispatch(navigate('phoneLogin'));
  dispatch(navigate('VerificationCodeLoginDom'));
  await finishSignIn('code', { tokens, user: { id: 7, union_id: '' } });
  expect(names()).toEqual(['HomeNavigator', 'Livelist', 'weChatBind']);
});

test.each([
  [7, 'webview' as const, ['HomeNavigator', 'DoQuestion', 'webview']],
  [8, 'webview' as const, ['HomeNavigator']],
  [8, 'Livelist' as const, ['HomeNavigator']],
])(
  'what student 7 was doing when the sign-in was ended is for them alone: %i signs in over %s',
  async (id, page, next) => {
    dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
    dispatch(back());
    dispatch(push('DoQuestion', {} as SubmissionParams));
    dispatch(push(page, {} as never));
    await signInAgain();
    dispatch({ type: 'app/updateState', payload: { user: { id: 9, is_visitor: 1 } } });
    await finishSignIn('password', { tokens, user: { id, union_id: 'wx' } });
    expect(names()).toEqual(next);
  },
);

test('who was signed out at the start goes home with his major, as there was nothing to go on with', async () => {
  await local.set('localMajor', { localMajorId: 3 });
  const data = majorOf({ id: 3, subjects: [{ id: 31 }] });
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 200, status: 200, data });
  dispatch(reset('HomeView'));
  dispatch(navigate('Selectitem'));
  await signInAgain();
  await finishSignIn('password', { tokens, user });
  expect(names()).toEqual(['HomeNavigator']);
});

test.each([
  ['nothing', undefined],
  ['no token', { tokens: { ...tokens, access_token: '' }, user }],
  ['no user', { tokens, user: {} }],
])('a reply that grants %s is a refusal', async (_, granted) => {
  await finishSignIn('password', granted);
  expect(currentToast.get()?.msg).toBe('登录失败');
  expect(track).toHaveBeenCalledWith('LoginResult', expect.objectContaining({ fail_reason: '登录失败' }));
  expect(app()).toMatchObject({ access_token: null });
  expect(names()).toEqual(['HomeNavigator', 'phoneLogin']);
});

test('a sign-in is given up for the next one, also where that is refused', async () => {
  const first = laterReply<{ granted: SignIn }>();
  const overtaken = signInBy('weChat', () => first.reply);
  await signInBy('password', async () => ({ granted: false, reason: '账号或密码错误' }));
  await overtaken;
  first.answer({ granted: { tokens, user } });
  await settled();
  expect(app()).toMatchObject({ access_token: null });
  expect(currentToast.get()?.msg).toBe('账号或密码错误');
});

test('who has left the page by the time the school grants the sign-in is signed in and stays where they are', async () => {
  dispatch(back());
  await finishSignIn('password', { tokens, user: { id: 7 } });
  expect(app().access_token).toBe('a');
  expect(names()).toEqual(['HomeNavigator']);
});
