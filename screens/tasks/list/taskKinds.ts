import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { findHandedIn } from '../../../models/answerQueue/keptTests';
import type { StudyTask } from '../../../services/tasks';

interface TaskKind {
  /** With `goesOn`, at the question at which the student stopped. */
  open(task: StudyTask, goesOn: boolean): ReturnType<typeof navigate>;
  /** What a locked one says. */
  locked?: string;
}

const rollBack =
  (typeid: 'err' | 'similar'): TaskKind['open'] =>
  ({ id: taskId, last_question_id }, goesOn) =>
    navigate('TaskExercisesView', { taskId, typeid, lastQuestionId: goesOn ? last_question_id : undefined });

const exercises =
  (typeid: 'selfBuiltTask' | 'selfBuiltTaskTrain'): TaskKind['open'] =>
  ({ id: taskId }) =>
    navigate('TaskExercisesView', { taskId, typeid });

const test = ({ id: taskId, task_name: examName }: StudyTask) => ({ taskId, examName, originalPage: '任务' });

const daySummary = 3;

/** By `sub_type`: the school's own tasks, and those of the task that the student has built. */
const systemKinds: Record<number, TaskKind> = {
  1: { open: rollBack('err'), locked: '当前暂无错题，请您继续答题' },
  2: { open: rollBack('similar'), locked: '当前暂无相似题，请您继续答题' },
  [daySummary]: {
    open: ({ id: taskId }) => navigate('TasksKnowledgeReportView', { taskId }),
    locked: '您今日还未答题，请您去答题',
  },
};
const selfBuiltKinds: Record<number, TaskKind> = {
  4: {
    open: ({ id: taskId }) =>
      navigate('TikuChapterall', { typeid: 'task', examName: '任务', chapterName: '任务', chapterid: '', taskId }),
  },
  5: { open: exercises('selfBuiltTaskTrain') },
  6: { open: exercises('selfBuiltTask') },
  7: {
    open: (task) =>
      navigate('TikuExamtest', {
        ...test(task),
        istest: 'mn',
        testType: 'cz',
        testid: task.relation_id,
        examType: '任务',
        isTestType: '抽测',
      }),
  },
  8: {
    open: (task) =>
      navigate('ExamPaper', {
        ...test(task),
        istest: 'task',
        testType: 'cs',
        type: 4,
        chaptername: '任务',
        isTestType: '套卷',
      }),
  },
};

export const isSelfBuilt = ({ type }: StudyTask) => Number(type) === 2;

/** It is read, not answered. */
export const isSummary = (task: StudyTask) => !isSelfBuilt(task) && Number(task.sub_type) === daySummary;

export const isLocked = ({ lock_status }: StudyTask) => Number(lock_status) !== 1;

/** The report of a task's test that was handed in: it may still be on its way to the school, or the list be older. */
function newestReport(task: StudyTask, asOf: number | undefined) {
  const newest = findHandedIn('ExamSave', { task_id: task.id }, asOf);
  const istest = Number(task.sub_type) === 7 ? 'mn' : 'task';
  return (
    newest && navigate('ExamTestresult', { ...test(task), istest, testid: newest.exam_id, paperid: newest.paper_id })
  );
}

/** `asOf` is that of the list. */
export function openTask(task: StudyTask, goesOn: boolean, asOf: number | undefined) {
  const kind = (isSelfBuilt(task) ? selfBuiltKinds : systemKinds)[Number(task.sub_type)];
  if (isLocked(task)) showToast({ msg: kind?.locked ?? '当前为锁定状态！' });
  else if (kind) dispatch(newestReport(task, asOf) ?? kind.open(task, goesOn));
}
