/*
 * Lists the coupons of an order in a sheet, with a radio mark on each card and the current
 * discount above them. The choice is the parent's: a tap on a mark reports the coupon through
 * `onChoose`, and the sheet changes only when a new `chosen` comes back. Choosing doesn't close
 * it; the way back and a tap outside do, through `onClose`.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { Sheet } from '../../../components/dialogs/Sheet';
import { CouponCard } from '../../../components/goods/CouponCard';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { OrderCoupon } from '../../../services/ordering';

interface CouponSheetProps {
  visible: boolean;
  coupons: readonly OrderCoupon[];
  /**
   * If this is missing, the discount reads 0 and no mark is checked.
   */
  chosen?: OrderCoupon;
  onChoose: (coupon: OrderCoupon) => void;
  onClose: () => void;
}

/** The coupons for an order; one of them is always chosen. */
export const CouponSheet = ({ visible, coupons, chosen, onChoose, onClose }: CouponSheetProps) => (
  <Sheet onBack={onClose} onOutside={onClose} style={styles.sheet} visible={visible}>
    <Label accessibilityRole="header" style={styles.title}>
      优惠券
    </Label>
    <ScrollView contentContainerStyle={styles.list}>
      <Label style={styles.chosen}>
        您已选中优惠券1张，共可抵用<Label style={styles.discount}>¥{chosen?.reduce_price || 0}</Label>
      </Label>
      {coupons.map((coupon) => (
        <CouponCard coupon={coupon} key={coupon.id} most={coupon.max_reduce_price}>
          <Mark isChosen={sameId(coupon.id, chosen?.id)} name={coupon.coupon_title} onPress={() => onChoose(coupon)} />
        </CouponCard>
      ))}
    </ScrollView>
  </Sheet>
);

/**
 * A chosen mark is disabled, so a choice can be moved to another coupon but not taken back. The
 * picture is only 18 wide; the slop of 14 on either side makes the target 46. Both images are
 * spelled out because the bundler needs literal paths in `require`.
 */
const Mark = ({ isChosen, name, onPress }: { isChosen: boolean; name?: string; onPress: () => void }) => (
  <PressArea
    accessibilityLabel={`选择${name ?? ''}`}
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={isChosen}
    hitSlop={size(14)}
    onPress={onPress}
  >
    <Image
      source={
        isChosen
          ? require('../../../app/assets/images/my/switch_icon.png')
          : require('../../../app/assets/images/my/switch_icon_bg.png')
      }
      style={styles.mark}
    />
  </PressArea>
);

/**
 * Beyond the maximum height the list scrolls, while the title, which stands outside the scroll
 * view, stays in place.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: size(400), backgroundColor: colors.page },
  title: { paddingVertical: size(16), textAlign: 'center', fontSize: font(16), fontWeight: 'bold', color: colors.text },
  list: { paddingHorizontal: size(15), paddingBottom: size(15), gap: size(12) },
  chosen: { fontSize: font(13), color: colors.textSoft },
  discount: { color: colors.alert },
  mark: { width: size(18), height: size(18) },
});
