import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import type { Count, Id } from '../records';

export interface PopupQuestion {
  id: Id;
  /** 1 one letter, 2 several, 3 one of two, 4 in words, 5 one to five stars. */
  test_type: number;
  /** HTML. */
  test_desc?: string | null;
  test_title?: string | null;
  test_op1?: string | null;
  test_op2?: string | null;
  test_op3?: string | null;
  test_op4?: string | null;
  test_op5?: string | null;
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
export const LearningPlanGetPaper = get(
  answerRequest,
  '/popup/learning_plan/getPaper?user_id={userId}&major_id={majorId}',
);
