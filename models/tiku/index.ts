import { filterDateTime, formatCurrentTime } from '../../core/dates';
import { tellReason } from '../../core/messages';
import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { getState } from '../../core/store';
import type { Model, State } from '../../core/store/types';
import { getHelperData } from '../../services/course';
import { LearningPlanGetPaper } from '../../services/gateway/popups';
import {
  chapterAlltest,
  getChapterList,
  getChapterTestRecord,
  getCountError,
  getOftenErrorCurrentMode,
  getUserTaskPreGetTask,
} from '../../services/tikuReading';
import { intelligentAtlasSaveTime } from '../../services/tikuSaving';
import { loadInto } from '../load';
import { entries, isRecord, strictlySucceeded } from '../replies';
import { initialState } from './initialState';
import { savingEffects } from './saving';
import { withChapterMode, withDefaults, withMode } from './testSetup';

const load = loadInto('tiku');

/** Whose question bank, under the names that most services use. */
const mine = ({ app }: State) => ({ user_id: app.user.id, subject_id: app.currentMajor.subjectId });

const loadErrorCounts = load(
  (payload: Record<string, string | number>) => getCountError(payload),
  (data) => isRecord(data) && { errorConsoliDate: data },
);

const loadLearningPlan = load(
  (_, { app }) => LearningPlanGetPaper({ userId: app.user.id, majorId: app.currentMajor.majorId }),
  (data) => isRecord(data) && { learningPlanData: data },
);

/** The data of a good reply; of any other the user is told. */
function dataOrToast<T>(reply: Reply<T>) {
  if (succeeded(reply)) return isRecord(reply.data) ? reply.data : undefined;
  tellReason(reply);
  return undefined;
}

/** The question bank's shared state: practice settings, the test timer, and what one screen leaves for the next. */
export const tikuModal: Model<'tiku'> = {
  name: 'tiku',
  initialState,
  effects: {
    ...savingEffects,

    async upDateTestSetup({ testlibModuleConfig }, { select, update }) {
      const defaults = entries(testlibModuleConfig);
      if (defaults)
        update({
          testSetup: withDefaults(
            select((state) => state.tiku.testSetup),
            defaults,
          ),
        });
    },

    getTesttime: async (seconds, { update }) => update({ testTime: Number(seconds) > 1 }),

    getChapterlist: load(
      (_, state) => getChapterList(mine(state)),
      (data, { now, asked }) =>
        data
          ? { chapter: { ...now.chapter, chapterList: { [String(asked.app.currentMajor.subjectId)]: data } } }
          : console.log('暂无章节列表'),
      strictlySucceeded,
    ),

    chapterAlltest: load(
      ({ chapterid }, { app }) => chapterAlltest({ chapter_id: chapterid, user_id: app.user.id }),
      (data, { now }) =>
        data?.testset ? { chapter: { ...now.chapter, chapterAlltest: data } } : console.log('暂无试题数据'),
      strictlySucceeded,
    ),

    getChapterTestRecordData: load(
      (_, state) => getChapterTestRecord(mine(state)),
      (data, { now: { testSetup } }) => {
        if (!isRecord(data)) return;
        // An open practice keeps its view, also below another page.
        const isOpen = getState().router.routes.some(({ routeName }) => routeName === 'TikuChapterall');
        return { chapterTestRecord: data, ...(!isOpen && { testSetup: withChapterMode(testSetup, data) }) };
      },
    ),

    getOftenErrorCurrentModeData: load(
      (_, state) => getOftenErrorCurrentMode(mine(state)),
      (data, { now, payload }) => isRecord(data) && payload.isWanted() && { testSetup: withMode(now.testSetup, data) },
    ),

    getCountError: async (payload, tools) => dataOrToast(await loadErrorCounts(payload, tools)),
    getLearningPlanData: async (_, tools) => dataOrToast(await loadLearningPlan(undefined, tools)),

    getUserTaskPreGetTaskModelData: load(
      (_, { app }) =>
        getUserTaskPreGetTask({
          subId: app.currentMajor.subjectId,
          userId: app.user.id,
          taskDate: filterDateTime(new Date(), 0),
        }),
      (data) => isRecord(data) && { notDoneTaskCount: Number(data.not_done_task_count) },
    ),

    getIntelligentAtlasSaveTime: load(
      ({ type }, state) => intelligentAtlasSaveTime({ ...mine(state), type, time_value: formatCurrentTime() }),
      (data, { payload }) => ({ intelligentAtlasSaveTimeState: isRecord(data) ? payload.type === 'start' : null }),
    ),

    getHelperModelData: load(
      (_, { app }) => getHelperData({ majorId: app.currentMajor.majorId }),
      (data) => ({ learningHelperData: entries(data) }),
    ),
  },
};
