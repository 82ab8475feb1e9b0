import { succeeded } from '../../../core/requests';
import { sameId } from '../../../models/ids';
import { getUserAddressList } from '../../../services/account';
import type { Address, Id } from '../../../services/records';
import { isDeleted } from './deleteAddress';

/** The address as the student's book has it now; nothing where it is gone from there. */
export async function inBook(user_id: Id | undefined, address: Address) {
  if (isDeleted(address)) return undefined;
  const book = await getUserAddressList({ user_id }).catch(() => undefined);
  return succeeded(book) ? book.data?.find(({ id }) => sameId(id, address.id)) : address;
}
