import { succeeded } from '../../core/requests/succeeded';
import type { EffectsOf, State } from '../../core/store/types';
import { getAddress, getCopyright } from '../../services/account';
import { GetNewAdvShow, noAdverts } from '../../services/adverts';
import { GetFeedbackByPhone } from '../../services/feedback';
import { GetMessageCenter, GetUnReadNum } from '../../services/messages';
import { GetAnswer, GetAnswersWithUser, GetUserUnreadStatus, SubmitQuestion } from '../../services/threads';
import { loadInto } from '../load';
import { strictlySucceeded } from '../replies';
import { clientId } from './clientId';
import { messageReader, readerOf } from './messageReader';
import { newUserRights, powerId } from './rights';

const load = loadInto('app');

const askAdverts = ({ pkid }: { pkid: number }, { app }: State) =>
  GetNewAdvShow({
    user_id: app.user.id,
    pk_id: pkid,
    major_id: app.currentMajor.majorId,
    power_id: powerId(newUserRights(app)),
    client_id: clientId(),
  });

const questionBank = 2;
const loadTikuAdverts = load(askAdverts, (data, { reply }) => succeeded(reply) && { tikuExtensionInfo: data ?? null });

const loadUnreadCounts = load(
  async (_, { app }) => GetUnReadNum(await messageReader(app)),
  (data, { reply }) => succeeded(reply) && { unReadNum: data ?? 0 },
);

/** What tab pages, messages and the profile show. */
export const readingEffects = {
  async getExtensionInfo(payload, tools) {
    const reply = await (payload.pkid === questionBank
      ? loadTikuAdverts(payload, tools)
      : askAdverts(
          payload,
          tools.select((state) => state),
        ));
    return succeeded(reply) ? { ...reply, data: reply.data ?? noAdverts } : undefined;
  },

  getReceAddress: load(
    (_, { app }) => getAddress({ user_id: app.user.id }),
    (data) => ({ receAddress: data ?? null }),
  ),
  getFeedbackByPhone: (_, { select }) => GetFeedbackByPhone({ phone: select((state) => state.app.user.user_phone) }),
  getCopyright: load(
    () => getCopyright(),
    (data) => data && { copyright: data.copyright },
  ),

  async getUnreadNum(_, tools) {
    const reply = await loadUnreadCounts(undefined, tools);
    return (succeeded(reply) && reply.data) || 0;
  },
  getAdvmsgTypeList: load(
    async (_, { app }) => GetMessageCenter(await messageReader(app)),
    (data, { asked }) => data && { advmsgTypeList: { reader: readerOf(asked.app), types: data } },
  ),

  getUserUnreadStatus: load(
    (_, { app }) => GetUserUnreadStatus({ user_id: app.user.id }),
    (data) => ({ isRead: data ?? false }),
    strictlySucceeded,
  ),
  submitAnswer: (question, { select }) =>
    SubmitQuestion({ ...question, user_id: select((state) => state.app.user.id) }),
  getAnswersWithUser: (_, { select }) => GetAnswersWithUser({ user_id: select((state) => state.app.user.id) }),
  getAnswer: ({ id }, { select }) => GetAnswer({ id, userId: select((state) => state.app.user.id) }),
} satisfies Partial<EffectsOf<'app'>>;
