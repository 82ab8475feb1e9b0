import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { useParams } from '../../../core/navigation';
import { NoResult } from './NoResult';
import { OrderPage } from './OrderPage';
import { isNothing } from './placedOrder';
import { useOrder } from './useOrder';

/** 订单详情: an order of the list, or one that has just been placed. */
export function OrderDetails() {
  const isPlaced = useParams<'OrderDetails'>().pageSource === 'orderStatus';
  const order = useOrder();
  return (
    <WhenLoaded
      empty={<NoResult onRetry={order.reload} />}
      failedIsEmpty={isPlaced}
      isEmpty={(found) => isNothing(found)}
      loaded={order}
    >
      {(found) => <OrderPage isReloading={order.state === 'loading'} order={found} reload={order.reload} />}
    </WhenLoaded>
  );
}
