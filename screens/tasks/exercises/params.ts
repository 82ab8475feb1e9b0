import type { Id } from '../../../services/records';

/** The questions of a task: wrong ones again, similar ones, weak points, confusable ones. */
export interface TaskExercisesParams {
  taskId: Id;
  typeid: 'err' | 'similar' | 'selfBuiltTask' | 'selfBuiltTaskTrain';
  /** The `unique_id` of the question to go on with; without it, the first. */
  lastQuestionId?: Id | null;
}
