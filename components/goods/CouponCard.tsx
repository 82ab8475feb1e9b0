/*
 * Draws a coupon as a row: its worth on the left, its texts in the middle, and after them whatever
 * the page passes as children. `couponLabel` turns the coupon into sign, worth, unit and
 * condition; where it gives nothing, the left column stays without a figure. The dates appear only
 * when both are there.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { currencyDate } from '../../core/dates';
import { couponLabel } from '../../core/goods';
import type { UserCoupon } from '../../services/coupons';
import type { Count } from '../../services/records';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

interface CouponCardProps {
  coupon: UserCoupon;
  /** The most that a discount takes off, where that isn't its `reduce_price`. */
  most?: Count | null;
  /** It can no longer be used. */
  isPast?: boolean;
  /**
   * Applied after the card's own style, so a page can replace its padding or background.
   */
  style?: StyleProp<ViewStyle>;
  /** What else the page has to say or to offer. */
  children?: ReactNode;
}

/** A coupon of the student: what it is worth, what it is called, and how long it holds. */
export function CouponCard({ coupon, most, isPast, style, children }: CouponCardProps) {
  const { coupon_title, introduce, receive_time, expire_time } = coupon;
  // A `most` of 0 is passed on as 0; only null or undefined gives way to `reduce_price`.
  const label = couponLabel(coupon, { sign: '¥', most: most ?? coupon.reduce_price });
  return (
    <View style={[styles.card, style]}>
      <View style={styles.worth}>
        {label && (
          <Label numberOfLines={1} style={[styles.unit, isPast && styles.past]}>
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
      {children}
    </View>
  );
}

/**
 * `worth` has a fixed width, so the titles of cards below each other begin at the same place. The
 * introduction has no limit of lines, and the card grows with it beyond its `minHeight`.
 */
const styles = StyleSheet.create({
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
  unit: { fontSize: font(14), fontWeight: 'bold', color: colors.alert },
  past: { color: colors.textFaint },
  number: { fontSize: font(26) },
  condition: { fontSize: font(11), color: colors.textFaint },
  texts: { flex: 1, gap: size(6) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(11), lineHeight: font(16), color: colors.textFaint },
});
