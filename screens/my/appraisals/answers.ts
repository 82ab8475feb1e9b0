import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import type { Id, Outcome } from '../../../services/records';

const write = (goodsId: Id) => void dispatch(navigate('sendLearnExprience', { pageType: 'orderList', goodsId }));
const read = (goodsId: Id) => routerNavigate('newGoodsDetail', { goodsId, originalPage: '学员评价' }, '商品详情');
const tell = (msg: string) => () => showToast({ msg });

const ways = new Map<unknown, (goodsId: Id) => void>([
  [0, write],
  [-1, write],
  [1, read],
  [-2, tell('没有获取到对应的产品信息')],
  [-3, tell('没有激活该产品')],
]);

/** Where the school's answer leads: to the form, to what was written, or to a message. A code that came as text is none. */
export const followAnswer = (goodsId: Id, answer: Outcome | undefined) =>
  (ways.get(answer?.code) ?? tell('已有学员评价'))(goodsId);
