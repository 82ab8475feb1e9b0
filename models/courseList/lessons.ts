import type { Flag, Id } from '../app/records';

export interface BaseInfo {
  shift_name: string;
  shift_id: Id;
  stage: Id;
}

export interface FreeLesson {
  video_url: string;
  lesson_name: string;
  [field: string]: unknown;
}

export interface FreeChapter {
  chapter_id: Id;
  sort_id: Id;
  coursedetails: FreeLesson[];
  [field: string]: unknown;
}

/** A course as its free lessons are given: each stage holds a course, that course chapters or lessons. */
export interface FreeCourse {
  havefreecoures?: Flag;
  freecourse: {
    id: Id;
    shift_name: string;
    freecourse: { ischapterlist?: boolean; coursedetails: FreeChapter[] | FreeLesson[] }[];
  }[];
}

export interface StagedCourse {
  stage: { lesson: unknown[] }[];
}
