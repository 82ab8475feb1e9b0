/*
 * Answers the mall's requests for shelves, goods pages, recent buyers and sharing. Goods and their
 * texts come from fixed data, while school.sales holds what was bought since the school opened.
 * Cards, pages and the purchase record each join the two, so a new sale shows in all of them
 * without any stored counter.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { buyers } from '../data/goodsTexts.ts';
import type { Goods } from '../data/goodsTypes.ts';
import { appraisalsBy } from '../mall/bought.ts';
import { buyerOf } from '../mall/buyers.ts';
import { pageOf } from '../mall/goodsPage.ts';
import { cheapest, findGoods, learnersOf, packFor, skusOf } from '../mall/shelves.ts';
import { openGroup, skuFor } from '../mall/skus.ts';
import { findAccount } from '../school.ts';

/**
 * The name of the field is passed in because requests differ: the goods page sends 'id', the
 * others 'goods_id'.
 */
function goodsAsked(asked: Asked, field: string) {
  const goods = findGoods(asked.number(field));
  if (!goods) throw new Refusal('商品已下架');
  return goods;
}

const salesOf = ({ school }: Asked, id: number) => school.sales.filter(({ goods }) => goods === id);

/** A card counts what was bought since the school opened. */
const counted = (asked: Asked, cards: ReturnType<typeof packFor>['goods_list']) =>
  cards.map((card) => {
    const { length } = salesOf(asked, card.id);
    const daily = card.daily_sales_count;
    // A daily count of null stays null until something is sold. With two sales null becomes 2 and
    // 5 becomes 7; buy_count is a plain sum.
    return {
      ...card,
      buy_count: card.buy_count + length,
      daily_sales_count: daily === null && length === 0 ? null : (daily ?? 0) + length,
    };
  });

/** Who has just bought goods, the newest first. */
function purchases(asked: Asked) {
  const goods = goodsAsked(asked, 'goods_id');
  const now = salesOf(asked, goods.id).map(({ user, time }) => {
    // A sale whose account is not found still counts as a purchase, with no picture and no digits.
    const { image_icon = '', user_phone = '' } = findAccount(asked.school, user)?.user ?? {};
    // Whole minutes, rounded down: 90 seconds give 1, and anything under a minute gives 0, which
    // the message below words as just now.
    const minutes = Math.floor((Date.now() - time) / 60_000);
    return { image_icon, digits: user_phone.slice(-4), minutes };
  });
  const before = buyers.map(([digits, minutes, picture]) => ({
    image_icon: picture ? `/files/students/${picture}.png` : '',
    digits,
    minutes,
  }));
  // Quiet goods show real sales only; for others the fixed buyers follow. Only the last four
  // digits of a phone ever reach the answer, behind a fixed beginning.
  return [...now, ...(goods.page?.isQuiet ? [] : before)].map(({ image_icon, digits, minutes }) => ({
    image_icon,
    user_phone: `138****${digits}`,
    msg: minutes ? `${minutes}分钟前购买了课程` : '刚刚购买了课程',
  }));
}

function detail(asked: Asked, goods: Goods) {
  const { school } = asked;
  // The user is optional here: without a matching account the page is still built, with an
  // undefined account for the prices and 0 as the buyer's id.
  const account = findAccount(school, Number(asked.optional('user_id')));
  const skus = skusOf(goods);
  const first = cheapest(goods);
  const page = pageOf(goods);
  // The order of the fields matters: page is spread first, so that the appraise below replaces its
  // list with one that starts with the students' own appraisals. Every type gets a group, even
  // when no sku belongs to it.
  const whole = {
    id: goods.id,
    name: goods.name,
    major_id: goods.major,
    ...page,
    appraise: [...appraisalsBy(school, goods.id), ...page.appraise],
    sku_group: goods.types.map((type) => ({
      category_name: type.name,
      category_status: type.isClosed ? 2 : 1,
      sku: skus.filter((sku) => sku.type === type).map((sku) => skuFor(school, sku, account)),
    })),
    min_sku: first && skuFor(school, first, account),
    sku_count: skus.length,
    express_type: goods.parcel ?? 4,
    need_express: !!goods.parcel,
    buy_count: learnersOf(goods) + salesOf(asked, goods.id).length,
    activity: openGroup(school, goods, buyerOf(school, account?.user.id ?? 0)) ?? null,
  };
  // Goods can name fields they do without, and those are removed entirely rather than sent as
  // null. This runs last so that it can reach any field above.
  return Object.fromEntries(Object.entries(whole).filter(([field]) => !goods.without?.includes(field)));
}

/** The gateway's part of the mall. */
export const mall: Answers = {
  '/newpay/app/goods/pack': (asked) => {
    const { goods_list, book_goods } = packFor(asked.number('major_id'));
    return { goods_list: counted(asked, goods_list), book_goods: counted(asked, book_goods) };
  },
  '/newpay/app/goods/detailNew': (asked) => detail(asked, goodsAsked(asked, 'id')),
  '/newpay/appSafe/order/getPurchaseRecord': purchases,
  '/newpay/app/share/shareInfo': (asked) => {
    const goods = goodsAsked(asked, 'goods_id');
    const isShared = skusOf(goods).some(({ subject }) => subject.campaign?.type === 5);
    // The sku only has to belong to these goods; it need not be the one whose subject carries the
    // campaign.
    if (!isShared || !skusOf(goods).some(({ id }) => id === asked.number('sku_id')))
      throw new Refusal('该商品没有分享活动');
    return {
      is_zero_goods: goods.id === 613,
      mini_share_image: '/files/adverts/team.png',
      share_title: `和我一起免费领《${goods.name}》`,
      share_user_id: asked.number('user_id'),
      goods_id: goods.id,
    };
  },
};
