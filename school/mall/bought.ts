import type { School } from '../school.ts';
import { timeText } from '../times.ts';
import type { Buyer } from './buyers.ts';
import type { Order } from './orders.ts';
import { findSku } from './shelves.ts';
import { holds } from './skus.ts';

/** The goods of an order. What is no longer sold goes by the order's own number. */
export const idOf = ({ sku, no }: Order) => findSku(sku)?.goods.id ?? Number(no.slice(1));

export const isActivated = ({ isWaiting, isStuck, isPresale }: Order) => !isWaiting && !isStuck && !isPresale;

/** What a buyer has, each of the goods once. */
export function boughtBy(school: School, { orders }: Buyer) {
  const held = orders.filter((order) => holds(school, order));
  return held.filter((order, place) => held.findIndex((other) => idOf(other) === idOf(order)) === place);
}

/** What buyers have written about goods, once the school has read it. */
export const appraisalsBy = (school: School, goods: number) =>
  [...school.buyers].flatMap(([id, { appraisals }]) => {
    const user = school.accounts.find((account) => account.user.id === id)?.user;
    return appraisals
      .filter((appraisal) => appraisal.goods === goods && appraisal.time + school.answersAfter <= Date.now())
      .map(({ score, text, pictures, time }) => ({
        user_nicename: user?.user_nicename ?? '',
        image_icon: user?.image_icon ?? '',
        score,
        create_time: timeText(time),
        content: text,
        image_url: pictures,
        istop: 0,
      }));
  });
