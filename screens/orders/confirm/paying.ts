import { arouseWeChat } from '../../../components/customerService';
import { showToast } from '../../../core/messages';
import { parse } from '../../../core/parse';
import { type AlipayReply, alipay } from '../../../platform/alipay';
import { answerOf } from '../../../platform/otherApp';
import { type WeChatReply, wechat } from '../../../platform/wechat';
import type { AlipayPayment, Payment, WechatPayment } from '../../../services/ordering';
import type { Count } from '../../../services/records';

// A payment has either surely failed, which is said, and the order page stays closed; or it gives true, and that page asks
// the school what is so. "Failed" would make somebody who has paid pay twice.

/** 1 WeChat, 2 Alipay. */
export type Channel = 1 | 2;

const failed = '支付失败';
const noService = '未检测到支付工具，请联系客服！';
const noOrder = '订单号丢失，请联系客服！';

interface Outcome {
  opensOrder: boolean;
  msg?: string;
}

const say = ({ opensOrder, msg }: Outcome) => {
  if (msg) showToast({ msg });
  return opensOrder;
};

export function wechatOutcome(reply?: Partial<WeChatReply>): Outcome {
  const isFailed = !!Number(reply?.errCode);
  return isFailed ? { opensOrder: false, msg: reply?.errStr || failed } : { opensOrder: true };
}

async function payByWechat(payment: WechatPayment) {
  const pay = () =>
    answerOf(
      wechat.pay({
        partnerId: payment.partnerid,
        prepayId: payment.prepayid,
        nonceStr: payment.noncestr,
        timeStamp: payment.timestamp,
        package: payment.package,
        sign: payment.sign,
      }),
    );
  const outcome = await arouseWeChat(async () => wechatOutcome(await pay()), {
    withoutAppId: noOrder,
    withoutWeChat: noService,
  });
  return !!outcome && say(outcome);
}

const paid = 10_000;

/** The code of Alipay's server, or `NaN` where it can't be read. */
function codeOf(result: string) {
  const told = parse(result) as { alipay_trade_app_pay_response?: { code?: Count } } | null;
  return Number(told?.alipay_trade_app_pay_response?.code);
}

/** States in which the student has paid, or may have: done, being processed, unknown. */
const unclear = [9000, 8000, 6004];

export function alipayOutcome({ result, memo, resultStatus }: AlipayReply = {}): Outcome {
  const code = result ? codeOf(result) : undefined;
  if (code === paid) return { opensOrder: true, msg: `支付成功${code}` };
  const isFailed = result ? !Number.isNaN(code) : !!resultStatus;
  if (!isFailed || unclear.includes(Number(resultStatus))) return { opensOrder: true };
  return { opensOrder: false, msg: result ? failed : `${failed}${memo ?? ''}${resultStatus}` };
}

async function payByAlipay({ order_str }: AlipayPayment) {
  if (!alipay.isThere) return say({ opensOrder: false, msg: noService });
  return say(alipayOutcome(await answerOf(alipay.pay(order_str))));
}

export function pay(payment: Payment | undefined, channel: Channel) {
  if (!payment?.order_no) return say({ opensOrder: false, msg: noOrder });
  return channel === 1 ? payByWechat(payment as WechatPayment) : payByAlipay(payment as AlipayPayment);
}
