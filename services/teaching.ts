import { commentRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post } from './build';
import type { Count, Id, Outcome, PracticeUser } from './records';

// `user_id` is the user's id on this server, as `addUser` gives it. `kinds` is 1 for practice in order, 2 for an exam.

export interface Examples {
  teacher_example: { id: Id; example_title: string; teacher_id: Id; create_time: string }[];
  good_speech_example: { gs_id: Id; test_title: string; user_nicename?: string | null; end_time: string }[];
}

export const examples: Shape<Examples> = {
  teacher_example: [{ example_title: '' }],
  good_speech_example: [{ test_title: '' }],
};

export interface QuestionLabel {
  label_name: string;
}

/** A lecture to learn from: a teacher's own (`example_`), or a student's with a teacher's comment (`test_`). */
export interface Demonstration {
  example_title?: string;
  example_demand?: string | null;
  /** HTML, like the comment. */
  example_material?: string;
  test_title?: string;
  test_demand?: string | null;
  test_material?: string;
  content?: string | null;
  /** A picture. */
  teaching_plan_url?: string | null;
}

/** A demonstration that can be played. */
export interface Lecture extends Demonstration {
  id: Id;
  video_url?: string | null;
}

export interface PracticeTask extends Lecture {
  test_title: string;
  /** 1: an excellent lecture. */
  good_status?: Count;
}

export const DpAppgetExample = post<'subject_id'>(commentRequest, '/?s=JZApp.DpApp.getExample').gives<Examples>(
  examples,
);
export const jzAppDpAppGetExample = post<'subject_id' | 'search_str'>(
  commentRequest,
  '/?s=JZApp.DpApp.getExample',
).gives<Examples>(examples);
export const getExample = post<'id'>(commentRequest, '/?s=JZApp.TeacherExample.GetExample').gives<{
  example?: Lecture;
}>({ example: {} });
/** `id` is the lecture's `gs_id`. */
export const getSpeech = post<'id'>(commentRequest, '/?s=JZApp.GoodSpeech.GetSpeech').gives<{
  example?: Lecture;
}>({ example: {} });

/** What a candidate is to teach. */
interface PracticeQuestion {
  id: Id;
  test_title: string;
  test_demand: string;
  /** HTML. */
  test_material: string;
}

/** `status` 0: not yet practised; otherwise `task_id` is what the user handed in. */
export interface ListedQuestion extends PracticeQuestion {
  status: Count;
  task_id?: Id;
  labels: QuestionLabel[];
}

const practiceQuestion = { test_title: '', test_demand: '', test_material: '' } as const;

export const listedQuestion: Shape<ListedQuestion> = { ...practiceQuestion, labels: [{}] };

/** How many may be practised, and whether that is open now. */
export interface Allowance {
  total_count: Count;
  use_count: Count;
}

export interface Opening {
  is_open: Count | boolean;
  open_message?: string;
}

export const orderToPractice = post<'subject_id' | 'user_id'>(commentRequest, '/?s=JZApp.DpApp.getOrder').gives<
  Opening & {
    questions: ListedQuestion[];
    number_info?: Allowance;
  }
>({ questions: [listedQuestion], number_info: {} });

export interface LectureTask {
  id: Id;
  test_title: string;
  kinds: Count;
  /** Empty until a teacher has commented. */
  remark_time?: string | null;
}

export const getTaskList = post<'subject_id' | 'user_id'>(commentRequest, '/?s=JZApp.Task.GetTaskList').gives<{
  tasks: LectureTask[];
}>({ tasks: [{ test_title: '' }] });

/** An excellent lecture on the same question. */
export type Speech = PracticeTask & { label: QuestionLabel[] };

export const getTaskDetail = post<'id'>(commentRequest, '/?s=JZApp.DpApp.getTaskDetail').gives<{
  task?: PracticeTask;
  good_speech_list: Speech[];
}>({ task: {}, good_speech_list: [{ test_title: '', label: [{}] }] });
export const getExamCount = post<'subject_id' | 'user_id'>(commentRequest, '/?s=JZApp.DpApp.getExamCount').gives<
  Allowance & Opening
>({});
/** Code 1: a question was drawn. */
export const getRandomExam = post<'subject_id' | 'user_id'>(commentRequest, '/?s=JZApp.DpApp.getExam').gives<
  Outcome & { task?: PracticeQuestion & { task_id: Id } }
>({ task: practiceQuestion });
/** `recordid` names a recording; its video's id goes along as `task_temp_id` when the task is handed in. */
export const getTaskTemp = post<'question_id' | 'user_id' | 'kinds' | 'recordid'>(
  commentRequest,
  '/?s=JZApp.Task.getTaskTemp',
).gives<{ id: Id }>({});
/** `isshare` 0 when the user lets others see the lecture, 1 when not. */
export const AddTask = post<
  | 'question_id'
  | 'user_id'
  | 'belong_teacher'
  | 'teaching_plan_url'
  | 'video_url'
  | 'task_temp_id'
  | 'isshare'
  | 'subject_id'
>(commentRequest, '/?s=JZApp.Task.AddTask');
export const submitExam = post<'task_id' | 'teaching_plan_url' | 'video_url' | 'task_temp_id' | 'isshare'>(
  commentRequest,
  '/?s=JZApp.DpApp.submitExam',
);
/** `u_id` is the id that the rest of the school knows; `source_id` 3 is iOS, 2 Android. */
export const addUser = post<'u_id' | 'user_desc' | 'subject_id' | 'nick' | 'tel' | 'source_id'>(
  commentRequest,
  '/?s=JZApp.User.AddUser',
).gives<{ users?: PracticeUser }>({ users: {} });
