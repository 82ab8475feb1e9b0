import { routerNavigate } from '../../../core/pages';
import { getState } from '../../../core/store';
import type { Id } from '../../../services/records';
import { AddTask, submitExam } from '../../../services/teaching';
import type { SubmissionParams, WayToPractise } from './params';

/** What is handed in on a question. The video is either an address or the task of a recording. */
export interface HandIn {
  teaching_plan_url: string;
  video_url: string;
  task_temp_id: Id | '';
  /** 0 lets others see it. */
  isshare: 0 | 1;
}

interface Way {
  /** As the school numbers it. */
  kinds: 1 | 2;
  /** Its place among the student's own lectures. */
  initialPage: 0 | 1;
  handIn(question: SubmissionParams, files: HandIn, subjectId: Id | null): ReturnType<typeof AddTask>;
}

export const ways = {
  '1': {
    kinds: 1,
    initialPage: 0,
    handIn: ({ questionid, userid, teacherid }, files, subject_id) =>
      AddTask({ question_id: questionid, user_id: userid, belong_teacher: teacherid, ...files, subject_id }),
  },
  '0': {
    kinds: 2,
    initialPage: 1,
    handIn: ({ questionid }, files) => submitExam({ task_id: questionid, ...files }),
  },
} satisfies Record<WayToPractise, Way>;

/** The student's own lectures, of the kind that was handed in. */
export const openMyComments = (way: WayToPractise) =>
  routerNavigate(
    'MyComments',
    { subjectid: getState().app.currentMajor.subjectId, initialPage: ways[way].initialPage },
    '我的点评',
  );
