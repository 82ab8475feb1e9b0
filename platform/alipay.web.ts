import type { Alipay } from './alipay';
import { playPayment } from './playedPayment.web';

/** The answers of Alipay's server, and of the phone's Alipay, to who has paid and to who has not. */
const paid = { result: JSON.stringify({ alipay_trade_app_pay_response: { code: '10000' } }), resultStatus: '9000' };
const cancelled = { result: '', memo: '用户取消', resultStatus: '6001' };

export const alipay: Alipay = {
  isThere: true,
  setReturnScheme: () => {},
  pay: async (signedOrder) => ((await playPayment('alipay', { signedOrder })) ? paid : cancelled),
};
