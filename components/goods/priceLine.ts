/*
 * Turns the price and the offer of goods into pieces of text, each with a look for the drawing
 * code. `priceLine` settles first whether an offer runs, then whether there is a price to show,
 * and only then picks the pieces from the table of offers or builds the plain price.
 */
import { filterDataisNull } from '../../core/checks';
import { placesLeft } from '../../core/goods';
import type { GoodsItem } from '../../services/goods';
import type { Count } from '../../services/records';

export interface PricePiece {
  text: string;
  look: 'sign' | 'figure' | 'small' | 'faint' | 'count' | 'struck';
}

/** With two decimals at most. */
export const shortPrice = (price: Count | null | undefined) => String(Math.round(Number(price || 0) * 100) / 100);

/** Goods whose price is left out aren't free; null is the school's word for that. */
export const isPriced = ({ after_discount_price: price }: GoodsItem) => price !== undefined && price !== '';

const small = (text: string): PricePiece => ({ text, look: 'small' });
const faint = (text: string): PricePiece => ({ text, look: 'faint' });
const struck = (price: GoodsItem['price']): PricePiece[] =>
  filterDataisNull(price) ? [{ text: `¥${price}`, look: 'struck' }] : [];
const toPay = ({ after_discount_price }: GoodsItem): PricePiece[] => [
  { text: '¥', look: 'sign' },
  { text: shortPrice(after_discount_price), look: 'figure' },
];

/**
 * For '199.00' the struck piece is ¥199. A missing or empty price skips `shortPrice`, which would
 * turn it into '0'.
 */
const reduced = (name: string) => (goods: GoodsItem) => [
  ...toPay(goods),
  small(`  ${name}  `),
  ...struck(goods.price && shortPrice(goods.price)),
];

/**
 * Named because `priceLine` needs it too: this offer costs nothing, so it is shown even without a
 * price.
 */
const team = 5;

/** By `market_type`. */
const offers: Record<number, (goods: GoodsItem) => PricePiece[]> = {
  1: (goods) => [...toPay(goods), small('限时优惠')],
  2: (goods) => [...toPay(goods), faint('剩余'), { text: String(placesLeft(goods)), look: 'count' }, faint('个名额')],
  3: reduced('折扣价'),
  4: reduced('团购价'),
  [team]: ({ target, price }) => [
    { text: filterDataisNull(target) ? `邀${target}人组队免费领` : '分享免费领', look: 'figure' },
    ...struck(price),
  ],
};

/** What goods cost, and the offer on them; nothing without a price, or for an unknown offer. */
export function priceLine(goods: GoodsItem): PricePiece[] {
  // Both fields may come as text, so '0' counts as no offer, as does a missing `is_market`.
  const offer = Number(goods.is_market) ? Number(goods.market_type) : undefined;
  if (!isPriced(goods) && offer !== team) return [];
  // An offer that the table lacks hides the plain price too: type 6 gives an empty list.
  if (offer !== undefined) return offers[offer]?.(goods) ?? [];
  return Number(goods.sku_count) > 1 ? [...toPay(goods), small(' 起')] : toPay(goods);
}
