import { wechat } from '../platform/wechat';
import { getActiveRoute } from './navigation';
import { registerRoutes } from './navigation/reducer';
import { routerNavigate, signInAgain } from './pages';
import { getState, registerModel } from './store';

registerRoutes(['MyCourse', 'weChatLogin', 'phoneLogin']);
jest.spyOn(console, 'log').mockImplementation(() => {});
const visitorLogin = jest.fn();
registerModel({ name: 'app', initialState: { user: {} }, effects: { visitorLogin } } as never);
const front = () => getActiveRoute(getState().router);

test('a route opens with its analytics title in the place of an older one', () => {
  routerNavigate('MyCourse', null, '我的课程');
  const sensorsdataparams = { $title: '我的课程', $screen_name: '我的课程页面' };
  expect(front()).toMatchObject({ routeName: 'MyCourse', params: { sensorsdataparams } });
  const params = { originalPage: '我的', sensorsdataparams: { $title: 'old', $screen_name: 'old' } };
  routerNavigate('MyCourse', params, '我的课程');
  expect(front()?.params).toEqual({ originalPage: '我的', sensorsdataparams });
  expect(params.sensorsdataparams.$title).toBe('old');
});

test.each([
  ['weChatLogin', () => Promise.resolve(true)],
  ['phoneLogin', () => Promise.resolve(false)],
  ['phoneLogin', () => Promise.reject(new Error('no answer'))],
])('a sign-in that ended leads to %s, with a visitor behind it', async (routeName, isInstalled) => {
  let behind: string | undefined;
  visitorLogin.mockImplementationOnce(async () => {
    behind = front()?.routeName;
    throw new Error('no network');
  });
  jest.spyOn(wechat, 'isInstalled').mockImplementation(isInstalled);
  await signInAgain();
  expect(behind).toBe(routeName);
  expect(front()?.params).toEqual({ sensorsdataparams: { $title: '登录', $screen_name: '登录页面' } });
});
