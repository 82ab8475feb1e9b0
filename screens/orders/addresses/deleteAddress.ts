import { observable } from '../../../core/observable';
import { succeeded } from '../../../core/requests';
import { sameId } from '../../../models/ids';
import { deleteSeclectAddress } from '../../../services/account';
import type { Address, Id } from '../../../services/records';

/** By their ids. On a slow line, pages hold them for a while after the school has deleted them. */
export const deletedAddresses = observable<readonly Id[]>([]);

export const isDeleted = (address: Address, deleted = deletedAddresses.get()) =>
  deleted.some((id) => sameId(id, address.id));

export async function deleteAddress(fields: { user_id: Id | undefined; address_id: Id }) {
  const reply = await deleteSeclectAddress(fields);
  if (succeeded(reply)) deletedAddresses.set([...deletedAddresses.get(), fields.address_id]);
  return reply;
}
