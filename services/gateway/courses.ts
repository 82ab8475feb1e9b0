import { answerRequest } from '../../core/requests';
import { get, post } from '../build';
import type { Count, Flag, Id, Outcome } from '../records';

type Listed = Record<string, unknown>;

/** With a `qr_url` the user follows that code to finish the reservation. */
interface Reserved {
  qr_url?: string;
}

// Public lessons; `id` is the user's

export const getPublicCourseIndex = get(answerRequest, '/course/app/publicCourse/getIndex?id={id}&major_id={majorId}')<
  Listed[]
>;
/** With a `limit`, `publicCourses` for a short row; without, `live_data` and `playback_data`. */
export const getPublicCourseList = get(
  answerRequest,
  '/course/app/publicCourse/getList?id={id}&major_id={majorId}&limit={limit?}',
);
export const getPublicCourseDetail = get(
  answerRequest,
  '/course/app/publicCourse/getDetail?lesson_id={lessonId}&user_id={userId}&client_id={clientId}',
);
export const publicCourseSubscribe = post<'id' | 'major_id' | 'lesson_id'>(
  answerRequest,
  '/course/app/publicCourse/subscribe',
)<Reserved>;
export const publicCourseUnsubscribe = post<'id' | 'major_id' | 'lesson_id'>(
  answerRequest,
  '/course/app/publicCourse/unsubscribe',
);
export const postSaveRecord = post<'lesson_id' | 'user_id'>(answerRequest, '/course/app/publicCourse/saveRecord');
export const courseIndexGetLiveForcast = get(
  answerRequest,
  '/course/app/courseIndex/getLiveForcast?id={userId}&subject_id={subId}&major_id={majorId}',
);

interface TaughtMajor {
  id: Id;
  alias_name: string;
}

export interface FeaturedTeacher {
  id?: Id | null;
  /** Who has none is known by the account. */
  teacher_id?: Id | null;
  account_id?: Id;
  teacher_name: string;
  face_url?: string;
  content?: string;
  majors?: TaughtMajor[] | null;
}

export const mainTeacherIndexShow = get(answerRequest, '/course/app/mainTeacher/indexShow?major_id={majorId}')<{
  teacher_list?: FeaturedTeacher[];
}>;

// Special courses

export const getSpecialCourseIndex = get(
  answerRequest,
  '/course/app/specialCourse/getIndex?id={userId}&major_id={majorId}',
);
/** Pages count from 1. */
export const getSpecialCourseList = get(
  answerRequest,
  '/course/app/specialCourse/getList?id={userId}&major_id={majorId}&page_num={pageNum}',
);
export const getSpecialCourseDetail = get(
  answerRequest,
  '/course/app/specialCourse/getDetail?id={userId}&major_id={majorId}&special_id={specialId}',
);

// Lessons

/** The mini program of the teacher who guides the students of a major. */
export interface LearningGuide {
  major_id: Id;
  /** Its user name, its type and a page in it, joined by ",". */
  mini_link?: string | null;
}

/** What a lesson's page tells about it. */
export interface LessonDetail {
  name: string;
  /** Dates and times. */
  start_time: string;
  end_time: string;
  teacher?: { id: Id; teacher_name: string; face_url?: string | null; content?: string | null } | null;
  learn_guide_teacher_all?: LearningGuide[] | null;
}

/** What a student wrote about a lesson, and the teacher's answer. */
export interface Appraisal {
  image_icon?: string | null;
  user_nicename?: string | null;
  add_time: string;
  content: string;
  reply_info?: string | null;
  /** The teacher's name. */
  nickname?: string | null;
}

/** `isPublic` 1 for a public lesson, 0 for a lesson of a course. */
export const getLessonDetailVideo = get(
  answerRequest,
  '/course/app/lessonDetail/getVideo?lesson_id={lessonId}&is_public={isPublic}',
)<LessonDetail>;
export const getCheckDownloadPermission = get(
  answerRequest,
  '/course/app/v5/checkDownloadPermission?id={userId}&major_id={majorId}&subject_id={subjectId}&course_id={courseId}',
)<{ permission?: Flag }>;
export const getLessonAppraiseList = get(
  answerRequest,
  '/course/app/lessonAppraise/getList?user_id={userId}&teacher_id={teacherId}&lesson_id={lessonId}',
)<Appraisal[]>;
export const addLessonAppraise = post<'lesson_id' | 'user_id' | 'content'>(
  answerRequest,
  '/course/app/lessonAppraise/add',
);
/** `id` is the user's, `score` 1 to 5; `image_url` joins addresses by ",". */
export const postAddCourseAppraise = post<'course_id' | 'id' | 'score' | 'content' | 'image_url'>(
  answerRequest,
  '/course/app/courseAppraise/add',
);

// Teachers

export interface TeacherInfo {
  style_face_url?: string;
  teacher_name?: string;
  majors?: TaughtMajor[] | null;
  /** What the teacher is known for, in a line. */
  feature?: string;
  content?: string;
  bless_total_count?: Count;
}

export const getCourseTeachInfo = post<'teacher_id'>(answerRequest, '/course/app/Teacher/getTeacherInfo')<TeacherInfo>;
/** `course_id` 0 for no course in particular; code 1: taken. */
export const teacherAddTeacherBless = post<'teacher_id' | 'user_id' | 'content' | 'course_id'>(
  answerRequest,
  '/course/app/Teacher/addTeacherBless',
)<Outcome>;

// Reminders of all live lessons of a course stage; `id` is the user's

export const stageSubscribeSubscribe = post<'id' | 'stage_id' | 'major_id'>(
  answerRequest,
  '/course/app/stageSubscribe/subscribe',
)<Reserved>;
export const stageSubscribeUnsubscribe = post<'id' | 'stage_id'>(
  answerRequest,
  '/course/app/stageSubscribe/unsubscribe',
);
