import type { Question } from '../rules';
import { studentOf } from '../studentOf';

/** What tasks and the atlas are told of an answer. */
export const taskAnswer = (question: Question, result: string | null | undefined) => ({
  user_id: studentOf(question),
  question_id: question.qid,
  test_answer: question.test_ans,
  test_result: result,
  id: question.id,
  answerImageUrl: question.answer_image_url ?? '',
});
