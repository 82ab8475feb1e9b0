import { formatCurrentTime } from '../../core/dates';
import type { Model } from '../../core/store/types';
import { courseIndexGetIndexStat, courseIndexSaveRecord } from '../../services/studyReport';
import { loadInto } from '../load';
import { initialState } from './initialState';

const load = loadInto('courseList');

/** What the screens of courses, lessons, videos and downloads leave for each other. */
export const courseListModal: Model<'courseList'> = {
  name: 'courseList',
  initialState,
  effects: {
    getCourseIndexGetIndexStat: load(
      (_, { app }) => courseIndexGetIndexStat({ subjectId: app.currentMajor.subjectId, userId: app.user.id }),
      (data) => data && { learningCenterData: data },
    ),

    courseIndexSaveRecordModels({ lesson_id, type }, { select }) {
      const { user, currentMajor } = select((state) => state.app);
      const place = { subject_id: currentMajor.subjectId, user_id: user.id, lesson_id };
      return courseIndexSaveRecord({ ...place, time_value: formatCurrentTime(), type });
    },
  },
};
