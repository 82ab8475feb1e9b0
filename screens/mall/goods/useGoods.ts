import { useLoaded } from '../../../components/loading/useLoaded';
import { showToast } from '../../../core/messages';
import { useFrontCheck, useParams } from '../../../core/navigation';
import { endsSignIn, succeeded } from '../../../core/requests';
import { useSelector } from '../../../core/store';
import { os } from '../../../platform/os';
import { getNewPayGoodsDetailNew } from '../../../services/goods';
import type { GoodsDetail } from '../../../services/goodsDetail';

/** The goods of the page; null once the school says that there are none to be sold. */
export function useGoods() {
  const { goodsId } = useParams<'newGoodsDetail'>();
  const userId = useSelector((state) => state.app.user.id);
  const isInFront = useFrontCheck();

  async function ask() {
    const reply = await getNewPayGoodsDetailNew({ id: goodsId, userId, clientId: os === 'ios' ? 2 : 1 });
    // Without a word of the school on the goods, what is shown stays.
    if (!reply?.ret || endsSignIn(reply)) return undefined;
    const goods = succeeded(reply) && reply.data?.sku_group.length ? reply.data : null;
    if (!goods && isInFront()) showToast({ msg: '暂无该商品!' });
    return { ret: 200, data: goods as GoodsDetail | null };
  }
  return useLoaded(ask, [goodsId, userId], { onReturn: true });
}
