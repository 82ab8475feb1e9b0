import type { EffectsOf } from '../../core/store/types';
import { type CourseStructure, getAllShift } from '../../services/course';
import { GetAllTestType, GetCollegesWithMajors } from '../../services/tikuReading';
import { sameId } from '../ids';
import { loadInto } from '../load';
import { isRecord, strictlySucceeded } from '../replies';

const load = loadInto('app');

const list = <T>(value: T[] | undefined) => (Array.isArray(value) ? value : null);

const loadColleges = load(
  () => GetCollegesWithMajors(),
  (data) => (data ? { AllMajorInfo: data } : console.log('获取专业失败')),
  strictlySucceeded,
);

type SubCourse = Exclude<CourseStructure['courses'][number]['sub_course'], unknown[]>;

const withLessons = (course: SubCourse): SubCourse => ({
  ...course,
  courseshift: (course.courseshift ?? []).filter(({ curlession }) => curlession),
});

/** Each course once, its years from the latest on, and only the shifts that have lessons now. */
export const tidyCourses = (structure: CourseStructure): CourseStructure => ({
  ...structure,
  courses: structure.courses
    .filter((course, place, all) => all.findIndex(({ course_id }) => sameId(course_id, course.course_id)) === place)
    .map((course) => ({
      ...course,
      year_info: [...course.year_info].sort((one, other) => Number(other.major_year) - Number(one.major_year)),
      sub_course: Array.isArray(course.sub_course)
        ? course.sub_course.map(withLessons)
        : withLessons(course.sub_course),
    })),
});

/** The lists behind every choice of a major and every question. */
export const catalogueEffects = {
  async getCollegesWithMajors(_, tools) {
    const reply = await loadColleges(undefined, tools);
    if (strictlySucceeded(reply) && reply.data) tools.put({ type: 'app/getAllTestTypeData' });
    return reply;
  },

  getAllTestTypeData: load(
    () => GetAllTestType(),
    (data) =>
      isRecord(data)
        ? { AllTestTypeData: list(data.alias), AllTestErrorTag: list(data.error_tag) }
        : console.log('获取全局试题类型失败'),
    strictlySucceeded,
  ),

  GetCourseBySubject: load(
    (_, { app: { currentMajor, user } }) =>
      getAllShift({ major_id: currentMajor.majorId, subject_id: currentMajor.subjectId, id: user.id }),
    (data, { now, asked }) =>
      isRecord(data?.subjectinfo)
        ? { courseBySubject: [...now.courseBySubject, tidyCourses(data.subjectinfo)] }
        : console.log(`${asked.app.currentMajor.subjectId}没有课程！`),
    strictlySucceeded,
  ),
} satisfies Partial<EffectsOf<'app'>>;
