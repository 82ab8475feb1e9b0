import type { School } from '../school.ts';
import type { Order } from './orders.ts';
import { findSku } from './shelves.ts';

const names = ['林间小鹿', '阿哲', '小满', '向阳', '橙子汽水'];

/** Those who have joined a group or a team, as many as there are. */
export const membersOf = (count: number) =>
  names.slice(0, count).map((user_nicename, place) => ({
    id: 11001 + place,
    user_nicename,
    image_icon: `/files/students/${1 + (place % 4)}.png`,
    user_phone: `139****000${place + 1}`,
  }));

/** Friends join when the school is told that they do. */
export const joined = ({ friends }: School, before: number, places = 0) => Math.min(before + friends, places);

/** The group in which something was bought: 0 still open, 1 complete, 2 failed. */
export function groupOf(school: School, order: Order) {
  const { sku, members = 1, closes = 0, time, no } = order;
  const goods = findSku(sku)?.goods;
  const target = findSku(sku)?.subject.campaign?.friends ?? 2;
  const isOver = closes <= Date.now();
  const count = isOver ? members : joined(school, members, target);
  const title = `还差${target - count}人，和我一起拼《${goods?.name ?? order.name}》`;
  const description = '拼团价更优惠，名师直播一起学';
  const image = '/files/adverts/team.png';
  return {
    state: count >= target ? 1 : isOver ? 2 : 0,
    target,
    difference: target - count,
    difference_time: Math.max(0, Math.ceil((closes - Date.now()) / 1000)),
    use_time: Math.round((Math.min(closes, Date.now()) - time) / 1000),
    infos: membersOf(count).map(({ id, image_icon }) => ({ user_id: id, user_avater: image_icon })),
    group_id: Number(no.slice(1)),
    goods_id: goods?.id ?? 0,
    share_title: title,
    share_desc: description,
    share_content: description,
    share_image: image,
    share_image_url: image,
  };
}
