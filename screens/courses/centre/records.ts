import type { Course, CourseShift, CourseStage } from '../../../services/courses';

export type { Course, CourseShift, CourseStage, ViewRecord } from '../../../services/courses';

/** The stage that a student enters. */
export interface ChosenStage {
  course: Course;
  shift: CourseShift;
  stage: CourseStage;
}
