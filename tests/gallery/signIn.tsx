/*
 * Lets each sign-in screen be opened on its own, without a navigator. `page` wraps a screen in a
 * `RouteContext` carrying the route name and parameters it would otherwise get from navigation.
 */
import type { ComponentType } from 'react';
import { RouteContext, type RouteName } from '../../core/navigation';
import { CodeLogin } from '../../screens/signIn/CodeLogin';
import { PerfectInfo } from '../../screens/signIn/PerfectInfo';
import { AppleBindPhone, BindPhone } from '../../screens/signIn/PhoneBinding';
import { PhoneLogin } from '../../screens/signIn/PhoneLogin';
import { Selectitem } from '../../screens/signIn/Selectitem';
import { UserLogin } from '../../screens/signIn/UserLogin';
import { UserRegister } from '../../screens/signIn/UserRegister';
import { UserRetrieve } from '../../screens/signIn/UserRetrieve';
import { WeChatBind } from '../../screens/signIn/WeChatBind';
import { WeChatLogin } from '../../screens/signIn/WeChatLogin';
import type { GalleryPages } from './Root';

/** A sign-in screen by itself, as if opened with these parameters. */
const page = (Screen: ComponentType, routeName: RouteName, params?: Record<string, unknown>) => () => (
  <RouteContext value={{ key: '', routeName, params }}>
    <Screen />
  </RouteContext>
);

/**
 * The keys are gallery labels, separate from the route names. Each `page` call runs once on load,
 * so a screen's component stays the same between renders and keeps its state. Only `UserRetrieve`
 * is given parameters here.
 */
export const pages: GalleryPages = {
  微信登录: page(WeChatLogin, 'weChatLogin'),
  密码登录: page(PhoneLogin, 'phoneLogin'),
  验证码登录: page(CodeLogin, 'VerificationCodeLoginDom'),
  旧版登录: page(UserLogin, 'UserLogin'),
  绑定微信: page(WeChatBind, 'weChatBind'),
  绑定手机号: page(BindPhone, 'BindPhone'),
  苹果绑定手机号: page(AppleBindPhone, 'AppleBindPhone'),
  注册: page(UserRegister, 'UserRegister'),
  找回密码: page(UserRetrieve, 'userRetrieve', { pageType: 'setPassword' }),
  游客完善信息: page(PerfectInfo, 'PerfectInfo'),
  选择专业: page(Selectitem, 'Selectitem'),
};
