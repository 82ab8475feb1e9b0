import { answerRequest, courseRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { CourseLesson } from './lessons';
import type { Count, Flag, HelperVideo, Id, Outcome } from './records';

// `id` is the user's, where it isn't said otherwise.

/** A part of a shift with lessons of its own. */
export interface CourseStage {
  id: Id;
  stage_name: string;
  /** The shift that holds it at the school, not the chosen one. */
  shift_id: Id;
  major_id: Id;
  subject_id: Id;
  teacher_info?: { teacher_name?: string | null; face_url?: string | null };
  is_live: Flag;
  can_download?: Flag;
  /** 0 not begun, 1 under way, 2 complete. */
  current_update_status: Id;
  ready_start_lesson?: { lesson_name?: string | null };
  /** 1 a lesson is live now, 2 the lesson that the student had last, 3 neither. */
  current_notice_type?: Id | null;
  current_notice_message?: { lesson_name?: string | null };
}

const stage: Shape<CourseStage> = { teacher_info: {}, ready_start_lesson: {}, current_notice_message: {} };

export interface CourseShift {
  id: Id;
  /** The shift's name. */
  course_name: string;
  allow_mobile?: Id | null;
  is_new?: Count | null;
}

/** What a course is shared with. */
export interface CourseShare {
  title?: string;
  content: string;
  image_url: string;
  share_url: string;
}

/** A course of the student. */
export interface Course {
  id: Id;
  course_name: string;
  soft_id: Id;
  soft_name: string;
  is_new_add?: Flag;
  /** Its introduction, and whether that is shown before the student first enters it. */
  course_desc?: string | null;
  video_url?: string | null;
  show_pop_flag?: Flag;
  allow_appraise?: Flag;
  course_share?: CourseShare;
  shift_info: CourseShift[];
  /** Of the first shift. */
  stage_info: CourseStage[];
}

export const course: Shape<Course> = { course_share: {}, shift_info: [{}], stage_info: [stage] };

/** The lesson that the student had last. */
export interface ViewRecord extends CourseLesson {
  course_id: Id;
  course_name: string;
  shift_id: Id;
  shift_name: string;
  old_shift_id: Id;
  stage_id: Id;
  stage_name: string;
  subject_id: Id;
}

/** `year_list` are the years shown, `current_year` the one to open first. */
export const getCourseYear = get(
  courseRequest,
  '/app/v5/getYear?id={user_id}&major_id={major_id}&subject_id={subject_id}',
).gives<{ year_list: Count[]; current_year?: Count }>({ year_list: [] });
/** The courses of a year; `view_record` is the lesson viewed last, if any. */
export const getCourseStructure = get(
  courseRequest,
  '/app/v5/getStructure?id={user_id}&major_id={major_id}&subject_id={subject_id}&year_name={year_name}',
).gives<{ course_info: Course[]; view_record?: ViewRecord }>({
  course_info: [course],
  view_record: { lesson_name: '', shift_name: '', stage_name: '' },
});
export const getCourseStage = get(
  courseRequest,
  '/app/v5/getStage?id={user_id}&course_id={course_id}&shift_id={shift_id}&major_id={major_id}&subject_id={subject_id}',
).gives<CourseStage[]>([stage]);
export const newAdjustSaveRecord = post<
  'shift_id' | 'user_id' | 'subject_id' | 'stage_id' | 'lesson_id' | 'lesson_name' | 'course_id'
>(courseRequest, '/app/v5/saveRecord').gives<Outcome & { message?: string }>({});
/** The course's introduction was shown. */
export const newCourseSavePop = post<'course_id' | 'user_id'>(courseRequest, '/app/v5/savePop');

/** With a `qr_url` the user follows that code to finish the reservation. */
export interface Reserved {
  qr_url?: string;
}

export const stageSubscribeSubscribe = post<'id' | 'stage_id' | 'major_id'>(
  answerRequest,
  '/course/app/stageSubscribe/subscribe',
).gives<Reserved>({});
export const stageSubscribeUnsubscribe = post<'id' | 'stage_id'>(
  answerRequest,
  '/course/app/stageSubscribe/unsubscribe',
);

export interface Evaluation {
  image_icon?: string;
  user_nicename: string;
  /** Stars. */
  score: Count;
  create_time: string;
  content: string;
  image_url: string[];
}

export interface Evaluations {
  appraise_list: Evaluation[];
  appraise_count?: Count;
}

const evaluations: Shape<Evaluations> = { appraise_list: [{ image_url: [] }] };

export const courseAppraiseGetList = get(
  courseRequest,
  '/app/courseAppraise/getListNew?id={userId}&course_id={courseId}',
).gives<Evaluations>(evaluations);
/** `id` is the user's, `score` 1 to 5; `image_url` joins addresses by ",". */
export const postAddCourseAppraise = post<'course_id' | 'id' | 'score' | 'content' | 'image_url'>(
  answerRequest,
  '/course/app/courseAppraise/add',
);
/** Pictures by major. `id` is the user's. */
export const getTimeTable = get(courseRequest, '/app/adjust/getTimeTable?id={id}').gives<
  { major_id: Id; major_name: string; timetable: { course_name: string; timetable_url?: string | null }[] }[]
>([{ timetable: [{}] }]);
export const getPreschoolGuide = get(courseRequest, '/app/v4/getGuide').gives<{
  title: string;
  video_url: string;
  desc: string;
}>({ desc: '' });
export const getHelperData = get(courseRequest, '/app/v4/getHelper?major_id={majorId}').gives<HelperVideo[]>([{}]);
