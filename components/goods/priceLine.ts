import { placesLeft } from '../../core/goods';
import type { GoodsItem } from '../../services/gateway/shop';
import type { Count } from '../../services/records';

export interface PricePiece {
  text: string;
  look: 'sign' | 'figure' | 'small' | 'faint' | 'count' | 'struck';
}

/** With two decimals at most. */
export const shortPrice = (price: Count | null | undefined) => String(Math.round(Number(price || 0) * 100) / 100);

const small = (text: string): PricePiece => ({ text, look: 'small' });
const faint = (text: string): PricePiece => ({ text, look: 'faint' });
const toPay = ({ after_discount_price }: GoodsItem): PricePiece[] => [
  { text: '¥', look: 'sign' },
  { text: shortPrice(after_discount_price), look: 'figure' },
];

const reduced = (name: string) => (goods: GoodsItem) => [
  ...toPay(goods),
  small(`  ${name}  `),
  { text: `¥${shortPrice(goods.price)}`, look: 'struck' } as const,
];

/** By `market_type`. */
const offers: Record<number, (goods: GoodsItem) => PricePiece[]> = {
  1: (goods) => [...toPay(goods), small('限时优惠')],
  2: (goods) => [...toPay(goods), faint('剩余'), { text: String(placesLeft(goods)), look: 'count' }, faint('个名额')],
  3: reduced('折扣价'),
  4: reduced('团购价'),
  5: ({ target = 0, price = 0 }) => [
    { text: `邀${target}人组队免费领`, look: 'figure' },
    { text: `¥${price}`, look: 'struck' },
  ],
};

/** What goods cost, and the offer on them; nothing for an unknown offer. */
export function priceLine(goods: GoodsItem): PricePiece[] {
  if (Number(goods.is_market)) return offers[Number(goods.market_type)]?.(goods) ?? [];
  return Number(goods.sku_count) > 1 ? [...toPay(goods), small(' 起')] : toPay(goods);
}
