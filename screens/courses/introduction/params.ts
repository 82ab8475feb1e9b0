import type { Flag, Id } from '../../../services/records';
import type { LessonListParams } from '../lessons/params';

/** A course, as its page in front of the lessons shows it. */
export interface IntroductionParams {
  courseId: Id;
  /** HTML. */
  desc?: string | null;
  /** Its address. */
  video?: string | null;
  /** The school wants it shown before the course is first entered, and to be told that it was. */
  isShowPopFlag?: Flag;
  /** Opened on the way into a stage: its lessons. */
  lessonParams?: LessonListParams;
}
