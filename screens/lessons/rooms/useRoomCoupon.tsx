import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nothing, useLoaded } from '../../../components/loading/useLoaded';
import { PictureButton } from '../../../components/PictureButton';
import { PressArea } from '../../../components/PressArea';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { filterDataisNull } from '../../../core/checks';
import { showToast, tellReason } from '../../../core/messages';
import { push } from '../../../core/navigation';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { sameId } from '../../../models/ids';
import { getPromotionByRoomId, getReceiveCoupon, type LiveCoupon } from '../../../services/coupons';
import type { Id } from '../../../services/records';
import type { PageMessage } from './pageMessages';

const refused = () => showToast({ msg: '不能领取该优惠券！' });

/** A coupon is the student's with either code: received now, or before. */
const isReceived = (code: unknown) => [200, 205].includes(Number(code));

/** The goods that the coupon is for, as they are sold on this phone. */
const goodsHere = ({ secGoods }: LiveCoupon) =>
  secGoods.find(({ platform }) => String(platform).split(',').includes(String(clientId())));

/**
 * The coupons that a live room offers while it runs: hand over its messages to `activate`, and draw `card` over its page.
 */
export function useRoomCoupon(room: Id | null | undefined) {
  const { data, state, reload } = useLoaded(
    async () => (room ? getPromotionByRoomId({ classroomId: room }) : nothing()),
    [room],
    { onReturn: true },
  );
  const [offered, setOffered] = useState<Id>();
  const [isOpen, setOpen] = useState(false);
  /** The campaign whose coupon the student has received here. */
  const [received, setReceived] = useState<Id>();
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const campaign = filterDataisNull(offered) && data?.data.find(({ id }) => sameId(id, offered));

  function activate({ action, activityId }: PageMessage) {
    const isOffer = action === 'activate' && filterDataisNull(activityId);
    setOffered(isOffer ? activityId : undefined);
    setOpen(isOffer);
    if (!isOffer) setReceived(undefined);
    // The card opens as soon as the campaign is here.
    else if (state === 'failed') reload();
  }

  if (!campaign) return { activate, card: null };
  const isMine = sameId(received, campaign.id);

  function receive(coupon: LiveCoupon | undefined, campaignId: Id) {
    if (!coupon) return refused();
    void submit(() => getReceiveCoupon({ promotion_id: coupon.promotion_id, coupon_class: coupon.id }), {
      isDone: (reply) => succeeded(reply) && isReceived(reply.data?.code),
      onDone() {
        if (isMine) return;
        setReceived(campaignId);
        showToast({ msg: '领取成功！' });
      },
      leadOn() {
        if (!isMine) return;
        const goods = goodsHere(coupon);
        if (goods) dispatch(push('newGoodsDetail', { goodsId: goods.id, originalPage: '直播页面优惠券' }));
        else showToast({ msg: '暂无可使用该优惠券的商品！' });
      },
      onFailure: (reply, error) => (succeeded(reply) ? refused() : tellReason(reply, error)),
    });
  }

  const card = isOpen ? (
    <View style={styles.card}>
      <PictureButton
        // Another one: the second tap of a double tap was not meant for the goods.
        key={isMine ? 'use' : 'receive'}
        name={isMine ? '使用优惠券' : '领取优惠券'}
        onPress={() => receive(campaign.coupon[0], campaign.id)}
        style={StyleSheet.absoluteFill}
        uri={isMine ? campaign.get_after_img : campaign.get_before_img}
      />
      <PressArea accessibilityLabel="收起优惠券" onPress={() => setOpen(false)} style={styles.close} />
    </View>
  ) : (
    !isMine && (
      <PictureButton name="优惠券" onPress={() => setOpen(true)} style={styles.icon} uri={campaign.fixed_img} />
    )
  );
  return { activate, card };
}

const styles = StyleSheet.create({
  card: { position: 'absolute', right: 5, bottom: '20%', width: 120, height: 170, borderRadius: 8, overflow: 'hidden' },
  close: { position: 'absolute', top: 0, left: 0, right: 0, height: '20%' },
  icon: { position: 'absolute', left: 5, bottom: '30%', width: 46, height: 46, borderRadius: 23, overflow: 'hidden' },
});
