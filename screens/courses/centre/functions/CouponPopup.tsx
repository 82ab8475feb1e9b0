import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PicturePopup } from '../../../../components/adverts/PicturePopup';
import { usePowerId } from '../../../../components/adverts/usePowerId';
import { nothing, useLoaded } from '../../../../components/loading/useLoaded';
import { PressArea } from '../../../../components/PressArea';
import { RemotePicture } from '../../../../components/RemotePicture';
import { size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { push } from '../../../../core/navigation';
import { pageTitle } from '../../../../core/pages';
import { screenH } from '../../../../core/screen';
import { dispatch, useSelector } from '../../../../core/store';
import { isSignedIn } from '../../../../models/app/rights';
import { sameId } from '../../../../models/ids';
import { type CouponOffer, loadCoupon, noteClosed } from './coupon';

interface Props {
  /** On the tab. */
  presses: number;
  /** How far the button makes room for an announcement. */
  raised: number;
  /** Something else is to be seen first. */
  waits: boolean;
}

/** A coupon for the student: a pop-up, and a button in its place once that is closed. */
export function CouponPopup({ presses, raised, waits }: Props) {
  const userId = useSelector((state) => state.app.user.id);
  const signedIn = useSelector((state) => isSignedIn(state.app));
  const { majorId } = useSelector((state) => state.app.currentMajor);
  const power = usePowerId();
  const { data: offer } = useLoaded<CouponOffer | undefined>(
    async () => (signedIn ? loadCoupon() : nothing()),
    [majorId, userId, power, signedIn, presses],
    { onReturn: true },
  );
  // Each answer of the school begins anew, but a pop-up that the student has opened stays.
  const [choice, setChoice] = useState<{ offer: CouponOffer; stage: 'popup' | 'button' | 'claimed' }>();
  if (!offer) return null;
  const { coupon, goodsId, wasClosed } = offer;
  const isOpened = choice?.stage === 'popup' && sameId(choice.offer.coupon.id, coupon.id);
  const stage = isOpened || choice?.offer === offer ? choice.stage : wasClosed ? 'button' : 'popup';

  function close() {
    setChoice({ offer: offer as CouponOffer, stage: 'button' });
    noteClosed(coupon);
  }
  function miss() {
    if (isOpened) showToast({ msg: '加载失败了，请稍候重试!' });
    setChoice({ offer: offer as CouponOffer, stage: 'button' });
  }
  function claim() {
    setChoice({ offer: offer as CouponOffer, stage: 'claimed' });
    const goods = { goodsId, originalPage: '课程首页优惠券' };
    dispatch(push('newGoodsDetail', { ...goods, sensorsdataparams: pageTitle('商品详情') }));
  }
  return (
    <>
      <PicturePopup
        onClose={close}
        onLeadOn={claim}
        onMissing={miss}
        name={coupon.title}
        picture={coupon.img}
        visible={stage === 'popup' && !waits}
      />
      {stage === 'button' && coupon.fixed_img && (
        <PressArea
          accessibilityLabel={coupon.title || '优惠券'}
          onPress={() => setChoice({ offer, stage: 'popup' })}
          style={[styles.button, { bottom: 0.15 * screenH + raised }]}
        >
          <RemotePicture source={{ uri: coupon.fixed_img }} style={styles.picture} />
        </PressArea>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: size(10) },
  picture: { width: size(64), height: size(64) },
});
