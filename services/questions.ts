import type { Shape } from '../core/requests/shape';
import type { Count, Id } from './records';

/** One question with the user's answer. Codes are texts: '1', not 1. */
export interface Question {
  /** The question's place in this set; saves send it beside `qid`, its id in the question bank. */
  id: Id;
  qid: Id;
  /** Unique within the set, for finding and resuming. */
  unique_id: string;
  /** Its name is in the list of question types. */
  alias_id: string;
  /** '1' single choice, '2' and '4' multiple choice, '3' true or false, '7' subjective. */
  test_type: string;
  /** Material above the stem, rich text like the stem, the options and the analysis. */
  test_desc?: string | null;
  test_title: string;
  test_op1?: string;
  test_op2?: string;
  test_op3?: string;
  test_op4?: string;
  test_op5?: string | null;
  /** The right letters, sorted and joined, or the reference answer of a subjective question. */
  test_answer: string;
  /** The user's answer in the same form. */
  test_ans?: string | null;
  /** Stands in for `test_ans` in daily practice and course quizzes. */
  user_test_answer?: string | null;
  /** '1' right, '2' wrong; '0' or empty: not judged. */
  test_result?: string | null;
  /** At most three addresses, joined by ','. */
  answer_image_url?: string | null;
  /** '1' when the user has collected the question. */
  test_collect?: string;
  test_analysis?: string | null;
  video_analysis_url?: string | null;
  /** The user's note; where the field is missing, no note can be taken. */
  note_content?: string | null;
  /** Ids joined by ','. */
  error_tag?: string | null;
  /** Names joined by ',', in the order of the ids in `knowledge_id`. */
  knoeledge_name?: string | null;
  knowledge_id?: string | null;
  error_count?: Count;
  right_count?: Count;
  /** In a task: how long ago the user got it wrong. */
  date_ago?: string;
  /** Kinds of error report that are settled, ids joined by ','; null when none. */
  resolved_feed?: string | null;
  /** Goes back unchanged with an error report. */
  feedback?: Count | null;
  /** Where the question was answered, in sets gathered from several tests. */
  source_id?: Id;
  source_type?: string;
  chapter_id?: Id;
  chaptertest_id?: Id;
  paper_id?: Id;
}

/** The questions of one type in a set, with their scoring. */
export interface QuestionGroup {
  alias_id: string;
  /** The `test_type` of all its questions. */
  testtype: string;
  testlib: Question[];
  type_score?: Count | null;
  deduct?: Count | null;
  buckle?: Count | null;
  multy_option?: Count | null;
  single_option?: Count | null;
  sw_single_option?: Count | null;
}

export const questionGroup: Shape<QuestionGroup> = { testlib: [{}] };

/** A knowledge point with its own groups, in sets ordered by knowledge point. */
export interface KnowledgeNode {
  knowledge_name: string;
  knowledge_id: Id;
  testset: QuestionGroup[];
  testtype: { alias_id: string }[];
}

/** A test in figures. Tests count right answers in `test_value`, papers score in `exam_value`. */
export interface TestSummary {
  id: Id;
  test_count?: Count;
  testcount?: Count;
  test_value?: Count;
  exam_value?: Count | null;
  /** The full score. */
  score?: Count;
  right_count?: Count;
  /** The share of right answers, from 0 to 1: the student's, and that of all. */
  right_rate?: Count | null;
  average_rate?: Count | null;
  errorcount?: Count;
  error_count?: Count;
  starttime?: string;
  usetime?: Count;
  /** Minutes. */
  settime?: Count;
  chapter_id?: Id;
  paper_id?: Id;
  /** The knowledge points of a daily practice: all, mastered and not. */
  short_board_info?: { totalCount: Count; passCount: Count; failCount: Count };
}

export const testSummary: Shape<TestSummary> = { short_board_info: {} };

/** How a test went in one of its knowledge points. */
export interface PointResult {
  knowledge_id: Id;
  knowledge_name: string;
  right_count?: Count;
  total_count?: Count;
}

/** Questions to answer, or a finished test to look through. */
export interface QuestionSet<Entry = QuestionGroup> {
  testset: Entry[];
  /** One for each entry, in the same order. */
  testtype: { alias_id: string }[];
  testid?: Id;
  chapter_id?: Id;
  testcount?: Count;
  /** The time allowed, in minutes; papers have it in `examinfo`. */
  settime?: Count;
  examinfo?: TestSummary;
  error_count?: Count;
  /** Where the user stopped: the question type's alias and the question's `unique_id`. */
  last_testtype?: string | null;
  last_test?: string | null;
  /** The same for reciting, and for practice by knowledge point. */
  read_last_testtype?: string | null;
  read_last_test?: string | null;
  knowledge_last_testtype?: string | null;
  knowledge_last_test?: string | null;
}

export const questionSet: Shape<QuestionSet> = { testset: [questionGroup], testtype: [{}], examinfo: testSummary };

export type KnowledgeSet = QuestionSet<QuestionGroup | KnowledgeNode>;

export interface Section {
  id: Id;
  chapter_id: Id;
  section_name: string;
  chapter_name: string;
  does_count: Count;
  total_count: Count;
}

export interface Chapter {
  id: Id;
  chapter_name: string;
  doescount: Count;
  testcount: Count;
  /** Ratings from 0 to 5. */
  diff: Count;
  exam_rate: Count;
  important_degree: Count;
  hassection?: boolean;
  sections: Section[];
  errorcount: Count;
  collectcount: Count;
  /** The practice record that can be cleared; null when there is none. */
  chaptertest_id: Id | null;
}

export const chapter: Shape<Chapter> = { sections: [{}] };

/** An answer in a chapter, daily, homework, fill-weakness or stage test that is handed in. */
export interface HandedAnswer {
  id: Id;
  qid: Id;
  ans: string | null | undefined;
  type: string;
  /** '1' right, '2' wrong. */
  result: string;
  answer_image_url: string | null;
}
