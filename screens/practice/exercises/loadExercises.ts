import { flattenSet, placeOfId } from '../../../components/question/rules';
import { showToast } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { answerQueue } from '../../../models/answerQueue';
import { entries } from '../../../models/replies';
import { currentStudent, exerciseKind } from './kinds';
import type { ExercisesParams } from './params';

export const isReciting = (params: ExercisesParams) => params.typeid !== 'collect' && params.isExercisesMode === false;

/** The questions with the one to begin with; when they cannot be had, says why. */
export async function loadExercises(params: ExercisesParams) {
  const { load, needsQuestions, refused, failed, isAnew } = exerciseKind(params);
  try {
    await answerQueue.isSaved();
    const reply = await load(params, currentStudent());
    const testset = succeeded(reply) ? entries(reply.data) : null;
    if (!testset && (needsQuestions || !succeeded(reply))) {
      showToast({ msg: refused + (reply?.msg ?? '') });
      return;
    }
    const isParsing = params.typeid === 'err' && isReciting(params);
    const questions = flattenSet(testset, { isParsing, ...(isAnew && { test_ans: '' }) });
    const index = params.typeid === 'similar' ? 0 : placeOfId(questions, params.selectid);
    return { set: { testset: testset ?? [] }, questions, index };
  } catch (error) {
    showToast({ msg: failed + (error instanceof Error ? error.message : error) });
  }
}
