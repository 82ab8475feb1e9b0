import { succeeded } from '../../core/requests/succeeded';
import type { EffectsOf } from '../../core/store/types';
import { AddInfoData, Choose, Follow, GetAccountInfo, GetInfoDetail, GetMajorInfo } from '../../services/content';
import { getNewInfoDetailApi } from '../../services/gateway/articles';
import { sameId } from '../ids';
import { loadInto } from '../load';
import { entries, isRecord, strictlySucceeded } from '../replies';
import { countView, countVote, markFollowed, markLiked } from './articleMarks';
import type { AppState } from './state';

const load = loadInto('app');

const orNull = <T>(data: T | undefined) => (isRecord(data) ? data : null);

/** The user as the content server knows them; empty without one. */
const customer = ({ user }: AppState) => user.id ?? '';

const loadAccount = load(
  (payload: { page: number; account_id: string | number }, { app }) =>
    GetAccountInfo({ ...payload, customer_id: app.user.id }),
  (page) => isRecord(page?.data) && { accountInfo: orNull(page.data.account), userArticleList: page.data.info ?? [] },
  (reply) => succeeded(reply) && sameId(reply.data?.code, 0),
);

export const articleEffects = {
  getMajorInfo: load(
    GetMajorInfo,
    (data) =>
      data?.account &&
      (entries(data.info)
        ? { articleList: data.info, accountList: [] }
        : { articleList: [], accountList: data.account }),
    strictlySucceeded,
  ),

  getInfoDetail: load(
    (payload, { app }) => GetInfoDetail({ ...payload, customer_id: app.user.id }),
    (data) => isRecord(data) && { detail: orNull(data.detail), recommendList: data.info || [] },
  ),

  async getAccountInfo(payload, tools) {
    const reply = await loadAccount(payload, tools);
    return succeeded(reply) && sameId(reply.data?.code, 0) ? reply : undefined;
  },

  async getNewInfoDetail(payload, { select }) {
    const reply = await getNewInfoDetailApi({ ...payload, customer_id: customer(select((state) => state.app)) });
    return succeeded(reply) && Object.keys(reply.data?.detail ?? {}).length > 0 ? reply : null;
  },

  async followAction({ account_id, type }, { select, update }) {
    const customer_id = select((state) => state.app.user.id);
    const reply = await Follow({ account_id, type, customer_id });
    if (!strictlySucceeded(reply) || reply.data?.code !== 0) return;
    update(
      markFollowed(
        select((state) => state.app),
        account_id,
        type === 0,
      ),
    );
  },

  async addInfoData({ type, information_id }, { select, update }) {
    const reply = await AddInfoData({ type, information_id, customer_id: customer(select((state) => state.app)) });
    if (!strictlySucceeded(reply)) return reply;
    const app = select((state) => state.app);
    if (type === 0) update(countView(app, information_id));
    if (type === 2 || type === 3) update(markLiked(app, information_id, type === 2));
    return reply;
  },

  async setStatistics({ info_id, option_id }, { select, update }) {
    const customer_id = select((state) => state.app.user.id);
    const reply = await Choose({ customer_id, info_id, option_id });
    if (succeeded(reply) && sameId(reply.data?.code, 1))
      update(
        countVote(
          select((state) => state.app),
          info_id,
          option_id,
        ),
      );
    return reply;
  },
} satisfies Partial<EffectsOf<'app'>>;
