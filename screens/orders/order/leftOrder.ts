import { delay } from '../../../core/delay';
import { showToast } from '../../../core/messages';
import type { Reply } from '../../../core/requests';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { OrderDetail } from '../../../services/orders';
import { isActivated, isUnpaid } from './blocks';
import type { PlacedOrderParams } from './params';
import { askPlacedOrder, findNumber, isNothing } from './placedOrder';

/** Before each try, in ms: the school may hear of a payment later than the student. */
const rests = [0, 3000, 10_000, 30_000];

async function askOrder(params: PlacedOrderParams) {
  const number = await findNumber(params);
  return number ? askPlacedOrder(number) : undefined;
}

/**
 * For a student who didn't wait for the page of his order, or for word of his payment there: opens what he has bought, and
 * tells him. What the page has asked for and not heard yet isn't asked for again.
 */
export async function followLeftOrder(params: PlacedOrderParams, asked?: Promise<Reply<OrderDetail>>) {
  const isStillIn = () => sameId(getState().app.user.id, params.userId);
  let coming = asked;
  for (const rest of rests) {
    await delay(rest);
    if (!isStillIn()) return;
    const order = (await (coming ?? askOrder(params)).catch(console.log))?.data;
    coming = undefined;
    if (!order || isNothing(order) || isUnpaid(order)) continue;
    if (!isStillIn()) return;
    return showToast({
      msg: `${isActivated(order) ? '激活成功' : '支付成功'}！可到“我的订单”中查看`,
      duration: 4000,
    });
  }
}
