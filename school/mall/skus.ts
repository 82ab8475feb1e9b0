import type { Account, School } from '../school.ts';
import { dayText } from '../times.ts';
import { type Buyer, buyerOf } from './buyers.ts';
import { priceOf, type Sku, skusOf } from './shelves.ts';

const day = 86_400_000;

const bystanders = ['林间小鹿', '阿哲', '小满', '向阳', '橙子汽水'];

/** The friends who have joined, as many as there are places. */
export const membersOf = (count: number) =>
  bystanders.slice(0, count).map((user_nicename, place) => ({
    id: 11001 + place,
    user_nicename,
    image_icon: `/files/students/${1 + (place % 4)}.png`,
    user_phone: `139****000${place + 1}`,
  }));

/** Friends join when the school is told that they do. */
export const joined = ({ friends }: School, before: number, places = 0) => Math.min(before + friends, places);

/** Who is a VIP of a major has its full course. */
const isMembers = ({ goods }: Sku, account?: Account) =>
  `${goods.soft}` === `${goods.major}01` && !!account?.vip.includes(goods.major);

/** Nothing, a part, or all of what is sold under this name. */
function owned(school: School, buyer: Buyer, sku: Sku, account?: Account) {
  const filled = buyer.groups.some(
    (group) =>
      group.sku === sku.id &&
      joined(school, group.members, sku.subject.campaign?.friends) === sku.subject.campaign?.friends,
  );
  return isMembers(sku, account) || filled ? 'whole' : buyer.bought.get(sku.id);
}

/** 2: for sale. */
const status = { whole: 1, part: 3 };

function team(school: School, buyer: Buyer, { id, subject, goods }: Sku) {
  const { friends: wanted } = subject.campaign ?? {};
  const count = joined(school, buyer.friends, wanted);
  return {
    share_target_count: wanted,
    share_user_count: count,
    share_active_info: membersOf(count),
    guide: `《${goods.name}》第一章与配套讲义`,
    has_free_order: buyer.claimed.has(id) ? 1 : 0,
  };
}

/** What can be bought, as one student sees it. */
export function skuFor(school: School, sku: Sku, account?: Account) {
  const buyer = buyerOf(school, account?.user.id ?? 0);
  const { price, campaign, name } = sku.subject;
  const has = owned(school, buyer, sku, account);
  return {
    id: sku.id,
    goods_id: sku.soldAs,
    name,
    price,
    after_discount_price: priceOf(sku.subject),
    is_market: !!campaign,
    ...(campaign && { market_type: campaign.type }),
    ...(campaign?.ends && { end_date: `${dayText(Date.now() + campaign.ends * day)} 23:59:59` }),
    ...(campaign?.places && { total: campaign.places[0], saled: campaign.places[1] }),
    ...(campaign?.type === 5 && team(school, buyer, sku)),
    has_order: has ? 1 : 0,
    sku_status: has ? status[has] : 2,
  };
}

/** The group of these goods that still waits for friends. */
export function openGroup(school: School, goods: Sku['goods'], buyer: Buyer) {
  for (const sku of skusOf(goods)) {
    const group = buyer.groups.find((one) => one.sku === sku.id && one.closes > Date.now());
    const target = sku.subject.campaign?.friends ?? 0;
    const count = joined(school, group?.members ?? 0, target);
    if (!group || count === target) continue;
    return {
      state: 0,
      target,
      difference: target - count,
      difference_time: Math.round((group.closes - Date.now()) / 1000),
      infos: membersOf(count).map(({ image_icon }) => ({ user_avater: image_icon })),
      group_id: sku.id * 10 + 1,
      goods_id: goods.id,
    };
  }
}
