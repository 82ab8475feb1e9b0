/*
 * Puts together the page on which an order is checked and paid. `useConfirmation` supplies the
 * order, the choices and the prices, and `useOrdering` takes that whole result together with the
 * chosen channel and returns `place`. The page itself keeps just the channel and which popup is
 * open. Goods that are delivered pass through the address check before `place` runs; everything
 * else is placed directly from the pay bar.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormFields } from '../../../components/FormFields';
import { FailedPage } from '../../../components/loading/FailedPage';
import { size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { routerNavigate } from '../../../core/pages';
import { isGranted } from '../../../models/app/rights';
import { alipay } from '../../../platform/alipay';
import { AddressCheckPopup } from './AddressCheckPopup';
import { CouponRow } from './CouponRow';
import { CouponSheet } from './CouponSheet';
import { OrderAddressBlock } from './OrderAddressBlock';
import { OrderGoodsCard } from './OrderGoodsCard';
import { PayBar } from './PayBar';
import { PayMethodList } from './PayMethodList';
import type { Channel } from './paying';
import { useConfirmation } from './useConfirmation';
import { useOrdering } from './useOrdering';

/** 订单确认: what is ordered, where it is sent, what it costs, and how it is paid. */
export function OrderConfirm() {
  useEffect(() => alipay.setReturnScheme(), []);
  const confirmation = useConfirmation();
  const { order, choices, prices, hasFailed, isReady, retry, chooseCoupon } = confirmation;
  const [channel, setChannel] = useState<Channel>(1);
  // One value for both popups, so they can't be open at the same time and `close` serves either.
  const [opened, setOpened] = useState<'coupons' | 'addressCheck'>();
  const { isOrdering, place } = useOrdering(confirmation, channel);
  const close = () => setOpened(undefined);
  const isSent = isGranted(order?.need_express);
  const address = choices.delivery?.address;

  // Also called from the address check, which is why it closes first; otherwise that popup would
  // still be open on return. With an address it leads to the list, without one straight to the
  // form for a new default address.
  function goAddress() {
    close();
    if (address) routerNavigate('AddressList', { addressDic: address, pageType: 'orderConfirm' }, '收货地址');
    else routerNavigate('EditAddress', { pageType: 'AddressList', isDefaultAddress: true }, '编辑地址');
  }

  // Without delivery the order is placed at once. With delivery a missing address stops it with a
  // toast, and an existing one has to be confirmed in the popup.
  function purchaseBuy() {
    if (!isSent) return place();
    if (address) setOpened('addressCheck');
    else showToast({ msg: '请先完善您的收货地址！' });
  }

  // Stands below the hooks, because they must run in the same order on every render.
  if (hasFailed) return <FailedPage onRetry={retry} />;
  return (
    <View style={styles.page}>
      <ScrollView>
        <FormFields isSending={isOrdering} style={styles.content}>
          {isSent && <OrderAddressBlock address={address} onPress={goAddress} />}
          {order && (
            <CouponRow
              discount={prices.discount}
              onPress={order.coupons.length > 0 ? () => setOpened('coupons') : undefined}
            />
          )}
          <OrderGoodsCard order={order} prices={prices} />
          <PayMethodList channel={channel} onChoose={setChannel} />
        </FormFields>
      </ScrollView>
      <PayBar amount={prices.total} isBusy={!isReady || isOrdering} onPay={purchaseBuy} />
      {order && (
        <CouponSheet
          chosen={choices.coupon}
          coupons={order.coupons}
          onChoose={chooseCoupon}
          onClose={close}
          visible={opened === 'coupons'}
        />
      )}
      <AddressCheckPopup
        onChange={goAddress}
        onClose={close}
        onPay={() => {
          // `place` knows nothing of the popup, so it has to be closed here, or it would still
          // cover the page if the payment fails and the page stays.
          close();
          place();
        }}
        visible={opened === 'addressCheck'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: size(15), gap: size(12) },
});
