import { getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Id } from '../../../models/app/records';
import type { Question } from '../rules';

/** Where a collected question was met. */
export interface StarSource {
  source_type: string | undefined;
  source_id: Id | undefined;
  chapter_id?: Id;
  paper_id?: Id;
}

/** Tells the school that a question was collected, or no longer is. */
export function sendStar({ qid }: Question, isCollected: boolean, source: StarSource) {
  const { user, currentMajor } = getState().app;
  const star = { user_id: user.id, subject_id: currentMajor.subjectId, question_id: qid };
  void answerQueue.add('star', { ...star, isCollected, ...(isCollected && source) });
}
