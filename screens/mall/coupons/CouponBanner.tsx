import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { timeParts, useCountdown } from '../../../components/useCountdown';
import { getTimeStamp, twoDigits } from '../../../core/dates';
import { picture } from '../../../core/settings';
import type { CouponClass } from '../../../services/coupons';
import { OfferStrip } from './OfferStrip';
import type { Offers } from './useOffers';

const separators = ['', ' 天 ', ' : ', ' : '];

/** The time until a claimed coupon runs out. */
function Countdown({ until, onEnd }: { until: number; onEnd: () => void }) {
  const { days, hours, minutes, seconds } = timeParts(useCountdown(until, onEnd));
  return (
    <View style={styles.countdown}>
      <Image source={{ uri: picture('/rn/app/mall/countdown.png') }} style={styles.icon} />
      <Label style={styles.title}>优惠券倒计时</Label>
      {[days, hours, minutes, seconds].map((value, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each part has its place.
        <View key={place} style={styles.part}>
          <Label style={place === 1 ? styles.days : styles.colon}>{separators[place]}</Label>
          <Label style={styles.box}>{twoDigits(value)}</Label>
        </View>
      ))}
    </View>
  );
}

/** What a claimed coupon leaves at the foot of the goods: its time, and a picture that uses it. */
export function CouponBanner({ coupon, offers }: { coupon: CouponClass; offers: Offers }) {
  const { offer, take, reload } = offers;
  const until = getTimeStamp(coupon.coupons[0]?.expire_time ?? '');
  return (
    <View>
      {!Number.isNaN(until) && <Countdown onEnd={reload} until={until} />}
      {offer.get_after_img ? (
        <OfferStrip
          accessibilityLabel="使用优惠券"
          onPress={() => take(coupon)}
          picture={offer.get_after_img}
          resizeMode="stretch"
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  countdown: {
    height: size(40),
    paddingHorizontal: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  icon: { width: size(20), height: size(20) },
  title: { flex: 1, marginLeft: size(6), fontSize: font(14), fontWeight: 'bold', color: colors.text },
  part: { flexDirection: 'row', alignItems: 'center' },
  days: { fontSize: font(13), color: colors.text },
  colon: { fontSize: font(13), color: '#FF3E20' },
  box: {
    minWidth: size(22),
    paddingHorizontal: size(3),
    borderRadius: size(3),
    fontSize: font(13),
    lineHeight: size(20),
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: '#FFFFFF',
    backgroundColor: '#FC3F43',
    overflow: 'hidden',
  },
});
