import type { Count, Flag, Id } from '../../services/records';

/** What is read of a lesson of a course to play it. */
export interface CourseLesson {
  id: Id;
  lesson_name: string;
  /** "0" a recorded lesson, 100 one in the live cloud. */
  ishuantuo: Id;
  /** Local dates and times. */
  start_time: string;
  end_time: string;
  teacher_name: string;
  real_teacher_id?: Id;
  /** Seconds watched. */
  play_time?: Count | null;
  /** Of a recorded lesson. */
  video_url?: string | null;
  handout_url?: string | null;
  /** The live room, and whether it belongs to the new live service. */
  classroom_id?: Id;
  is_new_live?: Flag;
  /** Whether something is asked on leaving, and in the middle. */
  show_popup?: Flag;
  show_que_popup?: Flag;
}

/** Others are live, at their time. */
export const isRecorded = ({ ishuantuo }: Pick<CourseLesson, 'ishuantuo'>) => String(ishuantuo) === '0';
