import { getState } from '../../../core/store';
import type { Question } from '../rules';

/** What tasks and the atlas are told of an answer. */
export const taskAnswer = (question: Question, result: string | null | undefined) => ({
  user_id: getState().app.user.id,
  question_id: question.qid,
  test_answer: question.test_ans,
  test_result: result,
  id: question.id,
  answerImageUrl: question.answer_image_url ?? '',
});
