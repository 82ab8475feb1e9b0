import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    UserLogin: LaterParams | undefined;
    phoneLogin: LaterParams | undefined;
    weChatLogin: LaterParams | undefined;
    VerificationCodeLoginDom: LaterParams | undefined;
    weChatBind: LaterParams | undefined;
    UserRegister: LaterParams | undefined;
    BindPhone: LaterParams | undefined;
    AppleBindPhone: LaterParams | undefined;
    Selectitem: LaterParams | undefined;
    userRetrieve: LaterParams | undefined;
    PerfectInfo: LaterParams | undefined;
  }
}

export const signInRoutes = {
  UserLogin: {},
  phoneLogin: {},
  weChatLogin: {},
  VerificationCodeLoginDom: {},
  weChatBind: {},
  UserRegister: {},
  BindPhone: {},
  AppleBindPhone: {},
  Selectitem: {},
  userRetrieve: {},
  PerfectInfo: { title: '完善信息', header: 'centred' },
} satisfies RouteTable;
