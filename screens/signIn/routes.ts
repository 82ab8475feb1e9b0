import type { RouteTable } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';

declare module '../../core/navigation/types' {
  interface RouteParams {
    /** With `isVisitor`, an iPhone's page can be closed. */
    UserLogin: { isVisitor?: true } | undefined;
    /** "setPassword": the user was signed out for a new password, and there is no way back. */
    phoneLogin: { pageType?: 'setPassword'; pageName?: string } | undefined;
    weChatLogin: undefined;
    VerificationCodeLoginDom: undefined;
    weChatBind: { header?: 'userInfo' } | undefined;
    UserRegister: undefined;
    /** The WeChat identity that gets a phone number. */
    BindPhone: { union_id: string | undefined };
    /** The Apple user who gets a phone number. */
    AppleBindPhone: { clientUser: string };
    /** The page that opened it, to which a tab's choice leads back. */
    Selectitem: { sourcePage?: '启动' | '首页' | '题库' | '课程' | '商城' } | undefined;
    userRetrieve: { pageType?: 'login' | 'phoneLogin' | 'setPassword' } | undefined;
    PerfectInfo: undefined;
  }
}

export const signInRoutes = {
  UserLogin: { load: async () => (await import('./UserLogin')).UserLogin, header: 'own', background: colors.card },
  phoneLogin: {
    load: async () => (await import('./PhoneLogin')).PhoneLogin,
    header: 'own',
    foot: 'own',
    swipeBack: ({ pageType }) => pageType !== 'setPassword',
  },
  weChatLogin: { load: async () => (await import('./WeChatLogin')).WeChatLogin, header: 'own', foot: 'own' },
  VerificationCodeLoginDom: { load: async () => (await import('./CodeLogin')).CodeLogin, header: 'own', foot: 'own' },
  weChatBind: {
    load: async () => (await import('./WeChatBind')).WeChatBind,
    header: 'own',
    foot: 'own',
    background: colors.card,
  },
  UserRegister: {
    load: async () => (await import('./UserRegister')).UserRegister,
    header: 'own',
    background: colors.card,
  },
  BindPhone: {
    load: async () => (await import('./PhoneBinding')).BindPhone,
    header: 'own',
    foot: 'own',
    background: colors.card,
  },
  AppleBindPhone: {
    load: async () => (await import('./PhoneBinding')).AppleBindPhone,
    header: 'own',
    foot: 'own',
    background: colors.card,
  },
  Selectitem: { load: async () => (await import('./Selectitem')).Selectitem, header: 'own', swipeBack: false },
  userRetrieve: {
    load: async () => (await import('./UserRetrieve')).UserRetrieve,
    header: 'own',
    background: colors.card,
  },
  PerfectInfo: {
    load: async () => (await import('./PerfectInfo')).PerfectInfo,
    title: '完善信息',
    header: 'centred',
    background: '#F5F5F5',
  },
} satisfies RouteTable;
