import type { PublicLesson } from '../../../components/live/publicLesson';
import type { Count, Id } from '../../../services/records';

/** A special course in the list of them. */
export interface ListedCourse {
  id: Id;
  cover_img?: string | null;
  special_title: string;
  /** 1: all its lessons are over. */
  is_finish?: Id | null;
  /** Of its main teacher. */
  teacher_name?: string | null;
  subscribe_count?: Count | null;
}

export interface CourseTeacher {
  teacher_id: Id;
  teacher_name: string;
  face_url?: string | null;
  desc?: string | null;
}

/** A special course as its own page shows it. */
export interface SpecialCourse extends Pick<ListedCourse, 'is_finish'> {
  detail_img?: string | null;
  special_title?: string | null;
  special_desc?: string | null;
  /** A plain text. */
  special_content?: string | null;
  teacher_list?: readonly CourseTeacher[] | null;
  course_list?: readonly PublicLesson[] | null;
}
