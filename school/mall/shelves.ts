import { books } from '../data/books.ts';
import { faultyGoods } from '../data/faultyGoods.ts';
import { courseGoods } from '../data/goods.ts';
import type { Amount, Goods, Subject } from '../data/goodsTypes.ts';
import { membershipGoods } from '../data/memberships.ts';

const all = [...courseGoods, ...books, ...membershipGoods, ...faultyGoods];

export const findGoods = (id: number) => all.find((goods) => goods.id === id);

/** Goods by their own number, or by that under which one of their types is sold. */
export const findGoodsOrSold = (id: number) =>
  findGoods(id) ?? all.flatMap(skusOf).find(({ soldAs }) => soldAs === id)?.goods;

export const isBook = (goods: Goods) => books.includes(goods);

/** The client shows the first two letters. */
export function categoryOf(goods: Goods) {
  if (isBook(goods)) return '图书教辅';
  return membershipGoods.includes(goods) ? '题库会员' : '课程';
}

export const priceOf = ({ price, pays }: Pick<Subject, 'price' | 'pays'>): Amount => pays ?? price;

/**
 * What can be bought of goods, one by one. Its number is the goods' with the places of type and subject, and each type
 * is sold as goods of its own.
 */
export const skusOf = (goods: Goods) =>
  goods.types.flatMap((type, place) =>
    type.subjects.map((subject, subjectPlace) => ({
      id: goods.id * 100 + (place + 1) * 10 + subjectPlace + 1,
      soldAs: goods.id * 10 + place + 1,
      goods,
      type,
      subject,
    })),
  );

export type Sku = ReturnType<typeof skusOf>[number];

export const findSku = (id: number) => all.flatMap(skusOf).find((sku) => sku.id === id);

/** The one whose price the goods are advertised with: the cheapest that is still sold. */
export const cheapest = (goods: Goods) =>
  skusOf(goods)
    .filter(({ type }) => !type.isClosed)
    .sort((one, other) => Number(priceOf(one.subject)) - Number(priceOf(other.subject)))[0];

export const learnersOf = ({ id, isNew }: Goods) => (isNew ? 0 : 1260 + (id % 20) * 417);

/** Goods as they stand in a list. */
function card(goods: Goods) {
  const sku = cheapest(goods);
  const { price, campaign } = sku?.subject ?? { price: 0 };
  return {
    id: goods.id,
    major_id: goods.major,
    soft_id: goods.soft,
    name: goods.name,
    desc: goods.about ?? '名师直播，配套题库与讲义',
    main_big_image: `/files/goods/${goods.picture ?? goods.id}-card.png`,
    buy_count: learnersOf(goods),
    daily_sales_count: goods.sold ?? null,
    sku_count: skusOf(goods).length,
    price,
    after_discount_price: campaign?.type === 5 || !sku ? null : priceOf(sku.subject),
    is_market: campaign ? 1 : 0,
    ...(campaign && { market_type: campaign.type }),
    ...(campaign?.places && { total: campaign.places[0], saled: campaign.places[1] }),
    ...(campaign?.type === 5 && { target: campaign.friends }),
  };
}

/** The majors whose students are shown no courses, not even those of others. */
const withoutCourses = [7, 17];

export const packFor = (major: number) => ({
  goods_list: withoutCourses.includes(major) ? [] : courseGoods.map(card),
  book_goods: books.filter((book) => book.major === major).map(card),
});

/** Some goods, in that order. */
export const goodsOf = (ids: number[]) => ids.flatMap((id) => findGoods(id) ?? []).map(card);
