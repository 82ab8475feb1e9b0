import { Image, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { push, useParams } from '../../../core/navigation';
import { screenW } from '../../../core/screen';
import { dispatch } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getChatUrl } from '../../../services/goods';
import { GroupResult } from './GroupResult';
import { NoResult } from './NoResult';
import { askPayment, askPlacedOrder, isGroupBuy } from './placedOrder';
import { openOrder, study } from './waysOn';

/** 订单状态: what has come of a payment. No page leads here: from a payment it goes on to `OrderDetails`. */
export const PayStatus = () => (isGroupBuy(useParams<'PayStatus'>()) ? <GroupResult /> : <PaymentResult />);

function PaymentResult() {
  const params = useParams<'PayStatus'>();
  const payment = useLoaded(() => askPayment(params), [params.orderId]);
  return (
    <WhenLoaded
      empty={<NoResult onRetry={payment.reload} />}
      failedIsEmpty
      isEmpty={({ trade_state }) => !trade_state}
      loaded={payment}
      loading={<Loading msg="正在查询订单信息..." />}
    >
      {({ trade_state }) =>
        Number(params.price) === 0 || trade_state === 'SUCCESS' ? <Succeeded /> : <Failed onReload={payment.reload} />
      }
    </WhenLoaded>
  );
}

function Succeeded() {
  const { orderId, price } = useParams<'PayStatus'>();
  const { data: order } = useLoaded(() => askPlacedOrder(orderId), [orderId]);
  const isOpened = sameId(order?.status, 3);
  const isStuck = sameId(order?.status, 4);
  return (
    <View>
      <Image source={require('../../../app/assets/images/order/succeeded.png')} style={styles.banner} />
      <Label style={styles.text}>
        本次支付{'\u3000'}
        <Label style={styles.price}>¥{price}</Label>
      </Label>
      <View style={styles.ways}>
        {(isOpened || isStuck) && (
          <Way color="#FF9900" icon="san-dingdan" name="查看订单" onPress={() => openOrder(orderId)} />
        )}
        {isOpened && <Way color={colors.brand} icon="san-bofanganniu" name="立即学习" onPress={study} />}
      </View>
      {isStuck && (
        <Label style={styles.note}>
          课程绑定失败，请联系客服绑定课程继续学习{'\u3000 '}
          <ServiceLink />
        </Label>
      )}
    </View>
  );
}

const Way = ({ icon, color, name, onPress }: { icon: IconName; color: string; name: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.way}>
    <IconFont color={color} name={icon} size={20} />
    <Label style={styles.wayName}>{name}</Label>
  </PressArea>
);

const Failed = ({ onReload }: { onReload: () => void }) => (
  <View>
    <Image source={require('../../../app/assets/images/order/failed.png')} style={styles.banner} />
    <Label style={styles.text}>
      购买失败, 请
      <ServiceLink />
    </Label>
    <PressArea onPress={onReload} style={styles.reload}>
      <Label style={styles.reloadText}>如已付款，请刷新</Label>
    </PressArea>
  </View>
);

/** Leads to the customer service of what was bought, once its address is known. */
function ServiceLink() {
  const { goods_id } = useParams<'PayStatus'>();
  const { data } = useLoaded(() => getChatUrl({ good_id: goods_id, type: 1 }), [goods_id]);
  function consult() {
    if (!data?.newLink) return;
    rnSensorsAnalytics('UserConsult', { original_page: '支付失败' });
    dispatch(push('webview', { type: 'goods', routeName: '咨询', path: data.newLink }));
  }
  return (
    <Label accessibilityRole="link" onPress={consult} style={styles.link}>
      联系客服
    </Label>
  );
}

const styles = StyleSheet.create({
  banner: { width: screenW, height: 0.213 * screenW },
  text: { marginTop: size(24), fontSize: font(15), color: colors.text, textAlign: 'center' },
  price: { fontSize: font(20), fontWeight: 'bold', color: colors.alert },
  ways: { marginTop: size(24), flexDirection: 'row', justifyContent: 'space-evenly' },
  way: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  wayName: { fontSize: font(15), color: colors.text },
  note: { marginTop: size(16), marginHorizontal: size(20), fontSize: font(12), color: colors.textFaint },
  link: { color: colors.alert },
  reload: { minHeight: 44, marginTop: size(12), alignItems: 'center', justifyContent: 'center' },
  reloadText: { fontSize: font(14), color: colors.brand },
});
