import { answerRequest } from '../../core/requests';
import { get, post } from '../build';
import type { Count, Id } from '../records';

/** What a student is asked when leaving a lesson. */
export interface LessonPopup {
  id: Id;
  is_first?: Count;
  /** `paper_type` 1 questionnaire, 2 evaluation. */
  paper_info: { popup_name: string; popup_content: string; paper_type: Count };
  testset: { test_name: string; testlib: Record<string, unknown>[] }[];
}

export const getCourseModal = get(
  answerRequest,
  '/popup/app/getQuestion?lesson_id={lessonId}&user_id={userId}',
)<LessonPopup>;
/** `save` lists `id` and `ans` of each question answered; a reply of 1: taken. */
export const SubmitCourseModal = post<'papertest_id' | 'save'>(answerRequest, '/popup/app/saveResult')<Count>;
export const LearningPlanGetPaper = get(
  answerRequest,
  '/popup/learning_plan/getPaper?user_id={userId}&major_id={majorId}',
);
