/*
 * Checks the two pure steps behind the goods lists: how a price and its offer become text, and
 * which goods are offered under which heading. The price rows join the pieces' texts, so they fix
 * wording and order but not the looks.
 */
import { readAs } from '../../core/requests/shape';
import type { GoodsItem } from '../../services/goods';
import { type Major, major as majorShape } from '../../services/records';
import { chooseGoods } from './chooseGoods';
import { priceLine } from './priceLine';

/**
 * The reduced price rounds up at two decimals: 99.999 times 100 rounds to 10000, hence ¥100
 * wherever a row doesn't replace it.
 */
const goods: GoodsItem = { id: 1, name: '', major_id: 3, price: '199.00', after_discount_price: '99.999' };
const offer = (market_type: number, rest: Partial<GoodsItem> = {}) => ({ is_market: 1, market_type, ...rest });

test.each<[Partial<GoodsItem>, string]>([
  [{}, '¥100'],
  [{ after_discount_price: null }, '¥0'],
  [{ after_discount_price: undefined }, ''],
  [offer(3, { after_discount_price: '' }), ''],
  [{ after_discount_price: '99.50', sku_count: '2' }, '¥99.5 起'],
  [{ sku_count: '' }, '¥100'],
  [offer(1, { sku_count: 2 }), '¥100限时优惠'],
  [offer(2, { total: '30', saled: 12 }), '¥100剩余18个名额'],
  [offer(2, { saled: 3 }), '¥100剩余-3个名额'],
  [offer(3), '¥100  折扣价  ¥199'],
  [offer(4), '¥100  团购价  ¥199'],
  [offer(5, { target: 3 }), '邀3人组队免费领¥199.00'],
  [offer(5, { target: null, price: null }), '分享免费领'],
  [offer(6), ''],
])('goods with %j cost "%s"', (rest, text) => {
  const pieces = priceLine({ ...goods, ...rest });
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
});

test("goods that the user owns are not offered, the chosen major's come first", () => {
  // The first is owned: 301 equals '301' once both are text. The second belongs to the major
  // though its id is text. The third has no `soft_id`, which matches no owned course, so it stays
  // on offer.
  const offered = [
    { ...goods, id: 1, soft_id: 301 },
    { ...goods, id: 2, soft_id: 302, major_id: '3' },
    { ...goods, id: 3, major_id: 2 },
  ];
  const major = readAs(majorShape, { id: '3', softs: ['301'] }) as Major;
  const currentMajor = { majorId: 3 } as Parameters<typeof chooseGoods>[1]['currentMajor'];
  const chosen = chooseGoods(offered, { currentMajor, majorWithSubjectMsg: [major] });
  expect(chosen).toEqual({ ofMajor: [offered[1]], others: [offered[2]] });
  expect(chooseGoods(offered, { currentMajor, majorWithSubjectMsg: [] })).toEqual({ ofMajor: [], others: [] });
});
