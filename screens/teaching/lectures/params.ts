import type { PageTitle } from '../../../core/navigation';
import type { Id } from '../../../services/records';
import type { Demonstration } from '../../../services/teaching';

/** A subject of the teaching practice. */
export interface SubjectParams {
  subjectid: Id | null;
  sensorsdataparams?: PageTitle;
}

/** The student's lectures; 0 those practised in order first, 1 those of exams. */
export interface MyCommentsParams extends SubjectParams {
  initialPage?: 0 | 1;
}

/** One of them. */
export interface CommentParams {
  id: Id;
  sensorsdataparams?: PageTitle;
}

/** A lecture as a text, or its plan. */
export interface ExampleParams {
  data?: Demonstration;
  /** A teacher's own. */
  type?: 0 | 1;
  features?: 'demon' | 'plan';
  title?: string;
}
