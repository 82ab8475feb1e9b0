import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useTestSet } from '../../../components/question/frame/useBeginning';
import { back, useFrontCheck, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { loadTask, taskActions, taskKinds, taskWay } from './taskWork';

/** Answering the questions of a study task. */
export function TaskExercisesView() {
  const params = useParams<'TaskExercisesView'>();
  const { title, tellNone } = taskKinds[params.typeid];
  const answering = useAnswering(taskWay, taskActions(params, useFrontCheck()));
  const retry = useTestSet(answering, () => loadTask(params), {
    onFailure: tellNone,
    beginAt: params.lastQuestionId,
    answersAt: `task ${params.taskId}`,
  });

  function leave() {
    // The page below asks for its counts as soon as it is in front.
    answering.saveWritten();
    dispatch(back());
  }

  return <AnsweringFrame answering={answering} onLeave={leave} onRetry={retry} title={title} />;
}
