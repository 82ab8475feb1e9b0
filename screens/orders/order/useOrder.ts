import { useEffect, useEffectEvent, useRef } from 'react';
import { type Loaded, useLoaded } from '../../../components/loading/useLoaded';
import { tellFailure } from '../../../core/messages';
import { useFrontCheck, useParams } from '../../../core/navigation';
import type { Reply } from '../../../core/requests';
import { takeRights } from '../../../models/app/takeRights';
import { sameId } from '../../../models/ids';
import { onAppState } from '../../../platform/appState';
import { getNewPayOrdersDetail, type OrderDetail, orderDetail } from '../../../services/orders';
import type { Id } from '../../../services/records';
import { isActivated, isForming, isUnpaid } from './blocks';
import { followLeftOrder } from './leftOrder';
import type { ListedOrderParams, PlacedOrderParams } from './params';
import { askPlacedOrder, findNumber, isNothing } from './placedOrder';

/** The order server has it, not the gateway. */
export const isOnOrderServer = (params: PlacedOrderParams | ListedOrderParams) =>
  params.pageSource !== 'orderList' || sameId(params.source, 1);

async function askListed(params: ListedOrderParams) {
  if (!isOnOrderServer(params)) return getNewPayOrdersDetail({ orderNo: params.msg });
  const reply = await orderDetail({ orderNumber: params.msg });
  // The school may have heard of the payment only after the rights were last asked for.
  if (reply?.data && isActivated(reply.data)) void takeRights();
  return reply;
}

/**
 * The page's order. As long as there is none, it counts as unpaid or friends can join its group, it is asked for again when
 * the student returns.
 */
export function useOrder() {
  const params = useParams<'OrderDetails'>();
  /** Of an order that has just been placed, from when it was asked for. */
  const placed = useRef<Id>(undefined);
  /** The newest request. */
  const asked = useRef<Promise<Reply<OrderDetail>>>(undefined);
  const isInFront = useFrontCheck();

  async function askPlaced(payment: PlacedOrderParams) {
    if (placed.current !== undefined) return askPlacedOrder(placed.current);
    placed.current = payment.orderId;
    const number = await findNumber(payment);
    if (number === undefined) return undefined;
    placed.current = number;
    return askPlacedOrder(number);
  }

  const order: Loaded<OrderDetail> = useLoaded(
    () => {
      asked.current = params.pageSource === 'orderList' ? askListed(params) : askPlaced(params);
      return asked.current;
    },
    [params.pageSource === 'orderList' ? params.msg : params.orderId],
    // What stays on the page would read as the newest state.
    { onFailure: (reply, error) => order.data && tellFailure('刷新失败，')(reply, error) },
  );
  const { state, data, reload, isAwaited } = order;

  const isUnsettled = !data || isNothing(data) || isUnpaid(data);
  // The first answer waits for word of the payment; one that was asked for meanwhile would replace it without.
  const isOpen = !isAwaited && (isUnsettled || isForming(data));
  // The school may hear of the payment only when he has gone. A page that is still in front was only reloaded, in development.
  const leave = useEffectEvent(() => {
    if (!isUnsettled || params.pageSource === 'orderList' || isInFront()) return;
    void followLeftOrder(params, state === 'loading' ? asked.current : undefined);
  });
  useEffect(() => () => leave(), []);
  const loadAgain = useEffectEvent(reload);
  useEffect(() => (isOpen ? onAppState((state) => state === 'active' && loadAgain()) : undefined), [isOpen]);
  return order;
}
