import { useRef, useState } from 'react';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useRenewal } from '../../../components/loading/useRenewal';
import { filterDataisNull } from '../../../core/checks';
import { useParams } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import { useSelector } from '../../../core/store';
import {
  getExpressPriceWithAddress,
  getNewPayOrderConfirm,
  type OrderConfirmation,
  type OrderCoupon,
} from '../../../services/ordering';
import type { Address } from '../../../services/records';
import { isDeleted } from '../addresses/deleteAddress';
import { inBook } from '../addresses/inBook';
import { type Choices, pricesOf, renewed } from './choices';

/** An order before it is placed: what the school says of it, and which coupon and address it has. */
export function useConfirmation() {
  const { goodsId, skuGoodId, skuInfoId, isOriginalPrice, addressDic } = useParams<'OrderConfirm'>();
  const userId = useSelector((state) => state.app.user.id);
  const loaded = useLoaded(
    () =>
      getNewPayOrderConfirm({
        goods_id: skuGoodId,
        sku_id: skuInfoId,
        user_id: userId,
        is_original_price: isOriginalPrice,
      }),
    [skuGoodId, skuInfoId, userId, isOriginalPrice],
  );
  /** Without a price it can't be ordered: it would go out as free. */
  const order = filterDataisNull(loaded.data?.after_discount_price) ? loaded.data : undefined;
  const [{ choices, of }, setHeld] = useState<{ choices: Choices; of?: OrderConfirmation }>({ choices: {} });
  if (order && order !== of) setHeld({ choices: renewed(choices, order), of: order });
  const choose = (changed: Choices) => setHeld((held) => ({ ...held, choices: { ...held.choices, ...changed } }));

  const [isAsking, setAsking] = useState(false);
  /** The newest address, while its fee is on the way. */
  const coming = useRef<{ address: Address }>(undefined);
  /** The choice of the address book that was taken last. */
  const taken = useRef(addressDic);

  /** The school names another one. */
  function dropAddress() {
    choose({ delivery: undefined });
    loaded.reload();
  }

  /** The newest address counts, whichever fee comes first. Without a fee the former one stays. */
  async function sendTo(address: Address, isChosen: boolean) {
    const own = { address };
    coming.current = own;
    setAsking(true);
    const found = isChosen ? address : await inBook(userId, address);
    if (coming.current !== own) return;
    const ask = found && getExpressPriceWithAddress({ goodsId, addressId: found.id });
    const fee = await ask?.catch(() => undefined);
    if (coming.current !== own) return;
    coming.current = undefined;
    setAsking(false);
    if (!found) dropAddress();
    else if (succeeded(fee) && filterDataisNull(fee.data)) choose({ delivery: { address: found, price: fee.data } });
  }

  /** What the student has changed in his address book holds here too, whichever way he comes back. */
  function lookUpAddress() {
    const address = coming.current?.address ?? choices.delivery?.address;
    if (address) void sendTo(address, false);
    else loaded.reload();
  }
  useRenewal(true, () => {
    if (!addressDic || addressDic === taken.current) return lookUpAddress();
    taken.current = addressDic;
    if (choices.delivery && isDeleted(choices.delivery.address)) dropAddress();
    void sendTo(addressDic, true);
  });

  return {
    order,
    choices,
    prices: pricesOf(order ?? {}, choices),
    hasFailed: loaded.state !== 'loading' && !order,
    /** The price is the school's, for what is chosen now. */
    isReady: !!order && loaded.state !== 'loading' && !isAsking,
    retry: loaded.reload,
    chooseCoupon: (coupon: OrderCoupon) => choose({ coupon }),
    /** After the school has refused the order as it stands. */
    renew() {
      loaded.reload();
      if (choices.delivery) lookUpAddress();
    },
  };
}

export type Confirmation = ReturnType<typeof useConfirmation>;
