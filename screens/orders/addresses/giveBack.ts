import { back, type RouteParams, returnTo } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { Address } from '../../../services/records';
import type { AddressListParams } from './params';

type Asker = AddressListParams['pageType'];

/** To the page that asked, which is open below with parameters of its own. */
const returnWith = (
  routeName: 'OrderConfirm' | 'OrderInfoMailingConfirmView',
  choice?: { addressDic: Address | null },
) => void dispatch(returnTo(routeName, choice as RouteParams[typeof routeName]));

/** A tap on an address. */
export function giveBack(asker: Asker, addressDic: Address) {
  if (asker === 'orderConfirm') returnWith('OrderConfirm', { addressDic });
  else if (asker) returnWith(asker, { addressDic });
  else dispatch(back());
}

/** The header's arrow: an order gets the marked address, a mailing goes to the default one. */
export function leave(asker: Asker, marked: Address | undefined) {
  if (asker === 'orderConfirm') returnWith('OrderConfirm', marked && { addressDic: marked });
  else if (asker) returnWith(asker, { addressDic: null });
  else dispatch(back());
}
