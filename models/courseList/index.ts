import { formatCurrentTime } from '../../core/dates';
import { succeeded } from '../../core/requests/succeeded';
import type { Model } from '../../core/store/types';
import { GetAdvertisement } from '../../services/adverts';
import { getCourseSelect, getLessonsByCourses, lessonKnowledgeGetById } from '../../services/course';
import { courseIndexGetIndexStat } from '../../services/tikuReading';
import { courseIndexSaveRecord } from '../../services/tikuSaving';
import { sameId } from '../ids';
import { loadInto } from '../load';
import { entries, isRecord } from '../replies';
import { initialState } from './initialState';
import { type FreeCourse, lessonsToFetch, lessonsToPlay } from './lessons';
import type { CourseListState } from './state';

const load = loadInto('courseList');

const loadCourseSelect = load(
  (_, { app: { user, currentMajor } }) =>
    getCourseSelect({ id: user.id, major_id: currentMajor.majorId, subject_id: currentMajor.subjectId }),
  (data, { reply }) => (data ? { courseAdjustIndex: data } : console.log(reply?.msg)),
);

/** The adverts of one package, from a slot that holds those of all as JSON text. */
function advertsOf(softId: string | number, text: string): unknown[] {
  const slot: { data?: Record<string, unknown[] | null> } = JSON.parse(text);
  return slot.data?.[softId] ?? [];
}

/** The chosen stage of a course, and what to keep of it beside the lessons. */
function findStage(course: FreeCourse, stage: number, baseInfo: Partial<CourseListState['baseInfo']>) {
  const entry = course.freecourse[stage];
  const lessons = entry?.freecourse[0];
  return (
    entry && lessons && { lessons, baseInfo: { ...baseInfo, stage, shift_name: entry.shift_name, shift_id: entry.id } }
  );
}

/** What the screens of courses, lessons, videos and downloads leave for each other. */
export const courseListModal: Model<'courseList'> = {
  name: 'courseList',
  initialState,
  effects: {
    getLessonKnowledge: load(
      ({ lessonId }, { app }) => lessonKnowledgeGetById({ lessonId, userId: app.user.id }),
      (data) => ({ knowledgePointsData: entries(data) }),
    ),

    getCourseIndexGetIndexStat: load(
      (_, { app }) => courseIndexGetIndexStat({ subjectId: app.currentMajor.subjectId, userId: app.user.id }),
      (data) => isRecord(data) && { learningCenterData: data },
    ),

    courseIndexSaveRecordModels({ lesson_id, type }, { select }) {
      const { user, currentMajor } = select((state) => state.app);
      const place = { subject_id: currentMajor.subjectId, user_id: user.id, lesson_id };
      return courseIndexSaveRecord({ ...place, time_value: formatCurrentTime(), type });
    },

    newGetDownList: async ({ fcourseList }, { update }) =>
      update({ newDownList: fcourseList.stage.flatMap(({ lesson }) => lesson) }),

    async getPlayList({ fcourseList, stage, baseInfo, ...place }, { update }) {
      if (!sameId(Number(fcourseList.havefreecoures), 1)) return;
      const found = findStage(fcourseList, stage, baseInfo);
      if (found) update({ ...lessonsToPlay(found.lessons.coursedetails, place), baseInfo: found.baseInfo });
    },

    async getDownList({ fcourseList, stage, baseInfo }, { update }) {
      const found = findStage(fcourseList, stage, baseInfo);
      if (found) update({ ...lessonsToFetch(found.lessons), baseInfo: found.baseInfo });
    },

    getLessonsBycourse: load(
      ({ courseid }) => getLessonsByCourses({ course_id: courseid }),
      (data) =>
        data?.lessons && {
          marketCourseInfo: [...data.lessons].sort((one, other) => (one.start_time < other.start_time ? -1 : 1)),
        },
    ),

    getAdvBysoft: load(
      ({ ids }) => GetAdvertisement({ id: ids }),
      (data, { payload }) => ({ marketAdver: isRecord(data) ? advertsOf(payload.softid, data.fomat_text) : [] }),
    ),

    async getNewCourseSelect(_, tools) {
      const reply = await loadCourseSelect(undefined, tools);
      return succeeded(reply) ? reply.data : undefined;
    },
  },
};
