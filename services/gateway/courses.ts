import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import type { Count, Flag, Id, Outcome } from '../records';

/** With a `qr_url` the user follows that code to finish the reservation. */
export interface Reserved {
  qr_url?: string;
}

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
  majors: TaughtMajor[];
}

export const featuredTeacher: Shape<FeaturedTeacher> = { majors: [{}] };

export const mainTeacherIndexShow = get(answerRequest, '/course/app/mainTeacher/indexShow?major_id={majorId}').gives<{
  teacher_list: FeaturedTeacher[];
}>({ teacher_list: [featuredTeacher] });

// Lessons

/** The mini program of the teacher who guides the students of a major. */
export interface LearningGuide {
  major_id: Id;
  /** Its user name, its type and a page in it, joined by ",". */
  mini_link: string;
}

/** What a lesson's page tells about it. */
export interface LessonDetail {
  name: string;
  /** Dates and times. */
  start_time: string;
  end_time: string;
  teacher?: { id: Id; teacher_name: string; face_url?: string | null; content?: string | null };
  learn_guide_teacher_all: LearningGuide[];
}

export const learningGuide: Shape<LearningGuide> = { mini_link: '' };

export const lessonDetail: Shape<LessonDetail> = { teacher: {}, learn_guide_teacher_all: [learningGuide] };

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
).gives<LessonDetail>(lessonDetail);
export const getCheckDownloadPermission = get(
  answerRequest,
  '/course/app/v5/checkDownloadPermission?id={userId}&major_id={majorId}&subject_id={subjectId}&course_id={courseId}',
).gives<{ permission?: Flag }>({});
export const getLessonAppraiseList = get(
  answerRequest,
  '/course/app/lessonAppraise/getList?user_id={userId}&teacher_id={teacherId}&lesson_id={lessonId}',
).gives<Appraisal[]>([{}]);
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
  teacher_name: string;
  majors: TaughtMajor[];
  /** What the teacher is known for, in a line. */
  feature?: string;
  content?: string;
  bless_total_count?: Count;
}

export const teacherInfo: Shape<TeacherInfo> = { teacher_name: 'needed', majors: [{}] };

export const getCourseTeachInfo = post<'teacher_id'>(
  answerRequest,
  '/course/app/Teacher/getTeacherInfo',
).gives<TeacherInfo>(teacherInfo);
/** `course_id` 0 for no course in particular; code 1: taken. */
export const teacherAddTeacherBless = post<'teacher_id' | 'user_id' | 'content' | 'course_id'>(
  answerRequest,
  '/course/app/Teacher/addTeacherBless',
).gives<Outcome>({});

// Reminders of all live lessons of a course stage; `id` is the user's

export const stageSubscribeSubscribe = post<'id' | 'stage_id' | 'major_id'>(
  answerRequest,
  '/course/app/stageSubscribe/subscribe',
).gives<Reserved>({});
export const stageSubscribeUnsubscribe = post<'id' | 'stage_id'>(
  answerRequest,
  '/course/app/stageSubscribe/unsubscribe',
);
