import { wechat } from '../platform/wechat';
import { getActiveRoute } from './navigation';
import { registerRoutes } from './navigation/reducer';
import { routerNavigate, signInAgain } from './pages';
import { getState, registerModel } from './store';

registerRoutes(['OrderDetails', 'weChatLogin', 'phoneLogin']);
jest.spyOn(console, 'log').mockImplementation(() => {});
const visitorLogin = jest.fn();
registerModel({ name: 'app', initialState: {}, effects: { visitorLogin } } as never);
const front = () => getActiveRoute(getState().router);

test('a route opens with its analytics title in the place of an older one', () => {
  routerNavigate('OrderDetails', null, '订单状态');
  const sensorsdataparams = { $title: '订单状态', $screen_name: '订单状态页面' };
  expect(front()).toMatchObject({ routeName: 'OrderDetails', params: { sensorsdataparams } });
  const params = { id: 1, sensorsdataparams: { $title: 'old' } };
  routerNavigate('OrderDetails', params, '订单状态');
  expect(front()?.params).toEqual({ id: 1, sensorsdataparams });
  expect(params.sensorsdataparams).toEqual({ $title: 'old' });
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
