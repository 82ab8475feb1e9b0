import { push } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import type { Id } from '../../../services/records';

/** Opens goods that go with the documents. */
export const openGoods = (goodsId: Id) =>
  dispatch(push('newGoodsDetail', { goodsId, originalPage: '电子资料', sensorsdataparams: pageTitle('商品详情') }));
