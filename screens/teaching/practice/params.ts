import type { PageTitle } from '../../../core/navigation';
import type { Count, Id } from '../../../services/records';
import type { SubjectParams } from '../lectures/params';

/** "1" in order, "0" in a simulated exam. */
export type WayToPractise = '1' | '0';

export interface PracticeParams extends SubjectParams {
  kinds?: 1;
}

export interface ExamParams extends SubjectParams {
  userid?: Id;
}

/** A question to be answered with a lecture. */
export interface SubmissionParams {
  type: WayToPractise;
  /** In order: the question's id; in an exam: that of the task under which it was drawn. */
  questionid: Id;
  /** Of the question that was drawn. */
  id: Id | '';
  /** Who comments on it; nobody in particular in an exam. */
  teacherid: Id | '';
  /** The student's id on the server of the lectures. */
  userid: Id;
  /** The same student as the rest of the school knows them: only they may go on with it after a new sign-in. */
  student: Id | undefined;
  /** How many lectures may still be handed in. */
  count: number;
  isOpen: Count | boolean;
  testtitle: string;
  testdemand: string;
  /** HTML. */
  testmaterial: string;
  sensorsdataparams?: PageTitle;
}
