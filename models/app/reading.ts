import { succeeded } from '../../core/requests/succeeded';
import type { EffectsOf } from '../../core/store/types';
import { GetFeedbackByPhone, GetMessageCenter, GetNewAdvShow, GetUnReadNum } from '../../services/adverts';
import { GeteachBlessing } from '../../services/course';
import { GetAnswer, GetAnswersWithUser, GetUserUnreadStatus, SubmitQuestion } from '../../services/gateway/answers';
import { getPublicCourseIndex } from '../../services/gateway/courses';
import { teacherGetcansendblesscourse } from '../../services/gateway/shop';
import { getPublicCourse } from '../../services/publicCourses';
import { getAddress, getCopyright } from '../../services/user';
import { sameId } from '../ids';
import { loadInto } from '../load';
import { entries, strictlySucceeded } from '../replies';
import { startRun } from '../runs';
import { clientId } from './clientId';
import { currentMajorRecord } from './currentSubject';
import { messageReader } from './messageReader';
import { newUserRights, powerId } from './rights';

const load = loadInto('app');

/** Where the adverts of a page are kept; any other page's go to the learning centre's field. */
const advertFields: Record<number, 'extensionInfo' | 'tikuExtensionInfo' | 'mallExtensionInfo' | undefined> = {
  1: 'extensionInfo',
  2: 'tikuExtensionInfo',
  5: 'mallExtensionInfo',
};

const loadPublicCourse = load(
  () => getPublicCourse(),
  (data) => ({ publicCourse: data ?? null }),
);

const loadUnreadCounts = load(
  async (_, { app }) => GetUnReadNum(await messageReader(app)),
  (data) => data !== undefined && { unReadNum: data },
);

const loadBlessings = load(
  (payload: { page: number; teacher_id: string | number }, { app }) =>
    GeteachBlessing({ ...payload, user_id: app.user.id }),
  (data) => ({ teacherCommentList: entries(data) }),
);

/** What tab pages, messages, teacher pages and the profile show. */
export const readingEffects = {
  async getExtensionInfo({ pkid }, { select, update }) {
    const { isNewest } = startRun(`adverts of page ${pkid}`);
    const app = select((state) => state.app);
    const reply = await GetNewAdvShow({
      user_id: app.user.id,
      pk_id: pkid,
      major_id: app.currentMajor.majorId,
      power_id: powerId(newUserRights(app)),
      client_id: clientId(),
    });
    if (!succeeded(reply)) return undefined;
    if (isNewest()) update({ [advertFields[pkid] ?? 'courseExtensionInfo']: reply.data });
    return reply;
  },

  async getPublicCourse(_, tools) {
    const major = currentMajorRecord(tools.select((state) => state.app));
    if (sameId(Number(major?.public_course), 1)) {
      const reply = await loadPublicCourse(undefined, tools);
      return succeeded(reply) ? reply : undefined;
    }
    tools.update({ publicCourse: null });
    return undefined;
  },

  getIndexPublicInfoData: load(
    (_, { app }) => getPublicCourseIndex({ id: app.user.id, majorId: app.currentMajor.majorId }),
    (data) => ({ publicInfoData: entries(data) }),
  ),

  getReceAddress: load(
    (_, { app }) => getAddress({ user_id: app.user.id }),
    (data) => ({ receAddress: data || null }),
  ),
  getFeedbackByPhone: load(
    (_, { app }) => GetFeedbackByPhone({ phone: app.user.user_phone }),
    (data) => data && { feedBackRecord: data.feed_back_list, feedBackType: data.feed_type },
  ),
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
    (data) => (data ? { advmsgTypeList: data } : null),
  ),

  getUserUnreadStatus: load(
    (_, { app }) => GetUserUnreadStatus({ user_id: app.user.id }),
    (data) => ({ isRead: data || false }),
    strictlySucceeded,
  ),
  submitAnswer: (question, { select }) =>
    SubmitQuestion({ ...question, user_id: select((state) => state.app.user.id) }),
  getAnswersWithUser: (_, { select }) => GetAnswersWithUser({ user_id: select((state) => state.app.user.id) }),
  getAnswer: ({ id }, { select }) => GetAnswer({ id, userId: select((state) => state.app.user.id) }),

  getTeacherDetailInfo: load(
    ({ teacher_id }, { app }) => teacherGetcansendblesscourse({ teacher_id, user_id: app.user.id }),
    (data) => data && { teacherCommentInfo: data },
  ),
  async getTeacherDetailList(payload, tools) {
    const reply = await loadBlessings(payload, tools);
    return succeeded(reply) ? entries(reply.data) : null;
  },
} satisfies Partial<EffectsOf<'app'>>;
