import type { Count, Flag, Id } from '../../services/records';
import type { CourseLesson } from '../live/courseLesson';

/** A part of a shift with lessons of its own. */
export interface CourseStage {
  id: Id;
  stage_name: string;
  /** The shift that holds it at the school, not the chosen one. */
  shift_id: Id;
  major_id: Id;
  subject_id: Id;
  teacher_info?: { teacher_name?: string | null; face_url?: string | null } | null;
  is_live: Flag;
  can_download?: Flag;
  /** 0 not begun, 1 under way, 2 complete. */
  current_update_status: Id;
  ready_start_lesson?: { lesson_name?: string | null } | null;
  /** 1 a lesson is live now, 2 the lesson that the student had last, 3 neither. */
  current_notice_type?: Id | null;
  current_notice_message?: { lesson_name?: string | null } | null;
}

export interface CourseShift {
  id: Id;
  /** The shift's name. */
  course_name: string;
  allow_mobile?: Id | null;
  is_new?: Count | null;
}

/** A course of the student. */
export interface Course {
  id: Id;
  course_name: string;
  soft_id: Id;
  soft_name: string;
  is_new_add?: Flag;
  /** Its introduction, and whether that is shown before the student first enters it. */
  course_desc?: string | null;
  video_url?: string | null;
  show_pop_flag?: Flag;
  allow_appraise?: Flag;
  course_share?: { title?: string; content: string; image_url: string; share_url: string } | null;
  shift_info?: CourseShift[] | null;
  /** Of the first shift. */
  stage_info?: CourseStage[] | null;
}

/** The stage that a student enters. */
export interface ChosenStage {
  course: Course;
  shift: CourseShift;
  stage: CourseStage;
}

/** The lesson that the student had last. */
export interface ViewRecord extends CourseLesson {
  course_id: Id;
  course_name: string;
  shift_id: Id;
  shift_name: string;
  old_shift_id: Id;
  stage_id: Id;
  stage_name: string;
  subject_id: Id;
}
