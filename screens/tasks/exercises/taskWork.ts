import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import type { AnsweringActions } from '../../../components/question/frame/createAnswering';
import { gatheredWay, sendGatheredStar } from '../../../components/question/frame/gathered';
import { taskAnswer } from '../../../components/question/frame/taskAnswer';
import { showToast, tellFailure } from '../../../core/messages';
import { mapData } from '../../../core/requests';
import { answerQueue } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import {
  getUserTaskErrorQuestionTask,
  getUserTaskOffenErrorAndConsolidateTask,
  getUserTaskSimilarQuestionTask,
} from '../../../services/tasks';
import type { TaskExercisesParams } from './params';

const tellNoMistakes = tellFailure('暂无错题列表数据--msg--', '错题详情列表获取失败--err--');

const planned = {
  load: getUserTaskOffenErrorAndConsolidateTask,
  tellNone: tellNoMistakes,
  save: 'saveOffenErrorAndConsolidateTask',
} as const;

export const taskKinds = {
  err: {
    title: '错题回滚',
    load: getUserTaskErrorQuestionTask,
    tellNone: tellNoMistakes,
    save: 'UserTaskSaveErrorQuestionTask',
    tellsFinished: true,
  },
  similar: {
    title: '相似题训练',
    load: getUserTaskSimilarQuestionTask,
    tellNone: tellFailure('暂无相似题列表数据--msg--'),
    save: 'UserTaskSaveSimilarQuestionTask',
    tellsFinished: true,
  },
  selfBuiltTask: { ...planned, title: '薄弱知识点巩固', tellsFinished: false },
  selfBuiltTaskTrain: { ...planned, title: '易错易混淆题', tellsFinished: false },
} as const;

/** The questions of a task as one group, once the answers given before have reached the school. */
export async function loadTask({ taskId, typeid }: TaskExercisesParams) {
  await answerQueue.flush();
  const reply = await taskKinds[typeid].load({ taskId, userId: currentStudent().userId ?? '' });
  return mapData(reply, ({ question_list: testlib }) => ({ testset: [{ testlib }] }));
}

export const taskWay: AnsweringWay = {
  ...gatheredWay,
  multipleHidesAnalysis: true,
  card: { ...gatheredWay.card, isFlat: true },
};

export function taskActions({ taskId, typeid }: TaskExercisesParams, isInFront: () => boolean): AnsweringActions {
  const { save, tellsFinished } = taskKinds[typeid];
  let isTold = !tellsFinished;
  return {
    async save(question) {
      const answer = { ...taskAnswer(question, question.test_result || '2'), task_id: taskId };
      const reply = await answerQueue.add(save, answer);
      if (isTold || !sameId(reply?.data?.task_finish_status, 2) || !isInFront()) return;
      isTold = true;
      showToast({ msg: '该任务已完成，您可根据自己的情况继续答题或退出' });
    },
    collect: sendGatheredStar,
  };
}
