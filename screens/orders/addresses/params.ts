import type { PageTitle } from '../../../core/navigation';
import type { Address, Id } from '../../../services/records';

/**
 * The address book is opened by a page that needs an address, and gives it the chosen one as its own parameter
 * `addressDic`. The header's arrow gives an order the address that is marked, and a mailing null: none chosen. Android's
 * back button and a swipe give nothing.
 */
export interface AddressListParams {
  /** Without it the book is a plain list. */
  pageType?: 'orderConfirm' | 'OrderInfoMailingConfirmView';
  /** The one that the page has by now. */
  addressDic?: Address | null;
  sensorsdataparams?: PageTitle;
}

/** An address of the student's book; without an `item`, or with an empty one, it is new. */
export interface BookAddressParams {
  pageType: 'AddressList';
  item?: Partial<Address>;
  /** The new one becomes the default in any case. */
  isDefaultAddress?: boolean;
  sensorsdataparams?: PageTitle;
}

/** Where an order goes that was placed before. */
interface OrderAddressParams {
  pageType: 'OrderList';
  orderNo: Id;
  sensorsdataparams?: PageTitle;
}

export type EditAddressParams = BookAddressParams | OrderAddressParams;
