import { useEffect, useEffectEvent, useState } from 'react';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useSubmission } from '../../../components/useSubmission';
import { reasonOf, showToast, tellFailure, withReason } from '../../../core/messages';
import { useFrontCheck, useParams } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { type Reply, succeeded } from '../../../core/requests';
import { getState, useSelector } from '../../../core/store';
import { isGranted, isSignedIn } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { os } from '../../../platform/os';
import { type CouponClass, type CouponOffer, getPromotionCoupons, getReceiveCoupon } from '../../../services/coupons';
import type { GoodsDetail } from '../../../services/goodsDetail';
import type { Id, Outcome } from '../../../services/records';
import { holdsFirst, onlySku, pictureOf, receivedOf, withClaimed } from './offer';

/** What lies over the page: a coupon as a picture, all coupons in a list, or the advert. */
type Offered = 'picture' | 'list' | 'advert';

interface Rules {
  /** Leads to what a coupon is for. */
  onUse: (sku?: Id) => void;
  /** The goods change with what was claimed or has run out. */
  reloadGoods: () => void;
}

const noOffer: CouponOffer = { coupon_classes: [] };

/** 205: he has had it before. */
const isClaimed = (reply: Reply<Outcome>) => succeeded(reply) && [200, 205].includes(Number(reply.data?.code));

/** The coupons and the advert of goods, one thing at a time. Each load of the goods begins anew. */
export function useOffers(goods: GoodsDetail, { onUse, reloadGoods }: Rules) {
  const { goodsId, originalPage } = useParams<'newGoodsDetail'>();
  const userId = useSelector((state) => state.app.user.id);
  const current = useSelector((state) => state.app.currentMajor.majorId);
  const major_id = goods.major_id ?? current;
  const loaded = useLoaded(
    () => {
      const place = { channel: 1, crowd: 1, position_id: 1, platform: os === 'ios' ? 2 : 1 };
      return getPromotionCoupons({ ...place, major_id, goods_id: goodsId });
    },
    [goodsId, major_id, userId],
    { onReturn: true, onFailure: tellFailure('获取新优惠券数据失败--') },
  );
  const [claimed, setClaimed] = useState<Id[]>([]);
  const [opened, setOpened] = useState<Offered>();
  const [wasPictureSeen, setPictureSeen] = useState(false);
  const isInFront = useFrontCheck();
  const claiming = useSubmission();
  const [asked, setAsked] = useState<Id>();

  const sent = loaded.data ?? noOffer;
  const offer = withClaimed(sent, claimed);
  const picture = pictureOf(offer);
  const coupons = offer.coupon_classes;
  const hasOwn = isGranted(goods.has_coupon) && !!goods.coupon;
  const hasList = hasOwn || (!picture && coupons.length > 0);
  const opensAdvert = !!goods.adv && isGranted(goods.adv.popup_status) && !!goods.adv.img_url;

  const received = picture && coupons[0] && receivedOf(coupons[0]);
  const close = () => setOpened(undefined);

  function openPicture() {
    setOpened('picture');
    setPictureSeen(true);
  }

  const begin = useEffectEvent(() => {
    // Left meanwhile, the page asks anew when the student comes back.
    if (!isInFront()) return;
    // Coupons that can't be had now open once the school can be reached again, not twice.
    const hasAnswer = loaded.state === 'loaded';
    if (!picture) return setOpened(hasList && hasAnswer ? 'list' : opensAdvert ? 'advert' : undefined);
    if (received !== 0 || !hasAnswer) return close();
    const delay = originalPage === '课程首页优惠券' ? 0 : 1000 * (Number(offer.popup_time) || 0);
    const timer = setTimeout(() => isInFront() && openPicture(), delay);
    return () => clearTimeout(timer);
  });
  const isSettled = loaded.state !== 'loading';
  useEffect(() => (isSettled ? begin() : undefined), [isSettled]);

  function reload() {
    reloadGoods();
    loaded.reload();
  }

  function claim(coupon: CouponClass) {
    // A visitor's coupon would be lost as soon as he signs in to buy.
    if (!isSignedIn(getState().app)) return void routerNavigateLogin();
    if (!claiming.isSending) setAsked(coupon.id);
    const ask = () => getReceiveCoupon({ promotion_id: coupon.promotion_id, coupon_class: coupon.id });
    void claiming.submit(ask, {
      isDone: isClaimed,
      onDone() {
        setClaimed((before) => [...before, coupon.id]);
        showToast({ msg: '领取成功！' });
        close();
        if (picture) reload();
      },
      leadOn: () => !picture && onUse(onlySku(coupon)),
      onFailure(reply, error) {
        close();
        const failed = reply?.data ? '领取失败！---' : '领取失败-err！---';
        showToast({ msg: withReason(failed, reply?.data?.msg || reasonOf(reply, error)) });
      },
    });
  }

  return {
    opened,
    offer,
    picture,
    hasList,
    /** What a picture leaves at the foot of the goods: a button that opens it again, or the claimed coupon. */
    left:
      picture && holdsFirst(sent, claimed)
        ? 'banner'
        : received === 0 && wasPictureSeen && opened !== 'picture'
          ? 'button'
          : undefined,
    ownCoupon: hasOwn ? goods.coupon : undefined,
    isClaiming: ({ id }: CouponClass) => claiming.isSending && sameId(id, asked),
    reload,
    openPicture,
    openList: () => setOpened('list'),
    close,
    /** A picture that can't be loaded leaves nothing. */
    dropPicture() {
      close();
      setPictureSeen(false);
    },
    /** Closed by hand, the list gives way to the advert. */
    closeList: () => setOpened(opensAdvert ? 'advert' : undefined),

    /** A tap on a coupon claims it, or uses it. */
    take(coupon: CouponClass) {
      switch (receivedOf(coupon)) {
        case 0:
          return claim(coupon);
        case 1:
          close();
          return onUse(onlySku(coupon));
        case 2:
          close();
          showToast({ msg: '该优惠券已失效!' });
      }
    },
  };
}

export type Offers = ReturnType<typeof useOffers>;
