import { useEffect, useEffectEvent, useRef } from 'react';
import { type Loaded, useLoaded } from '../../../components/loading/useLoaded';
import { tellFailure } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { sameId } from '../../../models/ids';
import { onAppState } from '../../../platform/appState';
import type { OrderDetail } from '../../../services/gateway/orderRecords';
import { getNewPayOrdersDetail } from '../../../services/gateway/shop';
import { orderDetail } from '../../../services/orders';
import { isUnpaid } from './blocks';
import type { ListedOrderParams, PlacedOrderParams } from './params';
import { askPlacedOrder, isNothing, settlePayment } from './placedOrder';

/** The order server has it, not the gateway. */
export const isOnOrderServer = (params: PlacedOrderParams | ListedOrderParams) =>
  params.pageSource !== 'orderList' || sameId(params.source, 1);

const askListed = (params: ListedOrderParams) =>
  isOnOrderServer(params) ? orderDetail({ orderNumber: params.msg }) : getNewPayOrdersDetail({ orderNo: params.msg });

async function askPlaced(params: PlacedOrderParams, isFirst: boolean) {
  if (isFirst && !(await settlePayment(params))) return undefined;
  return askPlacedOrder(params.orderId);
}

/** The page's order. As long as there is none, or it counts as unpaid, it is asked for again when the student returns. */
export function useOrder() {
  const params = useParams<'OrderDetails'>();
  const wasAsked = useRef(false);
  const number = params.pageSource === 'orderList' ? params.msg : params.orderId;
  const order: Loaded<OrderDetail> = useLoaded(
    () => {
      const isFirst = !wasAsked.current;
      wasAsked.current = true;
      return params.pageSource === 'orderList' ? askListed(params) : askPlaced(params, isFirst);
    },
    [number],
    // What stays on the page would read as the newest state.
    { onFailure: (reply, error) => order.data && tellFailure('刷新失败，')(reply, error) },
  );
  const { data, reload } = order;

  const isOpen = !data || isNothing(data) || isUnpaid(data);
  const loadAgain = useEffectEvent(reload);
  useEffect(() => (isOpen ? onAppState((state) => state === 'active' && loadAgain()) : undefined), [isOpen]);
  return order;
}
