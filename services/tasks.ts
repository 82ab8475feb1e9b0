import type { Shape } from '../core/requests/shape';
import type { Count, Id } from './records';

/** One of a day's study tasks. */
export interface StudyTask {
  id: Id;
  /** 1 the school's own, 2 of the task that the student has built. */
  type: Count;
  /** What is done in it. */
  sub_type: Count;
  task_name: string;
  /** 2: it has something new. */
  update_status?: Count;
  /** Questions; a task without a total has no count. */
  done_count?: Count;
  total_count?: Count | null;
  /** 1: open. */
  lock_status: Count;
  /** 1: still to do. */
  finish_status: Count;
  /** The question at which it goes on. */
  last_question_id?: string;
  /** The test that a drawn test's task names. */
  relation_id?: Id;
}

export interface TaskDay {
  task_list: StudyTask[];
  done_count?: Count;
  total_count?: Count;
  /** How many students sign in that day. */
  total_user_count?: Count;
}

export const taskDay: Shape<TaskDay> = { task_list: [{}] };

/** Days on which all tasks were done, in all and in a row; missing before the first. */
interface ClockIns {
  image_icon?: string;
  clock_in_count?: Count;
  max_continuity_count?: Count;
}

export interface TaskMonth {
  /** 2: the day's tasks are done; 3: the day is still to come. */
  calendar: { task_date: string; finish_status: Count }[];
  clock_in_data?: ClockIns;
}

export const taskMonth: Shape<TaskMonth> = { calendar: [{}], clock_in_data: {} };

/** The task that a student builds for himself, of which there is one a subject. */
export interface SelfTaskInfo {
  /** 1 there is none, 2 there is one. */
  create_self_status: Count;
  task_name?: string;
  clock_in_data?: ClockIns;
  task_schedule?: { rate?: Count; done?: Count; total?: Count };
  /** Of the subject's question bank. */
  pre_load_question_count?: { total_count: Count; done_count: Count; left_count: Count };
}

export const selfTaskInfo: Shape<SelfTaskInfo> = { clock_in_data: {}, task_schedule: {}, pre_load_question_count: {} };

export interface TaskPlan {
  record_id: Id;
  task_name: string;
  subject_name?: string;
  /** 1 steady, else a sprint, whose days are told by `cycle`. */
  task_type: Count;
  task_days?: Count;
  question_count?: Count | null;
  cycle?: string;
  desc: TaskStage[];
}

export interface TaskStage {
  id: Id;
  stageName: string;
  subheading?: string;
  desc: { id: Id; text: string }[];
}

export const taskStage: Shape<TaskStage> = { desc: [{}] };

export const taskPlan: Shape<TaskPlan> = { desc: [taskStage] };

export interface SignedInStudent {
  rank?: Count;
  image_icon?: string;
  user_nicename?: string;
  user_phone?: string;
  max_continuity_count?: Count;
  clock_in_count?: Count;
}

/** Who has signed in on the most days: in a row, and, under the second names, in all. */
export interface SignInRanking {
  /** The user's own place. */
  my_rank?: SignedInStudent;
  rank: SignedInStudent[];
  my_rank_table_2?: SignedInStudent;
  rank_table_2: SignedInStudent[];
}

export const signInRanking: Shape<SignInRanking> = { my_rank: {}, rank: [{}], my_rank_table_2: {}, rank_table_2: [{}] };
