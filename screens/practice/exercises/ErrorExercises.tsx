import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { gatheredWay, sendGatheredStar } from '../../../components/question/frame/gathered';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { found, useBeginning } from '../../../components/question/frame/useBeginning';
import { filled } from '../../../components/question/rules';
import { useFrontCheck, useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { exerciseKind } from './kinds';
import { isReciting, loadExercises } from './loadExercises';
import type { ExercisesParams } from './params';
import { SimilarQuestions } from './SimilarQuestions';

const wayOf = (params: ExercisesParams): AnsweringWay => ({
  ...gatheredWay,
  locked: isReciting(params) ? 'options' : undefined,
  unanswered: '请上传您的答案！',
});

/** Practice over wrong, similar and collected questions. */
export function ErrorExercises() {
  const params = useParams<'ErrorExercises'>();
  const { title, save, leave } = exerciseKind(params);
  const isInFront = useFrontCheck();
  const setup = useSelector((state) => state.tiku.testSetup);
  const answering = useAnswering(wayOf(params), { save, collect: sendGatheredStar });

  const retry = useBeginning(answering, async () => found(await loadExercises(params, isInFront)));

  return (
    <AnsweringFrame
      answering={answering}
      keepsEmptyGroups
      onLeave={() => {
        answering.saveWritten();
        leave(params);
      }}
      onRetry={retry}
      title={title}
      underAnalysis={(question) =>
        params.typeid === 'err' &&
        filled(question.knoeledge_name) && <SimilarQuestions question={question} setup={setup} />
      }
    />
  );
}
