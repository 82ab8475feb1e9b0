import type { Id } from '../../../services/records';

export interface TeacherParams {
  /** Without one the page has no more than the account's articles. */
  teacherId?: Id | null;
  /** Under which the teacher publishes articles. */
  accountId?: Id;
  /** "index": the list of teachers. */
  fromPage?: string;
}
