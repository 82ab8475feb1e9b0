import { useRef } from 'react';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { useRenewal } from '../../../../components/loading/useRenewal';
import { useParams } from '../../../../core/navigation';
import { succeeded } from '../../../../core/requests';
import { useSelector } from '../../../../core/store';
import { getMailingInfomation } from '../../../../services/afterSales';
import type { Address } from '../../../../services/records';
import { inBook } from '../../addresses/inBook';
import { chosenGroups } from './groups';

/** What is to be mailed, and where: to the address that the student has chosen, or to his default one. */
export function useMailing() {
  const { orderNo, source, selectType, addressDic } = useParams<'OrderInfoMailingConfirmView'>();
  const userId = useSelector((state) => state.app.user.id);
  /** The address that the page had last, and the choice of the address book from which it came. */
  const held = useRef<{ address?: Address; choice?: Address }>({});

  async function load() {
    const { address, choice } = held.current;
    const wanted = addressDic === choice ? address : addressDic;
    const reply = await getMailingInfomation({ orderNo, source: source ?? '', userId });
    if (!succeeded(reply)) return { ...reply, data: undefined };
    const { pendingMaterials, defaultAddress } = reply.data ?? {};
    const kept = wanted && (await inBook(userId, wanted));
    held.current = { address: kept ?? defaultAddress, choice: addressDic ?? undefined };
    return { ...reply, data: { groups: chosenGroups(pendingMaterials, selectType), address: held.current.address } };
  }

  const { state, data, reload } = useLoaded(load, [orderNo, source, selectType, userId]);
  useRenewal(true, reload);
  return { state, reload, ...data };
}
