import { ScrollView, StyleSheet } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { CouponCard } from '../../../components/goods/CouponCard';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';
import { tellFailure } from '../../../core/messages';
import { os } from '../../../platform/os';
import { getUserCoupons, type UserCoupon } from '../../../services/coupons';

const states: Record<string, string> = { 0: '未使用', 1: '已使用', 2: '已失效', 3: '已失效' };
const tellUnanswered = tellFailure('获取优惠券列表数据失败！---');

/** 我的优惠券: all coupons that the student has, used and expired ones too. */
export function MyCouponList() {
  const coupons = useLoaded(() => getUserCoupons({ platform: os === 'ios' ? 2 : 1 }), [], {
    onFailure: (reply, error) => !reply && tellUnanswered(reply, error),
  });
  return (
    <WhenLoaded
      empty={<DefContents msg="暂无优惠券！" />}
      failedIsEmpty
      loaded={coupons}
      loading={<Loading msg="正在加载，请稍后！" />}
    >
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
  const { coupon_status } = coupon;
  const state = coupon_status == null ? undefined : states[String(coupon_status)];
  return (
    <CouponCard coupon={coupon} isPast={Number(coupon_status) > 1}>
      {state && <Label style={[styles.state, state === '未使用' && styles.unused]}>{state}</Label>}
    </CouponCard>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(15), gap: size(12) },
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
