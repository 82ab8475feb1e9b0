/** The memberships of the question bank: those that its upgrade dialogs offer. */
export const memberships: Record<number, { name: string; price: string }> = {
  331: { name: 'SVIP题库', price: '299.00' },
  332: { name: 'SVIP题库', price: '299.00' },
  351: { name: '智能题库', price: '199.00' },
  352: { name: '智能题库', price: '199.00' },
  486: { name: 'VIP题库', price: '99.00' },
  488: { name: 'VIP题库', price: '99.00' },
};

const cover = (place: number) => `/files/covers/${place}.png`;

/**
 * The goods in the packs of all majors. Who is a VIP of a major owns the goods whose `soft_id` is the major's id and
 * "01". An offer is 1 for a limited time, 2 for few places, 3 a discount, 4 for groups, 5 free for who invites friends.
 */
const goods = [
  { id: 601, major_id: 3, soft_id: 301, name: '会计中级VIP全程班', price: '1980.00', after_discount_price: '1980.00' },
  {
    id: 602,
    major_id: 3,
    soft_id: 302,
    name: '会计中级考前冲刺班',
    price: '599.00',
    after_discount_price: '399.00',
    market: { market_type: 1 },
    daily_sales_count: 36,
  },
  {
    id: 603,
    major_id: 3,
    soft_id: 303,
    name: '中级会计实务不定项选择题专项突破',
    price: 299,
    after_discount_price: 199.5,
    sku_count: 3,
  },
  {
    id: 604,
    major_id: 3,
    soft_id: 304,
    name: '财务管理公式速记营',
    price: '129.00',
    after_discount_price: '89.00',
    market: { market_type: 2, total: 200, saled: 163 },
    daily_sales_count: 0,
  },
  { id: 611, major_id: 2, soft_id: 201, name: '会计初级VIP全程班', price: '980.00', after_discount_price: '980.00' },
  {
    id: 612,
    major_id: 2,
    soft_id: 202,
    name: '初级会计冲刺拼团课',
    price: '299.00',
    after_discount_price: '199.00',
    market: { market_type: 4 },
  },
  {
    id: 613,
    major_id: 20,
    soft_id: 2002,
    name: '税务师入门体验课',
    price: '99.00',
    after_discount_price: null,
    market: { market_type: 5, target: 3 },
  },
  {
    id: 614,
    major_id: 12,
    soft_id: 1202,
    name: '教资笔试一站通',
    price: '399.00',
    after_discount_price: '299.00',
    market: { market_type: 3 },
  },
];

export const goodsPack = goods.map(({ market, ...item }, index) => ({
  desc: '名师直播，配套题库与讲义',
  main_big_image: cover(1 + (index % 6)),
  buy_count: 1260 + index * 417,
  daily_sales_count: null,
  sku_count: 1,
  is_market: market ? 1 : 0,
  ...market,
  ...item,
}));

/** Some of them, in that order. */
export const goodsOf = (ids: number[]) => ids.flatMap((wanted) => goodsPack.filter(({ id }) => id === wanted));
