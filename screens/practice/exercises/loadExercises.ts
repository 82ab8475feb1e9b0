import { flattenSet, isSubjective, placeOfId, type Question } from '../../../components/question/rules';
import { tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { answerQueue, askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { exerciseKind } from './kinds';
import type { ExercisesParams } from './params';

/** Only the mistakes themselves are recited: whoever goes on to others of their kind wants to answer them. */
export const isReciting = (params: ExercisesParams) => params.typeid === 'err' && params.isExercisesMode === false;

/** Without the student's answer. What he said of a written one goes with it; a mistake keeps its tags. */
const anew = (question: Question): Question => ({
  ...question,
  test_ans: '',
  ...(isSubjective(question) && { test_result: '', answer_image_url: '' }),
});

/** The questions with the one to begin with; when they cannot be had, says why. */
export async function loadExercises(params: ExercisesParams, isInFront: () => boolean) {
  const { load, tellsNone, refused, failed, isAnew } = exerciseKind(params);
  const tell: ReturnType<typeof tellFailure> = (...failure) => {
    if (isInFront()) tellFailure(refused, failed)(...failure);
  };
  try {
    await answerQueue.flush();
    const reply = await askForQuestions(() => load(params, currentStudent()));
    if (!succeeded(reply)) return void tell(reply);
    const testset = reply.data ?? [];
    if (tellsNone && testset.length === 0) tell(reply);
    const loaded = flattenSet(testset, { isParsing: isReciting(params) });
    const questions = isAnew ? loaded.map(anew) : loaded;
    const index = params.typeid === 'similar' ? 0 : placeOfId(questions, params.selectid);
    return { set: { testset }, questions, index };
  } catch (error) {
    tell(undefined, error);
  }
}
