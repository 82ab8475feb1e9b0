import { pageTitle } from '../../../core/pages';
import { type Reply, succeeded } from '../../../core/requests';
import { sendOnce } from '../../../core/sendOnce';
import { appConfig } from '../../../core/settings';
import { getState } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { os } from '../../../platform/os';
import {
  freeOrder,
  freeOrderWithExpress,
  type OrderConfirmation,
  type Payment,
  sendOrder,
  sendZeroOrder,
} from '../../../services/ordering';
import type { PlacedOrderParams } from '../order/params';
import type { Choices } from './choices';
import type { OrderConfirmParams } from './params';
import { type Channel, pay } from './paying';

export interface ToPlace {
  params: OrderConfirmParams;
  order: OrderConfirmation;
  choices: Choices;
  /** What is to be paid. */
  amount: number;
  channel: Channel;
}

const [groups, teams] = [4, 5];

const isAtOriginalPrice = ({ params }: ToPlace) => sameId(params.isOriginalPrice, 1);
const isForTeams = ({ order }: ToPlace) => sameId(order.market_type, teams);

/** Bought in a group, at its price. */
const isGroupBuy = (wanted: ToPlace) => sameId(wanted.order.market_type, groups) && !isAtOriginalPrice(wanted);

type Sent = Reply<Payment>;
type Body = ReturnType<typeof bodyOf>;

interface Way {
  send(body: Body): Promise<Sent>;
  /** Whatever the student has chosen. */
  onlyWechat?: boolean;
}

/** The ways to place an order: by whether it costs anything, and whether a team has earned it. */
const ways: Record<'free' | 'paid', Record<'usual' | 'earned', Way>> = {
  free: { usual: { send: sendZeroOrder }, earned: { send: freeOrder } },
  paid: { usual: { send: sendOrder }, earned: { send: freeOrderWithExpress, onlyWechat: true } },
};

function wayOf(wanted: ToPlace) {
  if (wanted.amount === 0) return ways.free[isForTeams(wanted) ? 'earned' : 'usual'];
  return ways.paid[isForTeams(wanted) && !isAtOriginalPrice(wanted) ? 'earned' : 'usual'];
}

function bodyOf(wanted: ToPlace) {
  const { params, order, choices, amount, channel } = wanted;
  const { user, access_token } = getState().app;
  const { coupon, delivery } = choices;
  const isSent = isGranted(order.need_express) && !!delivery;
  return {
    userid: user.id,
    goods_id: params.skuGoodId,
    token: access_token,
    sku_id: params.skuInfoId,
    ...(coupon?.coupon_code && { coupon_number: coupon.coupon_code }),
    pay_channel: amount === 0 ? '1' : `${channel}`,
    sales_source: os === 'ios' ? '27' : '22',
    ...(amount !== 0 && {
      app_id: appConfig.wechatAppId,
      ac_type: isGroupBuy(wanted) ? '1' : '0',
      is_new_version: 1,
    }),
    ...(isSent && { address_id: delivery.address.id }),
  };
}

const isRefused = (reply: Sent) => reply?.ret !== undefined && !succeeded(reply);

/**
 * An order names the token itself: refused with one that was renewed on its way, it goes out again with the new one, but
 * never for somebody else who has signed in meanwhile.
 */
async function send(way: Way, wanted: ToPlace) {
  const body = bodyOf(wanted);
  const reply = await way.send(body);
  const { access_token, user } = getState().app;
  const isOutdated = access_token !== null && access_token !== body.token && sameId(user.id, body.userid);
  return isRefused(reply) && isOutdated ? way.send(bodyOf(wanted)) : reply;
}

/** What is free counts as soon as it is ordered; an order that nobody pays is none. */
function sendOf(way: Way, wanted: ToPlace) {
  const { userid, goods_id, sku_id } = bodyOf(wanted);
  if (wanted.amount !== 0) return send(way, wanted);
  return sendOnce(`goods ${goods_id} of ${userid}`, { sku_id }, () => send(way, wanted));
}

/**
 * Places an order and has it paid, while the student is still there. Gives how the order's page is opened, or nothing where
 * the order stays unpaid, which has been said. Rejects where nobody knows whether the school has taken it.
 */
export async function placeOrder(wanted: ToPlace, isStillThere: () => boolean): Promise<Reply<PlacedOrderParams>> {
  const { params, amount, channel } = wanted;
  const way = wayOf(wanted);
  const { userid, pay_channel, sales_source } = bodyOf(wanted);
  const reply = await sendOf(way, wanted);
  // Without a token nothing was sent.
  if (!reply) return undefined;
  if (isRefused(reply)) return { ret: reply.ret, msg: reply.msg };

  const isFree = amount === 0;
  const orderId = reply.data?.order_no;
  if (reply.ret === undefined || (isFree && !orderId)) throw new Error('No clear answer to an order');
  if (!isFree && !(isStillThere() && (await pay(reply.data, way.onlyWechat ? 1 : channel)))) return { ret: 200 };
  return {
    ret: 200,
    data: {
      price: amount,
      orderId: orderId ?? '',
      userId: userid,
      pay_channel: isFree ? pay_channel : Number(pay_channel),
      sales_source: isFree ? sales_source : Number(sales_source),
      goods_id: params.goodsId,
      acType: isGroupBuy(wanted) ? 1 : 0,
      pageSource: 'orderStatus',
      sensorsdataparams: pageTitle('订单状态'),
    },
  };
}
