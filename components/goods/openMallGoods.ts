import { push } from '../../core/navigation';
import { pageTitle } from '../../core/pages';
import { dispatch, getState } from '../../core/store';
import { isSignedIn } from '../../models/app/rights';
import type { GoodsItem } from '../../services/goods';
import { askToSignIn } from '../prompts';

/** Opens goods of the mall over the page that lists them, for whoever is signed in. */
export function openMallGoods({ id: goodsId }: GoodsItem) {
  if (!isSignedIn(getState().app)) return askToSignIn();
  dispatch(push('newGoodsDetail', { goodsId, originalPage: '商城', sensorsdataparams: pageTitle('商品详情') }));
}
