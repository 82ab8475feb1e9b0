import { adverRequest, answerRequest, courseRequest, tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { DocumentCategory } from './documents';
import type { GoodsItem } from './goods';
import type { Count, Flag, Id } from './records';

/** What goes with a lesson's video. */
export interface CourseOffers {
  goods?: { has_goods?: Flag; data: GoodsItem[] };
  /** Its documents. */
  categories?: { has_download?: Flag; data: DocumentCategory[] };
}

export const courseOffers: Shape<CourseOffers> = { goods: { data: [{}] }, categories: { data: [{}] } };

/** `is_open` is 0 for a lesson of a course, 1 for a public lesson, 2 for one of a special course. */
export const getNewCourse = post<'major_id' | 'course_id' | 'shift_id' | 'is_open' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.getNewCourse',
).gives<CourseOffers>(courseOffers);

/** A knowledge point of a lesson. */
export interface LessonPoint {
  chapter_id: Id;
  knowledge_id: Id;
  knowledge_name: string;
  /** Where it stands in the video, as HH:MM:SS; empty where that isn't known. */
  start_time?: string | null;
  end_time?: string | null;
  /** In seconds. */
  duration?: Count | null;
  /** Its questions, and those answered. */
  total_count?: Count | null;
  done_count?: Count | null;
  /** How difficult it is, how often it is examined, and how important it is. */
  level?: Count | null;
  exam_rate?: Count | null;
  knowledge_weight?: Count | null;
}

export const lessonKnowledgeGetById = get(
  courseRequest,
  '/app/lessonKnowledge/getById?lesson_id={lessonId}&id={userId}',
).gives<LessonPoint[]>([{}]);

/** What a student wrote about a lesson, and the teacher's answer. */
export interface LessonAppraisal {
  image_icon?: string | null;
  user_nicename?: string | null;
  add_time: string;
  content: string;
  reply_info?: string | null;
  /** The teacher's name. */
  nickname?: string | null;
}

export const getLessonAppraiseList = get(
  answerRequest,
  '/course/app/lessonAppraise/getList?user_id={userId}&teacher_id={teacherId}&lesson_id={lessonId}',
).gives<LessonAppraisal[]>([{}]);
export const addLessonAppraise = post<'lesson_id' | 'user_id' | 'content'>(
  answerRequest,
  '/course/app/lessonAppraise/add',
);

/** What a question in a window over a lesson says: HTML, of which anything may be missing, and plain options. */
export interface WindowQuestion {
  test_desc?: string | null;
  test_title?: string | null;
  test_op1?: string | null;
  test_op2?: string | null;
  test_op3?: string | null;
  test_op4?: string | null;
  test_op5?: string | null;
}

/** A question that comes up during a lesson. */
export interface QuizQuestion extends WindowQuestion {
  id: Id;
  lesson_id: Id;
  /** When it comes up in the video, as HH:MM:SS; those of the same second come up together. */
  popup_time: string;
  test_type: Count;
  /** The right letters. */
  test_answer: string;
}

export const getCourseTestModal = get(tikuRequest, '/app/QuestionPopup/getPopupQuestion?lesson_id={lessonId}').gives<
  QuizQuestion[]
>([{ popup_time: '', test_answer: '' }]);

/** A question that is asked on leaving a lesson. */
export interface PopupQuestion extends WindowQuestion {
  id: Id;
  /** 1 one letter, 2 several, 3 one of two, 4 in words, 5 one to five stars. */
  test_type: number;
}

/** What a student is asked when leaving a lesson; without a paper the record is empty. */
export interface LessonPopup {
  id: Id;
  is_first?: Count;
  /** `paper_type` 1 questionnaire, 2 evaluation. */
  paper_info?: { popup_name: string; popup_content: string; paper_type: Count };
  testset: { test_name: string; test_type: number; testlib: PopupQuestion[] }[];
}

export const lessonPopup: Shape<LessonPopup> = { paper_info: {}, testset: [{ testlib: [{}] }] };

export const getCourseModal = get(
  answerRequest,
  '/popup/app/getQuestion?lesson_id={lessonId}&user_id={userId}',
).gives<LessonPopup>(lessonPopup);
/** `save` lists `id` and `ans` of each question answered; a reply of 1: taken. */
export const SubmitCourseModal = post<'papertest_id' | 'save'>(answerRequest, '/popup/app/saveResult').gives<Count>();
