import { within } from '../../../core/delay';
import { dispatch, getState } from '../../../core/store';
import { takeRights } from '../../../models/app/takeRights';
import { sameId } from '../../../models/ids';
import { searchGroupOrder, searchOrder } from '../../../services/ordering';
import { type OrderDetail, orderDetail } from '../../../services/orders';
import type { Id } from '../../../services/records';
import type { PlacedOrderParams } from './params';

/** How long the order server may take to find out about a payment. */
const patience = 5000;

/** An empty record: the school has none yet. */
export const isNothing = ({ order_no }: Pick<OrderDetail, 'order_no'>) => order_no === '';

export const isGroupBuy = ({ acType }: PlacedOrderParams) => sameId(acType, 1);

/** Asks how an order's payment stands. */
export const askPayment = ({ orderId, pay_channel, sales_source }: PlacedOrderParams) =>
  within(patience, searchOrder({ orderId, payChannel: pay_channel, salesSource: sales_source }));

export const askGroup = ({ orderId }: PlacedOrderParams) => searchGroupOrder({ order_no: orderId });

/** The number under which the order server has the order, once it has found out about the payment; nothing where it can't. */
export async function findNumber(params: PlacedOrderParams) {
  const reply = await (isGroupBuy(params) ? askGroup(params) : askPayment(params));
  return reply && (reply.data?.order_no || params.orderId);
}

/** The mall no longer offers what the student owns, and what he has opened is open on every page. */
function takePurchase({ status, series_info }: OrderDetail) {
  if (!sameId(status, 3)) return;
  const soft = series_info?.soft_id;
  const { currentMajor, majorWithSubjectMsg } = getState().app;
  const majors = majorWithSubjectMsg.map((major) => {
    const { id, softs } = major;
    if (!sameId(id, currentMajor.majorId)) return major;
    const isNew = soft && !softs.some((owned) => sameId(owned, soft));
    return { ...major, softs: isNew ? [...softs, String(soft)] : softs, rightsOf: null };
  });
  dispatch({ type: 'app/updateState', payload: { majorWithSubjectMsg: majors } });
  void takeRights();
}

/** The order itself, once it has been placed. */
export async function askPlacedOrder(orderNumber: Id) {
  const reply = await orderDetail({ orderNumber });
  if (reply?.data) takePurchase(reply.data);
  return reply;
}
