import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroupGoods } from '../../../components/groupBuy/GroupGoods';
import { size } from '../../../components/theme';
import type { OrderDetail } from '../../../services/gateway/orderRecords';
import { OrderRefundModal } from '../afterSales/refund/OrderRefundModal';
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
  const [isRefundOpen, setRefundOpen] = useState(false);
  return (
    <>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {group && <GroupGoods groupon={group} onEnd={reload} onOpenShareModal={share.open} />}
        {stateCards(order).map((card) => (
          <StateView
            card={card}
            isReloading={isReloading}
            key={card.title}
            onRefund={() => setRefundOpen(true)}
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
