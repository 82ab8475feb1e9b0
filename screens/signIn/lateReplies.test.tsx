import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../components/testPage';
import { navigate, registerRoutes, reset } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { dispatch } from '../../core/store';
import { laterReply, route, startAnew } from '../../models/testStore';
import { wechat } from '../../platform/wechat';
import { appleLoginAction, wCLoginAction, weChatLoginAction } from '../../services/signIn';
import { signInRoutes } from './routes';
import { WeChatBind } from './WeChatBind';
import { WeChatLogin } from './WeChatLogin';

jest.mock('../../services/signIn');
jest.mock('../../platform/appleSignIn', () => ({
  signInWithApple: async () => ({ userID: 'apple', identityToken: 'signed' }),
}));
registerRoutes(Object.keys(signInRoutes));

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

beforeEach(() => {
  startAnew();
  dispatch(reset('HomeNavigator'));
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  jest.spyOn(wechat, 'authorise').mockResolvedValue('code');
});

test.each<[string, ComponentType, jest.Mock, object, string]>([
  ['立即绑定', WeChatBind, jest.mocked(weChatLoginAction), { id: 7, union_id: 'wx' }, 'HomeNavigator'],
  ['微信登录', WeChatLogin, jest.mocked(wCLoginAction), { union_id: 'wx' }, 'BindPhone'],
  ['苹果ID登录', WeChatLogin, jest.mocked(appleLoginAction), {}, 'AppleBindPhone'],
])(
  '%s asks once and leads on, but not whoever has gone elsewhere meanwhile',
  async (name, Page, service, data, next) => {
    for (const isLeft of [false, true]) {
      dispatch(reset('HomeNavigator'));
      dispatch(navigate(Page === WeChatBind ? 'weChatBind' : 'weChatLogin'));
      const { reply, answer } = laterReply<Reply>();
      service.mockReturnValueOnce(reply);
      const { unmount } = await render(
        <SafeAreaProvider initialMetrics={metrics}>
          <Page />
        </SafeAreaProvider>,
        { wrapper: TestPage },
      );
      const tick = screen.queryByRole('checkbox');
      if (tick) await fireEvent.press(tick);
      service.mockClear();
      for (const _tap of [1, 2]) await fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
      expect(service).toHaveBeenCalledTimes(1);
      if (isLeft) await act(async () => dispatch(navigate('UserRegister')));
      await act(async () => answer({ ret: 200, data }));
      expect(route().name).toBe(isLeft ? 'UserRegister' : next);
      await unmount();
    }
  },
);
