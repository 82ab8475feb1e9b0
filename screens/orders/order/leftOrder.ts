import { delay } from '../../../core/delay';
import { showToast } from '../../../core/messages';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { isActivated, isUnpaid } from './blocks';
import type { PlacedOrderParams } from './params';
import { askPlacedOrder, findNumber, isNothing } from './placedOrder';

/** Before each try, in ms: the school may hear of a payment later than the student. */
const rests = [0, 3000, 10_000, 30_000];

async function askOrder(params: PlacedOrderParams) {
  const number = await findNumber(params);
  return number && (await askPlacedOrder(number))?.data;
}

/** For a student who didn't wait for the page of his order: opens what he has bought, and tells him. */
export async function followLeftOrder(params: PlacedOrderParams) {
  const { id } = getState().app.user;
  for (const rest of rests) {
    await delay(rest);
    if (!sameId(getState().app.user.id, id)) return;
    const order = await askOrder(params).catch(console.log);
    if (order && !isNothing(order) && !isUnpaid(order))
      return showToast({
        msg: `${isActivated(order) ? '激活成功' : '支付成功'}！可到“我的订单”中查看`,
        duration: 4000,
      });
  }
}
