import { Image, StyleSheet, View } from 'react-native';
import { jumpFrom } from '../../../components/adverts/jumpFrom';
import { PicturePopup } from '../../../components/adverts/PicturePopup';
import { PressArea } from '../../../components/PressArea';
import { size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { CouponBanner } from './CouponBanner';
import { CouponSheet } from './CouponSheet';
import { OfferStrip } from './OfferStrip';
import type { Offers } from './useOffers';

const openAdvert = jumpFrom({ page: '首页', chatPage: '首页弹窗', servicePage: '我的课程' });

interface OfferViewsProps {
  goods: GoodsDetail;
  offers: Offers;
  onConsult: () => void;
  /** Gets the height of what lies over the goods' end. */
  onFoot: (height: number) => void;
}

/** What the school offers over the goods: its coupons and its advert. */
export function OfferViews({ goods, offers, onConsult, onFoot }: OfferViewsProps) {
  const { opened, offer, hasList, left, close, take } = offers;
  const [coupon] = offer.coupon_classes;
  const advert = goods.adv;
  const leadOn = () => {
    close();
    if (advert) openAdvert(advert);
  };
  return (
    <>
      <View style={[styles.buttons, { bottom: left === 'button' ? '30%' : '33%' }]}>
        {hasList && (
          <PressArea accessibilityLabel="优惠券" onPress={offers.openList}>
            <Image source={{ uri: picture('/rn/app/mall/couponButton.gif') }} style={styles.small} />
          </PressArea>
        )}
        {left === 'button' && offer.fixed_img ? (
          <PressArea accessibilityLabel="领取优惠券" onPress={offers.openPicture} style={styles.button}>
            <Image source={{ uri: offer.fixed_img }} style={styles.large} />
          </PressArea>
        ) : null}
      </View>
      <View onLayout={({ nativeEvent }) => onFoot(nativeEvent.layout.height)} style={styles.foot}>
        {left === 'banner' && coupon && <CouponBanner coupon={coupon} offers={offers} />}
        {advert?.img_url && opened !== 'advert' ? (
          <OfferStrip
            accessibilityLabel="查看活动"
            element="商品广告"
            onPress={leadOn}
            picture={advert.img_url}
            resizeMode="cover"
          />
        ) : null}
      </View>
      {offers.picture && coupon && (
        <PicturePopup
          closingPart={0.3}
          dim={0.7}
          isBusy={offers.isClaiming(coupon)}
          onClose={close}
          onLeadOn={() => take(coupon)}
          onMissing={offers.dropPicture}
          picture={offers.picture}
          visible={opened === 'picture'}
        />
      )}
      <CouponSheet offers={offers} onConsult={onConsult} />
      {advert?.img_url ? (
        <PicturePopup
          closingPart={0.2}
          dim={0.8}
          onClose={close}
          onLeadOn={leadOn}
          picture={advert.img_url}
          visible={opened === 'advert'}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  buttons: { position: 'absolute', right: 0, alignItems: 'flex-end' },
  button: { marginRight: size(10) },
  small: { width: size(55), height: size(55) },
  large: { width: size(64), height: size(64) },
});
