import { rnSensorsAnalytics } from '../../../core/analytics';
import { currentStudent } from '../../../models/app/currentStudent';
import type { SelfTaskInfo } from '../../../services/tasks';

export const steady = { id: 1, name: '稳步提升类', description: '(节奏刷题 夯实基础)' };
export const sprint = { id: 2, name: '考前冲刺类', description: '(突击盲点 提分利器)' };

export const fromHere = { id: 1, name: '从当前进度开始' };
export const anew = { id: 2, name: '重新开始' };

export const dayCounts = ['7', '10', '15', '30', '45', '60'] as const;
export const sprintDays = '5';

/** Each student has one self-built task in a subject, or none. */
export const hasTask = (summary: SelfTaskInfo | undefined) => Number(summary?.create_self_status) === 2;

/** What the student has chosen. The starting point and the days are those of a steady task. */
export interface TaskForm {
  name: string;
  type: typeof steady;
  start: typeof fromHere;
  days: (typeof dayCounts)[number];
}

export const firstForm: TaskForm = { name: '', type: steady, start: fromHere, days: dayCounts[0] };

export function taskOf({ name, type, start, days }: TaskForm) {
  const { userId, subjectId } = currentStudent();
  const plan =
    type === sprint ? { schedule_type: '', task_days: sprintDays } : { schedule_type: start.id, task_days: days };
  return { subject_id: subjectId, user_id: userId, task_name: name, task_type: String(type.id), ...plan };
}

export type NewTask = ReturnType<typeof taskOf>;

export const clearsChapters = ({ schedule_type }: NewTask) => schedule_type === anew.id;

export const reportNewTask = ({ task_name, task_type, schedule_type, task_days }: NewTask, is_succeed: boolean) =>
  rnSensorsAnalytics('CreateTask', {
    task_name,
    task_type_name: (task_type === '1' ? steady : sprint).name,
    schedule_type_name: schedule_type === fromHere.id ? '当前进度开始' : anew.name,
    task_days,
    is_succeed,
  });
