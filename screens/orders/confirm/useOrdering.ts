/*
 * Takes an order from the tap to its page. place stops without an order or a signed-in user;
 * otherwise it records the tap and hands placeOrder to submit. A placed order leads to
 * OrderDetails, or to followLeftOrder if the student has gone meanwhile. A failure is told, and
 * the confirmation is renewed.
 */
import { askToSignIn, explain } from '../../../components/prompts';
import { useSubmission } from '../../../components/useSubmission';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { reasonOf, showToast, withReason } from '../../../core/messages';
import { replace, useParams, useVisit } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { followLeftOrder } from '../order/leftOrder';
import type { Channel } from './paying';
import { placeOrder } from './placeOrder';
import type { Confirmation } from './useConfirmation';

/** Orders and pays. From the tap to the payment's end there is one order only. */
export function useOrdering({ order, choices, prices, renew }: Confirmation, channel: Channel) {
  const params = useParams<'OrderConfirm'>();
  const { isSending, submit } = useSubmission();
  const visit = useVisit();

  function place() {
    if (!order) return;
    // A sign-in that has ended leaves a visitor's behind, who would own what the student pays for.
    if (!isSignedIn(getState().app)) return askToSignIn();
    const { originalPage, goodsName, goodsId } = params;
    rnSensorsAnalytics('GoodsPayButton', { original_page: originalPage, goods_name: goodsName, goods_id: goodsId });
    // Fixed at the tap, so the order sent and the text for a failure rest on the same sum.
    const amount = prices.total;
    // Must be taken before the request goes out, since it is asked again after the answer, before
    // paying and before following the order.
    const isStillThere = visit();
    void submit(() => placeOrder({ params, order, choices, amount, channel }, isStillThere), {
      onDone: (placed) => void (placed && !isStillThere() && followLeftOrder(placed)),
      leadOn: (placed) => placed && dispatch(replace('OrderDetails', placed)),
      // An error leaves open whether the order exists, so the student is told to look before
      // buying again. A refusal shows its reason, which stands alone for a free order.
      onFailure(reply, error) {
        const reason = reasonOf(reply);
        if (error !== undefined) explain('订单可能已经提交，请先到“我的订单”查看，不要重复购买。');
        else showToast({ msg: amount === 0 && reason ? reason : withReason('创建订单失败,', reason) });
        renew();
      },
    });
  }

  return { isOrdering: isSending, place };
}
