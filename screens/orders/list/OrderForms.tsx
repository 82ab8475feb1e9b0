import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useRenewal } from '../../../components/loading/useRenewal';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import { getNewPayOrders, type ListedOrder } from '../../../services/orders';
import { OrderRefundModal } from '../afterSales/refund/OrderRefundModal';
import { tellSuspended } from '../tellSuspended';
import { NoOrders } from './NoOrders';
import { OrderCard } from './OrderCard';
import { openers, openOrder } from './openers';
import { hasRebuild, isSuspended, type OrderButton } from './orderButtons';
import { RebuildResult } from './RebuildResult';

/** All orders of the student, each with what he can do about it. */
export function OrderForms() {
  const userId = useSelector((state) => state.app.user.id);
  const orders = useLoaded(() => getNewPayOrders({ userId }), [userId]);
  useRenewal(!!orders.data?.length, orders.reload);
  /** The order whose further buttons are shown. */
  const [unfolded, setUnfolded] = useState<string>();
  const [refund, setRefund] = useState<ListedOrder>();
  const [rebuild, setRebuild] = useState<ListedOrder>();

  const toggle = ({ order_no }: ListedOrder) => setUnfolded((before) => (before ? undefined : order_no));
  function open(order: ListedOrder) {
    setUnfolded(undefined);
    openOrder(order);
  }
  function press(order: ListedOrder, { action, isPaused }: OrderButton) {
    setUnfolded(undefined);
    if (isPaused && isSuspended(order)) tellSuspended();
    else if (action === 'refund') setRefund(order);
    else if (action === 'rebuild' && hasRebuild(order)) setRebuild(order);
    else openers[action](order);
  }

  return (
    <WhenLoaded empty={<NoOrders />} loaded={orders}>
      {(list) => (
        <>
          <SpacedList
            contentContainerStyle={styles.list}
            data={list}
            keyExtractor={({ order_no }) => order_no}
            renderItem={({ item: order, index }) => (
              <OrderCard
                isFirst={index === 0}
                isUnfolded={unfolded === order.order_no}
                onMore={toggle}
                onOpen={open}
                onPress={press}
                order={order}
              />
            )}
            showsVerticalScrollIndicator={false}
            space={size(12)}
          />
          {refund && (
            <OrderRefundModal
              clickRefundModal={() => setRefund(undefined)}
              getOrderList={orders.reload}
              nowData={refund}
            />
          )}
          {rebuild && <RebuildResult {...rebuild.rebuild_apply} onClose={() => setRebuild(undefined)} />}
        </>
      )}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({ list: { padding: size(15) } });
