import { ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';
import { currencyDate } from '../../../core/dates';
import { couponLabel } from '../../../core/goods';
import { tellFailure } from '../../../core/messages';
import { os } from '../../../platform/os';
import type { UserCoupon } from '../../../services/gateway/coupons';
import { getUserCoupons } from '../../../services/gateway/shop';

const states: Record<string, string> = { 0: '未使用', 1: '已使用', 2: '已失效', 3: '已失效' };
const tellUnanswered = tellFailure('获取优惠券列表数据失败！---');

/** 我的优惠券: all coupons that the student has, used and expired ones too. */
export function MyCouponList() {
  const coupons = useLoaded(() => getUserCoupons({ platform: os === 'ios' ? 2 : 1 }), [], {
    onFailure: (reply, error) => !reply && tellUnanswered(reply, error),
  });
  return (
    <WhenLoaded empty={<DefContents msg="暂无优惠券！" />} failedIsEmpty loaded={coupons}>
      {(list) => (
        <ScrollView contentContainerStyle={styles.page}>
          {list.map((coupon) => (
            <Coupon coupon={coupon} key={coupon.id} />
          ))}
        </ScrollView>
      )}
    </WhenLoaded>
  );
}

function Coupon({ coupon }: { coupon: UserCoupon }) {
  const { coupon_title, introduce, receive_time, expire_time, coupon_status } = coupon;
  const state = coupon_status == null ? undefined : states[String(coupon_status)];
  const isPast = Number(coupon_status) > 1;
  const label = couponLabel(coupon, { sign: '¥' });
  const color = isPast ? colors.textFaint : '#FF3333';
  return (
    <View style={styles.card}>
      <View style={styles.worth}>
        {label && (
          <Label numberOfLines={1} style={[styles.unit, { color }]}>
            {label.sign}
            <Label style={styles.number}>{label.worth}</Label>
            {label.unit}
          </Label>
        )}
        <Label style={styles.condition}>{label?.condition}</Label>
      </View>
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.title}>
          {coupon_title}
        </Label>
        <Label style={styles.faint}>{introduce}</Label>
        {receive_time && expire_time ? (
          <Label style={styles.faint}>
            {currencyDate(receive_time, 9)} - {currencyDate(expire_time, 9)}
          </Label>
        ) : null}
      </View>
      {state && <Label style={[styles.state, state === '未使用' && styles.unused]}>{state}</Label>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(15), gap: size(12) },
  card: {
    minHeight: size(96),
    paddingVertical: size(22),
    paddingRight: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(8),
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  worth: { width: size(110), alignItems: 'center', gap: size(4) },
  unit: { fontSize: font(14), fontWeight: 'bold' },
  number: { fontSize: font(26) },
  condition: { fontSize: font(11), color: colors.textFaint },
  texts: { flex: 1, gap: size(6) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(11), lineHeight: font(16), color: colors.textFaint },
  state: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: size(8),
    borderBottomRightRadius: size(8),
    fontSize: font(10),
    lineHeight: size(18),
    color: colors.textFaint,
    backgroundColor: colors.line,
    overflow: 'hidden',
  },
  unused: { color: '#FF1414', backgroundColor: '#FFECEC' },
});
