import { answerRequest, contentRequest, courseRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { type Account, type Article, article } from './articles';
import { get, post } from './build';
import type { GoodsItem } from './goods';
import type { Count, Id, Outcome } from './records';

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
export const GetTeachContent = post<'teacher_id' | 'page' | 'account_id' | 'customer_id'>(
  contentRequest,
  '/Api/getInfoNew',
).gives<{ account?: Account; info: Article[] }>({ account: {}, info: [article] });
/** Pages count from 1. */
export const GetGoodsListbytId = get(
  answerRequest,
  '/newpay/app/goods/getlistbytid?teacher_id={teacher_id}&page={page}&platform={platform}&major_id={majorId}',
).gives<GoodsItem[]>([{}]);

/** What a student wishes a teacher. */
export interface Blessing {
  id: Id;
  image_icon?: string;
  user_nicename?: string;
  create_time?: string;
  /** "0": marked with a flame. */
  istop?: string;
  content?: string;
}

/** Pages count from 1. */
export const GeteachBlessing = post<'page' | 'teacher_id' | 'user_id'>(
  courseRequest,
  '/app/Teacher/getTeacherBless',
).gives<Blessing[]>([{}]);
/** The user's courses with a teacher, for a blessing. */
export const teacherGetcansendblesscourse = post<'teacher_id' | 'user_id'>(
  answerRequest,
  '/newpay/app/goods/getcansendblesscourse',
).gives<{ course: { id: Id; course_name: string }[]; [field: string]: unknown }>({ course: [{}] });
/** `course_id` 0 for no course in particular; code 1: taken. */
export const teacherAddTeacherBless = post<'teacher_id' | 'user_id' | 'content' | 'course_id'>(
  answerRequest,
  '/course/app/Teacher/addTeacherBless',
).gives<Outcome>({});
