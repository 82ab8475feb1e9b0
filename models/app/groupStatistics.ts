import { succeeded } from '../../core/requests/succeeded';
import { AddGroupStatistics } from '../../services/adverts';
import type { Id } from '../../services/records';
import type { AppState } from './state';

/** Counts that the user shared a group purchase. */
export async function addGroupStatistics(goodsId: Id, { user }: Pick<AppState, 'user'>): Promise<void> {
  const reply = await AddGroupStatistics({ goods_id: goodsId, user_id: user.id }).catch(() => undefined);
  if (!succeeded(reply) || !reply.data?.id) console.log('统计失败');
}
