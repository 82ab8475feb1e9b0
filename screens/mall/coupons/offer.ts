import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { CouponClass, CouponOffer } from '../../../services/coupons';

/** 0 to be claimed, 1 claimed, 2 no longer to be had; without a word, the last. */
export const receivedOf = ({ received }: CouponClass) => Number(received ?? 2);

/** A picture offers the first coupon; else there is a list of all. */
export function pictureOf({ show_style, get_before_img, coupon_classes }: CouponOffer) {
  const [first] = coupon_classes;
  return show_style === '2' && get_before_img && first && receivedOf(first) !== 2 ? get_before_img : undefined;
}

/** The only sku that a coupon is for. */
export function onlySku({ rel_goods, rel_skus }: CouponClass) {
  const [sku, ...others] = rel_skus.split(',');
  return isGranted(rel_goods) && others.length === 0 && sku ? sku : undefined;
}

/** Claimed on this page, which an older reply doesn't know yet. */
const isJustClaimed = (coupon: CouponClass, claimed: readonly CouponClass['id'][]) =>
  receivedOf(coupon) === 0 && claimed.some((id) => sameId(id, coupon.id));

/** What has just been claimed counts at once, whatever an older reply says. */
export const withClaimed = (offer: CouponOffer, claimed: readonly CouponClass['id'][]): CouponOffer => ({
  ...offer,
  coupon_classes: offer.coupon_classes.map((coupon) =>
    isJustClaimed(coupon, claimed) ? { ...coupon, received: 1 } : coupon,
  ),
});

/** Whether the student has the first coupon of an offer. One just claimed comes to his coupons with the next reply. */
export function holdsFirst({ coupon_classes: [first] }: CouponOffer, claimed: readonly CouponClass['id'][]) {
  if (!first || receivedOf(first) > 1) return false;
  return first.coupons.length > 0 || isJustClaimed(first, claimed);
}
