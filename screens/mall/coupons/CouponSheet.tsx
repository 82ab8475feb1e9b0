import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { openWorkWeChatUrl } from '../../../components/customerService';
import { Sheet } from '../../../components/dialogs/Sheet';
import { Gradient } from '../../../components/Gradient';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { currencyDate } from '../../../core/dates';
import { couponLabel } from '../../../core/goods';
import { picture } from '../../../core/settings';
import type { CouponClass } from '../../../services/coupons';
import type { OwnCoupon } from '../../../services/goodsDetail';
import { receivedOf } from './offer';
import type { Offers } from './useOffers';

const red = '#E76039';
const past = '#999999';

const buttons: Record<number, { text: string; fill: readonly [string, string] }> = {
  0: { text: '立即领取', fill: ['#FFB265', '#FF4A24'] },
  1: { text: '立即使用', fill: ['#EA5744', '#EA5744'] },
};
const expired = { text: '已过期', fill: [past, past] } as const;

/** How long a coupon holds. */
export function validityOf({ limited_days, fixed_limited_start, fixed_limited_end }: CouponClass) {
  if (filterDataisNull(limited_days)) return `领取后${limited_days}天到期`;
  return [fixed_limited_start, fixed_limited_end]
    .map((date) => currencyDate(date, 9))
    .filter(Boolean)
    .join(' - ');
}

/** The coupons for the goods. */
export function CouponSheet({ offers, onConsult }: { offers: Offers; onConsult: () => void }) {
  const { opened, ownCoupon, offer, closeList, close, take, isClaiming } = offers;
  const takeOwn = ({ link }: OwnCoupon) => {
    close();
    if (link) openWorkWeChatUrl('goods', link, '咨询');
    else onConsult();
  };
  return (
    <Sheet
      dim={0.8}
      onBack={closeList}
      onOutside={closeList}
      opensItself
      style={styles.sheet}
      visible={opened === 'list'}
    >
      <Gradient colors={['#F7E7E3', '#FFFFFF']} end={{ x: 0, y: 1 }} style={styles.head}>
        <Image resizeMode="contain" source={{ uri: picture('/rn/app/mall/couponHead.png') }} style={styles.picture} />
        <Label accessibilityRole="header" style={styles.title}>
          可用优惠券
        </Label>
      </Gradient>
      <ScrollView contentContainerStyle={styles.list}>
        {ownCoupon ? (
          <Own coupon={ownCoupon} onUse={() => takeOwn(ownCoupon)} />
        ) : (
          offer.coupon_classes.map((coupon) => (
            <Row coupon={coupon} isBusy={isClaiming(coupon)} key={coupon.id} onPress={() => take(coupon)} />
          ))
        )}
      </ScrollView>
    </Sheet>
  );
}

function Row({ coupon, isBusy, onPress }: { coupon: CouponClass; isBusy: boolean; onPress: () => void }) {
  const received = receivedOf(coupon);
  const label = couponLabel(coupon);
  const worth = label && label.sign + label.worth + label.unit;
  const color = received === 2 ? past : red;
  const { text, fill } = buttons[received] ?? expired;
  const background = `/rn/app/mall/${received === 2 ? 'couponPast' : 'coupon'}.png`;
  return (
    <OnPicture source={{ uri: picture(background) }} style={styles.row}>
      <View style={styles.worth}>
        <Label numberOfLines={1} style={[styles.large, { color }]}>
          {worth}
        </Label>
        <Label style={[styles.small, { color }]}>{label?.condition}</Label>
      </View>
      <View style={styles.texts}>
        {coupon.title ? (
          <Label numberOfLines={1} style={styles.name}>
            {coupon.title}
          </Label>
        ) : null}
        <Label numberOfLines={1} style={styles.validity}>
          {validityOf(coupon)}
        </Label>
      </View>
      <Use fill={fill} isBusy={isBusy} name={coupon.title || worth} onPress={onPress} text={text} />
    </OnPicture>
  );
}

/** The coupon that belongs to the goods themselves. */
const Own = ({ coupon, onUse }: { coupon: OwnCoupon; onUse: () => void }) => (
  <>
    <OnPicture source={{ uri: picture('/rn/app/mall/ownCoupon.png') }} style={[styles.row, styles.own]}>
      <View style={styles.texts}>
        {coupon.name ? (
          <>
            <Label numberOfLines={1} style={styles.name}>
              {coupon.name}
            </Label>
            <Label numberOfLines={1} style={styles.validity}>
              {coupon.exprie_desc}
            </Label>
          </>
        ) : null}
      </View>
      {coupon.discount_rel ? (
        <Label style={[styles.large, { color: red }]}>￥{Number(coupon.discount_rel) || coupon.discount_rel}</Label>
      ) : null}
      {coupon.link !== undefined && <Use fill={['#FFB265', '#FF4A24']} onPress={onUse} text="立即使用" />}
    </OnPicture>
    {coupon.use_desc ? <Label style={styles.rules}>{coupon.use_desc}</Label> : null}
  </>
);

interface UseProps {
  text: string;
  /** Of the coupon, where there are several. */
  name?: string;
  fill: readonly [string, string];
  /** It has been pressed, and the school hasn't answered yet. */
  isBusy?: boolean;
  onPress: () => void;
}

const Use = ({ text, name, fill, isBusy, onPress }: UseProps) => (
  <PressArea
    accessibilityLabel={name && !isBusy ? `${text}：${name}` : undefined}
    hitSlop={reach(size(26))}
    onPress={onPress}
    style={styles.button}
  >
    <Gradient colors={fill} style={styles.fill}>
      {isBusy ? <Spinner color="#FFFFFF" says="正在领取" /> : <Label style={styles.buttonText}>{text}</Label>}
    </Gradient>
  </PressArea>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: size(400) },
  head: { height: size(78), alignItems: 'center', justifyContent: 'flex-end' },
  picture: { ...StyleSheet.absoluteFill, bottom: size(30) },
  title: { paddingBottom: size(6), fontSize: font(16), fontWeight: 'bold', color: red },
  list: { padding: size(16), gap: size(12), alignItems: 'center' },
  row: { width: size(327), height: size(80), paddingRight: size(12), flexDirection: 'row', alignItems: 'center' },
  own: { paddingLeft: size(6), gap: size(10) },
  worth: { width: size(100), alignItems: 'center', gap: size(4) },
  large: { fontSize: font(22), fontWeight: 'bold' },
  small: { fontSize: font(10) },
  texts: { flex: 1, marginLeft: size(10), gap: size(6) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  validity: { fontSize: font(10), color: colors.textFaint },
  button: { width: size(68), height: size(26) },
  fill: { flex: 1, borderRadius: size(13), alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: font(12), color: '#FFFFFF' },
  rules: { width: size(327), fontSize: font(12), lineHeight: font(18), color: colors.textFaint },
});
