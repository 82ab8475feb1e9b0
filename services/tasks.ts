import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type Question, type QuestionSet, questionSet } from './questions';
import type { Count, Id } from './records';
import type { StudySummary } from './studyReport';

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

export interface TaskStage {
  id: Id;
  stageName: string;
  subheading?: string;
  desc: { id: Id; text: string }[];
}

export const taskStage: Shape<TaskStage> = { desc: [{}] };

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

export const taskPlan: Shape<TaskPlan> = { desc: [taskStage] };

export const getUserTaskTaskList = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getTaskList?subject_id={subId}&user_id={userId}&task_date={taskDate}',
).gives<TaskDay>(taskDay);
export const getSelfTaskInfo = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getSelfTaskInfo?subject_id={subId}&user_id={userId}',
).gives<SelfTaskInfo>(selfTaskInfo);
export const getUserTaskCalendar = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getCalendar?subject_id={subId}&user_id={userId}&start_date={startDate}&end_date={endDate}',
).gives<TaskMonth>(taskMonth);
export const getUserTaskPreGetTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/preGetTask?subject_id={subId}&user_id={userId}&task_date={taskDate}',
).gives<{ not_done_task_count: Count }>({});
export const getUserTaskDesc = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getTaskDesc?subject_id={subId}&user_id={userId}',
).gives<TaskPlan>(taskPlan);
/** `task_type` 1 steady improvement, 2 sprint before the exam; `schedule_type` 1 starts from the current progress. */
export const userTaskCreateSelfTask = post<
  'subject_id' | 'user_id' | 'task_name' | 'task_type' | 'schedule_type' | 'task_days'
>(tikuRequest, '/app/Intelligent/UserTask/createSelfTask');
export const userTaskDeleteSelfTask = post<'record_id'>(tikuRequest, '/app/Intelligent/UserTask/deleteSelfTask');
/** `type` "start" or "end". */
export const userTaskSaveTime = post<'user_id' | 'subject_id' | 'time_value' | 'type'>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveTime',
);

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

export const getUserTaskRank = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getRank?subject_id={subId}&user_id={userId}',
).gives<SignInRanking>(signInRanking);
export const getUserTaskBaseChapterTestTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getBaseChapterTestTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskBaseChapterKnowledgeTestTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getBaseChapterKnowledgeTestTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskOffenErrorAndConsolidateTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getOffenErrorAndConsolidateTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });
export const getUserTaskPaperTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getPaperTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskErrorQuestionTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getErrorQuestionTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });
export const getUserTaskSimilarQuestionTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getSimilarQuestionTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });

export type TaskAnswer =
  'user_id' | 'task_id' | 'question_id' | 'test_answer' | 'test_result' | 'id' | 'answerImageUrl';

export const userTaskSaveBaseChapterTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveBaseChapterTask',
);

/** 2: the task is finished. */
interface TaskSeconds {
  task_finish_status?: Count;
}

export const saveOffenErrorAndConsolidateTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveOffenErrorAndConsolidateTask',
).gives<TaskSeconds>({});
export const UserTaskSaveErrorQuestionTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveErrorQuestionTask',
).gives<TaskSeconds>({});
export const UserTaskSaveSimilarQuestionTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveSimilarQuestionTask',
).gives<TaskSeconds>({});

/** How much of something is done. */
export interface TaskProgress {
  done: Count;
  total: Count;
  /** In per cent. */
  rate: Count;
}

/** How the student's own task goes; what it has none of is missing. */
export interface TaskReport {
  task_name?: string;
  clock_in_data?: TaskProgress;
  knowledge_data?: TaskProgress;
  base_chapter_data?: TaskProgress;
  exam_test_data?: TaskProgress;
  zhenti_data?: TaskProgress;
  yati_data?: TaskProgress;
  /** By day. */
  statistics?: {
    done_count: { task_date: string; done_count: Count }[];
    rate: { task_date: string; rate: Count }[];
  };
}

export const taskReport: Shape<TaskReport> = {
  clock_in_data: {},
  knowledge_data: {},
  base_chapter_data: {},
  exam_test_data: {},
  zhenti_data: {},
  yati_data: {},
  statistics: { done_count: [{ task_date: '' }], rate: [{ task_date: '' }] },
};

export const getUserTaskReport = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getReport?subject_id={subId}&user_id={userId}',
).gives<TaskReport>(taskReport);

export const studySummary: Shape<StudySummary> = { learn_data: {}, error_data: {} };

export const getUserTaskKnowledgeReport = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getKnowledgeReport?task_id={taskId}&user_id={userId}',
).gives<StudySummary & { knowledge_rate: { knowledge_id: Id; knowledge_name: string; rate: Count }[] }>({
  ...studySummary,
  knowledge_rate: [{}],
});
