import { type Answers, type Asked, Refusal } from '../asked.ts';
import type { Address } from '../mall/addresses.ts';
import { buyerOf } from '../mall/buyers.ts';

export const addressFields = ['username', 'telnumber', 'provincename', 'cityname', 'region', 'detailinfo'] as const;

/** The fields of an address as they were sent; all are needed. */
export const addressSent = (asked: Asked) =>
  Object.fromEntries(addressFields.map((field) => [field, asked.text(field)])) as Record<
    (typeof addressFields)[number],
    string
  >;

function bookOf(asked: Asked, field = 'user_id') {
  if (asked.number(field) !== asked.account.user.id) throw new Refusal('用户信息不符');
  return buyerOf(asked.school, asked.account.user.id);
}

function addressIn(addresses: Address[], id: number) {
  const address = addresses.find((one) => one.id === id);
  if (!address) throw new Refusal('没有这个地址');
  return address;
}

function makeDefault(addresses: Address[], chosen: Address) {
  for (const address of addresses) address.default_option = address === chosen ? 1 : 0;
}

/** An id is never given again: an order may still know the address that had it. */
let lastId = 820;

/** The user server's part: whom parcels go to. */
export const addressBook: Answers = {
  '/app/Address/getAddresses': (asked) => bookOf(asked).addresses,
  '/app/Address/defaultAddress': (asked) =>
    bookOf(asked).addresses.find(({ default_option }) => default_option === 1) ?? null,
  '/app/Address/setDefault': (asked) => {
    const { addresses } = bookOf(asked);
    makeDefault(addresses, addressIn(addresses, asked.number('address_id')));
    return 1;
  },
  '/app/Address/delAddress': (asked) => {
    const { addresses } = bookOf(asked);
    const address = addressIn(addresses, asked.number('address_id'));
    if (address.default_option === 1) throw new Refusal('默认地址不能删除');
    addresses.splice(addresses.indexOf(address), 1);
    return 1;
  },
  '/app/Address/saveAddress': (asked) => {
    const { addresses } = bookOf(asked, 'sysuserid');
    const sent = addressSent(asked);
    const id = Number(asked.optional('id'));
    if (!id) lastId += 1;
    const address = id ? addressIn(addresses, id) : { id: lastId, default_option: 0, ...sent };
    Object.assign(address, sent);
    if (!id) addresses.push(address);
    if (asked.optional('default_option') === '1' || addresses.length === 1) makeDefault(addresses, address);
    return 1;
  },
  '/app/NewUser/getAddress': (asked) => bookOf(asked).single ?? null,
  '/app/NewUser/saveAddress': (asked) => {
    bookOf(asked, 'sysuserid').single = addressSent(asked);
    return 1;
  },
};
