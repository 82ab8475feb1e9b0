import { getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Id } from '../../../services/records';
import type { Question } from '../rules';
import { studentOf } from '../studentOf';

/** Where a collected question was met. */
export interface StarSource {
  source_type: string | undefined;
  source_id: Id | undefined;
  chapter_id?: Id;
  paper_id?: Id;
}

/** Tells the school that a question was collected, or no longer is. */
export function sendStar(question: Question, isCollected: boolean, source: StarSource) {
  const { subjectId } = getState().app.currentMajor;
  const star = { user_id: studentOf(question), subject_id: subjectId, question_id: question.qid };
  void answerQueue.add('star', { ...star, isCollected, ...(isCollected && source) });
}
