import { succeeded } from '../../core/requests/succeeded';
import type { EffectsOf } from '../../core/store/types';
import { AddInfoData, Choose } from '../../services/articles';
import { sameId } from '../ids';
import { strictlySucceeded } from '../replies';
import { countView, countVote, markLiked } from './articleMarks';

export const articleEffects = {
  async addInfoData({ type, information_id }, { select }) {
    const customer_id = select((state) => state.app.user.id) ?? '';
    const reply = await AddInfoData({ type, information_id, customer_id });
    if (!strictlySucceeded(reply)) return reply;
    if (type === 0) countView(information_id);
    if (type === 2 || type === 3) markLiked(information_id, type === 2);
    return reply;
  },

  async setStatistics({ info_id, option_id }, { select }) {
    const customer_id = select((state) => state.app.user.id);
    const reply = await Choose({ customer_id, info_id, option_id });
    if (succeeded(reply) && sameId(reply.data?.code, 1)) countVote(info_id, option_id);
    return reply;
  },
} satisfies Partial<EffectsOf<'app'>>;
