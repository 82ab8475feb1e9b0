/*
 * Shows how an order's parcels travel and lets a student request the study materials that belong
 * to it. A request adds a mailing to `order.mailed`; the information answer lists those mailings
 * beside the groups still pending, and a mailing's number leads back to `parcelsAsked`. Each of
 * them starts from an order found among the user's own.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { contacts } from '../data/goodsTexts.ts';
import { materials, parcelStages } from '../data/materials.ts';
import type { Address } from '../mall/addresses.ts';
import { buyerOf } from '../mall/buyers.ts';
import { hasMaterials, unsent } from '../mall/orderRecords.ts';
import { timeText } from '../times.ts';
import { orderAsked, ownOrder } from './orderServer.ts';

const day = 86_400_000;

const addressText = (address?: Address) =>
  address ? `${address.provincename}${address.cityname}${address.region}${address.detailinfo}` : '';

/** A parcel that has come through so many stages, the newest first. */
function parcel(no: string, place: number, stages: number, sent: number, address?: Address) {
  // Stages lie 0.6 days, or 14.4 hours, apart: three stages give times of 0, 14.4 and 28.8 hours
  // after sending. The cap at the present keeps a step from showing a future time. Zero stages
  // give an empty list.
  const steps = parcelStages.slice(0, stages).map(([logisticsStatus, logisticsStatusCN, desc], stage) => ({
    logisticsStatus,
    logisticsStatusCN,
    time: timeText(Math.min(Date.now(), sent + stage * 0.6 * day)),
    desc,
  }));
  // The mail number drops the first character of the order number: `A123` at place 0 becomes
  // `SF1231`. Reversing in place is harmless to `parcelStages`, because `map` made a new array.
  return {
    traceId: `${no}-${place + 1}`,
    logisticsTrace: {
      mailNo: stages ? `SF${no.slice(1)}${place + 1}` : '',
      logisticsCompanyName: stages ? '顺丰速运' : '',
      address: addressText(address),
      logisticsTraceDetailList: steps.reverse(),
    },
    ...(place === 0 && { service: contacts.account }),
  };
}

/** The parcels of an order, or of one mailing of its materials, whose number goes on behind a dash. */
function parcelsAsked(asked: Asked) {
  const [no = '', mailing] = asked.text('order_no').split('-');
  const order = ownOrder(asked, no);
  // Mailings count from 1 in the number and from 0 in the array, so `A123-2` reads index 1.
  // Without a dash the index is NaN and finds nothing, and the order's own parcels are returned
  // below.
  const sent = order.mailed?.[Number(mailing) - 1];
  // A mailing number that matches nothing gives an empty list, not the parcels of the order.
  if (mailing) return sent ? [parcel(no, 0, 5, sent.time, order.address)] : [];
  return (order.parcels ?? []).map((stages, place) =>
    parcel(no, place, stages, order.paid ?? order.time, order.address),
  );
}

/**
 * Keyed by group id, so a repeated id appears once. Items are numbered from ten times that id:
 * group 12 has 120, 121 and so on, which stays unique for up to ten items a group.
 */
const groupsOf = (ids: number[]) =>
  Object.fromEntries(
    ids.map((id) => [
      id,
      {
        subject_name: materials[id]?.name,
        freight: materials[id]?.items.map((freight_name, place) => ({ id: id * 10 + place, freight_name })),
      },
    ]),
  );

/** The gateway's part of what is sent: parcels, and materials that a student asks for. */
export const parcels: Answers = {
  '/newpay/app/order/getMultipleLogisticsInfo': parcelsAsked,
  '/newpay/appSafe/getMailingInfomation': (asked) => {
    const order = orderAsked(asked);
    const { addresses } = buyerOf(asked.school, order.user);
    return {
      pendingMaterials: hasMaterials(order) ? groupsOf(unsent(order)) : {},
      subOrders: (order.mailed ?? []).map(({ groups, time, isSent }, place) => ({
        create_time: timeText(time),
        order_no: isSent ? `${order.no}-${place + 1}` : null,
        freights: groupsOf(groups),
      })),
      defaultAddress: addresses.find(({ default_option }) => default_option === 1) ?? '',
      service: contacts.account,
    };
  },
  '/newpay/appSafe/appliesMaterials': (asked) => {
    const order = orderAsked(asked, 'parent_order_no');
    const groups = asked.text('subject_set').split(',').map(Number);
    const { addresses } = buyerOf(asked.school, order.user);
    const address = addresses.find(({ id }) => id === asked.number('address_id'));
    if (!address) throw new Refusal('没有这个地址');
    // One group that is no longer unsent refuses the whole request, before the order is changed.
    if (!hasMaterials(order) || groups.some((id) => !unsent(order).includes(id))) throw new Refusal('资料已申请过');
    // The address belongs to the order, not to the mailing, so `parcelsAsked` shows the new one
    // for earlier mailings too.
    order.address = address;
    // The new mailing has no `isSent`, and while that is so it is listed with a null `order_no`.
    order.mailed = [...(order.mailed ?? []), { groups, time: Date.now() }];
    return 1;
  },
};
