import { answerRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Reserved } from './courses';
import type { GoodsItem } from './goods';
import { type LearningGuide, type LessonDetail, learningGuide } from './lessons';
import type { Count, Flag, Id } from './records';

// `id` is the user's.

/** A public lesson, or one of a special course. */
export interface PublicLesson {
  lesson_id: Id;
  course_name: string;
  teacher_name?: string;
  /** The teacher's picture. */
  face_url?: string | null;
  /** "100": in the live cloud. */
  ishuantuo: Id;
  /** Local dates and times. */
  start_time: string;
  end_time: string;
  /** 1 reserved, 2 not. */
  subscribe_status?: Id | null;
  subscribe_count?: Count | null;
  /** The live room, and whether it belongs to the new live service. */
  course_id?: Id | null;
  is_new_live?: Flag;
  /** Of a recorded lesson. */
  video_url?: string | null;
  handout_url?: string | null;
  entrance_image?: string | null;
}

/** A lesson of the live forecast belongs to a course. */
export interface ForecastLesson extends PublicLesson {
  id: Id;
  classroom_id?: Id;
  shift_id?: Id;
}

/** The lessons of a day. */
export interface LessonDay<Lesson extends PublicLesson = PublicLesson> {
  /** As a date. */
  date?: string | null;
  /** 1: one of them is reserved. */
  subscribe_status?: Id | null;
  course_list: Lesson[];
}

const lessonDay: Shape<LessonDay> = { course_list: [{}] };

/** A public lesson as its own page shows it. */
export interface WholeLesson extends PublicLesson {
  /** The page's title. */
  name?: string;
  teacherInfo?: LessonDetail['teacher'];
  video_coverss?: string | null;
  /** As HTML. */
  course_desc?: string | null;
  goods: GoodsItem[];
  learn_guide_teacher_all: LearningGuide[];
  share_image?: string | null;
}

const wholeLesson: Shape<WholeLesson> = { teacherInfo: {}, goods: [{}], learn_guide_teacher_all: [learningGuide] };

interface PublicLessonDays {
  publicCourses: LessonDay[];
  live_data: LessonDay[];
  playback_data: LessonDay[];
}

/** With a `limit`, `publicCourses` for a short row; without, `live_data` and `playback_data`. */
export const getPublicCourseList = get(
  answerRequest,
  '/course/app/publicCourse/getList?id={id}&major_id={majorId}&limit={limit?}',
).gives<PublicLessonDays>({ publicCourses: [lessonDay], live_data: [lessonDay], playback_data: [lessonDay] });
export const getPublicCourseDetail = get(
  answerRequest,
  '/course/app/publicCourse/getDetail?lesson_id={lessonId}&user_id={userId}&client_id={clientId}',
).gives<{ lesson?: WholeLesson }>({ lesson: wholeLesson });
export const publicCourseSubscribe = post<'id' | 'major_id' | 'lesson_id'>(
  answerRequest,
  '/course/app/publicCourse/subscribe',
).gives<Reserved>({});
export const publicCourseUnsubscribe = post<'id' | 'major_id' | 'lesson_id'>(
  answerRequest,
  '/course/app/publicCourse/unsubscribe',
);
export const postSaveRecord = post<'lesson_id' | 'user_id'>(answerRequest, '/course/app/publicCourse/saveRecord');
export const courseIndexGetLiveForcast = get(
  answerRequest,
  '/course/app/courseIndex/getLiveForcast?id={userId}&subject_id={subId}&major_id={majorId}',
).gives<{ live_forcast: LessonDay<ForecastLesson>[] }>({ live_forcast: [lessonDay] });

/** A special course in the list of them. */
export interface ListedSpecialCourse {
  id: Id;
  cover_img?: string | null;
  special_title: string;
  /** 1: all its lessons are over. */
  is_finish?: Id | null;
  /** Of its main teacher. */
  teacher_name?: string | null;
  subscribe_count?: Count | null;
}

export interface CourseTeacher {
  teacher_id: Id;
  teacher_name: string;
  face_url?: string | null;
  desc?: string | null;
}

/** A special course as its own page shows it. */
export interface SpecialCourse extends Pick<ListedSpecialCourse, 'is_finish'> {
  detail_img?: string | null;
  special_title?: string | null;
  special_desc?: string | null;
  /** A plain text. */
  special_content?: string | null;
  teacher_list: CourseTeacher[];
  course_list: PublicLesson[];
}

/** A special course as the home tab shows it. */
export interface SpecialCourseTopic {
  id: Id;
  special_title: string;
  cover_img?: string | null;
  /** Its latest one; a course without any isn't shown. */
  last_lesson?: { start_time?: string | null; end_time?: string | null };
}

export const getSpecialCourseIndex = get(
  answerRequest,
  '/course/app/specialCourse/getIndex?id={userId}&major_id={majorId}',
).gives<SpecialCourseTopic[]>([{ last_lesson: {} }]);
/** Pages count from 1. */
export const getSpecialCourseList = get(
  answerRequest,
  '/course/app/specialCourse/getList?id={userId}&major_id={majorId}&page_num={pageNum}',
).gives<{ list: ListedSpecialCourse[] }>({ list: [{}] });
export const getSpecialCourseDetail = get(
  answerRequest,
  '/course/app/specialCourse/getDetail?id={userId}&major_id={majorId}&special_id={specialId}',
).gives<SpecialCourse>({ teacher_list: [{}], course_list: [{}] });
