import type { AdvJumpItem } from '../../../components/adverts/jump';
import type { CourseLesson } from '../../../components/live/courseLesson';
import type { Count, Flag, Id } from '../../../services/records';

/** A lesson, as the list of its stage has it. The handout of an office lesson is its slides' video. */
export interface Lesson extends CourseLesson {
  type: 1 | '1';
  /** In a list with chapters. */
  chapter_id?: Id;
  has_learned?: Flag;
  /** Of an office lesson, its spreadsheets. */
  courseware_url?: string | null;
  /** The preview. */
  guide_url?: string | null;

  has_home_worker?: Flag;
  show_home_worker?: Flag;
  has_home_work_privilege?: Flag;
  /** The homework that was handed in last. */
  last_test_id?: Id | null;
  right_count?: Count;
  total_count?: Count;
  has_homework_test_over?: Count;
  /** The weak points that the homework can show. */
  has_knowledge?: Count;
  short_board_right?: Count;
  short_board_total?: Count;
}

export interface MarketingCard {
  card_type: 2 | '2';
  title: string;
  subtitle: string;
  button_title: string;
  /** The advert. */
  relation_id: Id;
  soft_name: string;
  data: AdvJumpItem;
}

export interface StageTest {
  paper_name: string;
  /** 0: not taken. Missing: taken. */
  has_done?: Flag;
  /** 0.6 is 60 %. */
  right_rate?: Count | null;
  /** "1": scored by points, not by the share of right answers. */
  result_model?: string;
  exam_test_id?: Id;
  /** The paper and its group. */
  relation_id: Id;
  paper_chapter: Id;
}

export type Entry = Lesson | MarketingCard | StageTest;

export interface Chapter {
  id: Id;
  stage_name: string;
  lesson?: Entry[] | null;
}

/** What the school lists for a stage. */
export type StageLessons = {
  /** Where the student stopped. */
  last_chapter_id?: Id | null;
  last_lesson_id?: Id | null;
  /** The next live lesson. */
  prediction?: Lesson | null;
  show_subscribe?: Flag;
  subscribe_status?: Flag;
} & (
  | { ischapterlist: true; coursedetails?: Chapter[] | null }
  | { ischapterlist?: false; coursedetails?: Entry[] | null }
);
