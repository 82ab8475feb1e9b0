import { colors } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { ListedOrder } from '../../../services/orders';

const state = (word: string, color = colors.text) => ({ word, color });

const states: Record<number, ReturnType<typeof state>> = {
  1: state('已创建'),
  2: state('已支付'),
  3: state('激活成功', colors.brand),
  4: state('激活失败', colors.alert),
  6: state('已退款'),
};

/** The word that says how an order stands. */
export function orderState({ status, class_id, groupon_state }: ListedOrder) {
  const number = Number(status);
  if (sameId(groupon_state, 2) && [2, 3, 4].includes(number)) return state('退款中');
  // Some goods have nothing to activate.
  if (number === 4 && sameId(class_id, 3)) return state('支付成功');
  return states[number];
}
