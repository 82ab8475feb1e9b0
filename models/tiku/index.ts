import { filterDateTime } from '../../core/dates';
import { getState } from '../../core/store';
import type { Model, State } from '../../core/store/types';
import { getHelperData } from '../../services/courses';
import { getChapterList, getChapterTestRecord, getOftenErrorCurrentMode } from '../../services/practice';
import { getUserTaskPreGetTask } from '../../services/tasks';
import { loadInto } from '../load';
import { strictlySucceeded } from '../replies';
import { initialState } from './initialState';
import { savingEffects } from './saving';
import { withChapterMode, withDefaults, withMode } from './testSetup';

const load = loadInto('tiku');

/** Whose question bank, under the names that most services use. */
const mine = ({ app }: State) => ({ user_id: app.user.id, subject_id: app.currentMajor.subjectId });

/** The question bank's shared state: practice settings, the test timer, and what one screen leaves for the next. */
export const tikuModal: Model<'tiku'> = {
  name: 'tiku',
  initialState,
  effects: {
    ...savingEffects,

    async upDateTestSetup({ testlibModuleConfig }, { select, update }) {
      if (testlibModuleConfig.length === 0) return;
      const { testSetup } = select((state) => state.tiku);
      update({ testSetup: withDefaults(testSetup, testlibModuleConfig) });
    },

    getChapterlist: load(
      (_, state) => getChapterList(mine(state)),
      (data, { asked }) =>
        data
          ? { chapter: { chapterList: { [String(asked.app.currentMajor.subjectId)]: data } } }
          : console.log('暂无章节列表'),
      strictlySucceeded,
    ),

    getChapterTestRecordData: load(
      (_, state) => getChapterTestRecord(mine(state)),
      (data, { now: { testSetup } }) => {
        if (!data) return;
        // An open practice keeps its view, also below another page.
        const isOpen = getState().router.routes.some(({ routeName }) => routeName === 'TikuChapterall');
        return { chapterTestRecord: data, ...(!isOpen && { testSetup: withChapterMode(testSetup, data) }) };
      },
    ),

    getOftenErrorCurrentModeData: load(
      (_, state) => getOftenErrorCurrentMode(mine(state)),
      (data, { now, payload }) => data && payload.isWanted() && { testSetup: withMode(now.testSetup, data) },
    ),

    getUserTaskPreGetTaskModelData: load(
      (_, { app }) =>
        getUserTaskPreGetTask({
          subId: app.currentMajor.subjectId,
          userId: app.user.id,
          taskDate: filterDateTime(new Date(), 0),
        }),
      (data) => data && { notDoneTaskCount: Number(data.not_done_task_count) },
    ),

    getHelperModelData: load(
      (_, { app }) => getHelperData({ majorId: app.currentMajor.majorId }),
      (data) => ({ learningHelperData: data?.length ? data : null }),
    ),
  },
};
