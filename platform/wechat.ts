import deployment from 'deployment';
import { requireOptionalNativeModule } from 'expo';
import { os } from './os';

export interface SharedPage {
  title: string;
  description: string;
  /** Address of the small picture beside the title. */
  thumbnail: string;
  url: string;
  /** 0 a chat, 1 the user's moments. */
  scene: 0 | 1;
}

export interface SharedMiniProgram {
  userName: string;
  type: 0;
  path: string;
  title: string;
  thumbnail: string;
  webpageUrl: string;
  scene: 0;
}

export interface WeChatPayment {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}

/** 0 is done; anything else was refused or cancelled. */
export interface WeChatReply {
  errCode: number;
  errStr?: string;
}

export interface WeChat {
  /** Asked on first use, so never before the user's consent. */
  register(): Promise<boolean>;
  isInstalled(): Promise<boolean>;
  supportsOpenApi(): Promise<boolean>;
  /** Asks for the user's WeChat identity; the code is what the sign-in servers take. Rejects when refused. */
  authorise(): Promise<string>;
  shareWebPage(page: SharedPage): Promise<WeChatReply>;
  shareMiniProgram(card: SharedMiniProgram): Promise<WeChatReply>;
  launchMiniProgram(program: { userName: string; type: number; path: string }): Promise<{ extMsg?: string }>;
  openCustomerService(chat: { account: string; corpId: string }): Promise<void>;
  /** Opens the chat that the value stands for. */
  openChat(value: string): Promise<void>;
  pay(payment: WeChatPayment): Promise<WeChatReply>;
}

interface NativeWeChat extends Omit<WeChat, 'register' | 'authorise'> {
  register(appId: string, universalLink: string): Promise<boolean>;
  authorise(scope: string, state: string): Promise<string>;
}

/** The phone app may carry WeChat's native part; without it WeChat counts as not installed. */
const native = requireOptionalNativeModule<NativeWeChat>('TarvelWeChat');
let registration: Promise<boolean> | undefined;

const absent = async (): Promise<never> => {
  throw new Error('WeChat is not installed');
};

async function whenRegistered<T>(use: (wechat: NativeWeChat) => Promise<T>): Promise<T> {
  if (!native || !(await wechat.register())) return absent();
  return use(native);
}

export const wechat: WeChat = {
  register() {
    if (!native) return Promise.resolve(true);
    registration ??= native.register(deployment.wechatAppId, os === 'ios' ? deployment.wechatUnLinks : '');
    // One that failed is tried anew the next time.
    registration.catch(() => {
      registration = undefined;
    });
    return registration;
  },
  isInstalled: async () => (native ? whenRegistered((it) => it.isInstalled()) : false),
  supportsOpenApi: async () => (native ? whenRegistered((it) => it.supportsOpenApi()) : false),
  authorise: () => whenRegistered((it) => it.authorise('snsapi_userinfo', '')),
  shareWebPage: (page) => whenRegistered((it) => it.shareWebPage(page)),
  shareMiniProgram: (card) => whenRegistered((it) => it.shareMiniProgram(card)),
  launchMiniProgram: (program) => whenRegistered((it) => it.launchMiniProgram(program)),
  openCustomerService: (chat) => whenRegistered((it) => it.openCustomerService(chat)),
  openChat: (value) => whenRegistered((it) => it.openChat(value)),
  pay: (payment) => whenRegistered((it) => it.pay(payment)),
};
