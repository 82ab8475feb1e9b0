import type { Course, CourseShift, CourseStage } from '../../../services/course';

export type { Course, CourseShift, CourseStage, ViewRecord } from '../../../services/course';

/** The stage that a student enters. */
export interface ChosenStage {
  course: Course;
  shift: CourseShift;
  stage: CourseStage;
}
