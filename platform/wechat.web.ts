import { noted } from './noted.web';
import { playPayment } from './playedPayment.web';
import type { WeChat } from './wechat';

/**
 * The browser's WeChat: installed with `?wechat=yes`; `?wechat=refuses` is installed too, but its user
 * declines whatever is asked. A mini program gives the number of what was recorded in it, 1 for nothing.
 */
const mode = new URLSearchParams(globalThis.location?.search).get('wechat');
const installed = mode === 'yes' || mode === 'refuses';

async function ask(call: string, details?: object) {
  if (!installed) throw new Error('WeChat is not installed');
  noted('wechat', call, details);
  return { errCode: mode === 'refuses' ? -2 : 0 };
}

export const wechat: WeChat = {
  register: async () => true,
  isInstalled: async () => installed,
  supportsOpenApi: async () => installed,
  async authorise() {
    const { errCode } = await ask('authorise');
    if (errCode) throw new Error('The user refused');
    return `code-${Date.now()}`;
  },
  shareWebPage: (page) => ask('shareWebPage', page),
  shareMiniProgram: (card) => ask('shareMiniProgram', card),
  async launchMiniProgram(program) {
    const { errCode } = await ask('launchMiniProgram', program);
    return { extMsg: errCode ? '1' : '12' };
  },
  async openCustomerService(chat) {
    await ask('openCustomerService', chat);
  },
  async openChat(value) {
    await ask('openChat', { value });
  },
  async pay(payment) {
    const { errCode } = await ask('pay', payment);
    const isPaid = !errCode && (await playPayment('wechat', { prepayId: payment.prepayId }));
    return { errCode: isPaid ? 0 : -2 };
  },
};
