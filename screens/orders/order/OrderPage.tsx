import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroupGoods } from '../../../components/groupBuy/GroupGoods';
import { size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import type { OrderDetail } from '../../../services/orders';
import { OrderRefundModal } from '../afterSales/refund/OrderRefundModal';
import { tellSuspended } from '../tellSuspended';
import { contactCards, openGroup, stateCards } from './blocks';
import { ContactView } from './ContactView';
import { OpenedCourse } from './OpenedCourse';
import { OrderInfo } from './OrderInfo';
import { StateView } from './StateView';
import { useGroupShare } from './useGroupShare';

interface OrderPageProps {
  order: OrderDetail;
  isReloading: boolean;
  reload: () => void;
}

export function OrderPage({ order, isReloading, reload }: OrderPageProps) {
  const group = openGroup(order);
  const share = useGroupShare({
    group,
    title: group?.share_title,
    description: group?.share_desc,
    thumbnail: group?.share_image,
  });
  const params = useParams<'OrderDetails'>();
  const [isRefundOpen, setRefundOpen] = useState(false);

  /** A refund that was asked for before shows how far it is. */
  function openRefund() {
    const isNew = order.refund_status == null;
    if (isNew && params.pageSource === 'orderList' && params.isSuspended) tellSuspended();
    else setRefundOpen(true);
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {group && <GroupGoods groupon={group} onEnd={reload} onOpenShareModal={share.open} />}
        {stateCards(order).map((card) => (
          <StateView
            card={card}
            isReloading={isReloading}
            key={card.title}
            onRefund={openRefund}
            onReload={reload}
            order={order}
          />
        ))}
        {contactCards(order).map((card) => (
          <ContactView card={card} key={card.title} />
        ))}
        <OpenedCourse order={order} />
        <OrderInfo order={order} />
      </ScrollView>
      {share.panel}
      {isRefundOpen && (
        <OrderRefundModal clickRefundModal={() => setRefundOpen(false)} getOrderList={reload} nowData={order} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: size(15), gap: size(12), alignItems: 'center' } });
