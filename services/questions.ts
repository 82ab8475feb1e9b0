import type { Shape } from '../core/requests/shape';
import type { Count, Id } from './records';

/** A field that a server may leave out, send empty or send as null. */
type Text = string | null;
type Points = Id | null;

/**
 * A question as the servers send it, with the student's answer. All codes are texts; rich text is HTML.
 *
 * `id` is its entry in the set, `qid` the question in the bank, `unique_id` names it within one set. None of them is
 * certain to occur once in every set.
 */
export interface Question {
  id: Id;
  qid: Id;
  unique_id?: string;
  /** The question type that the student reads: a row of the type names. 16: any one of several sub-questions. */
  alias_id?: Id;
  /** "1" single choice, "2" and "4" multiple choice, "3" true or false, "7" subjective. */
  test_type: string;
  /** Rich text above the stem. */
  test_desc?: Text;
  test_title?: Text;
  test_op1?: Text;
  test_op2?: Text;
  test_op3?: Text;
  test_op4?: Text;
  test_op5?: Text;
  /** The right letters in alphabetical order, or the reference answer as rich text. */
  test_answer?: Text;
  /** The student's letters in alphabetical order, or what he typed. */
  test_ans?: Text;
  /** The student's answer in the sets of daily practice and of the course quizzes. */
  user_test_answer?: Text;
  /** "1" right, "2" wrong; "0", empty or null: not judged yet. */
  test_result?: Text;
  /** At most three picture addresses, joined by ",". */
  answer_image_url?: Text;
  /** The points that the student gave his own subjective answer. */
  scoreTextValue?: Text;
  /** "1" when the student has collected the question. */
  test_collect?: Text;
  test_analysis?: Text;
  video_analysis_url?: Text;
  /** Left out where notes are not offered; null without a note. */
  note_content?: Text;
  /** The ids of the student's wrong-question tags, joined by ","; left out where tags are not offered. */
  error_tag?: Text;
  /** The names and the ids of its knowledge points, each joined by ",", in the same order. */
  knoeledge_name?: Text;
  knowledge_id?: Text;
  error_count?: Id;
  right_count?: Id;
  /** In a task: how long ago the student got it wrong. */
  date_ago?: string;
  /** The ids of the error-report kinds already handled, joined by ",". */
  resolved_feed?: Text;
  /** Goes back unchanged with an error report. */
  feedback?: unknown;
  /** Where a question of a gathered set was answered. */
  source_id?: Id;
  source_type?: string;
  chapter_id?: Id;
  chaptertest_id?: Id;
  paper_id?: Id | null;
  collect_id?: Id;
}

/** What the questions of one type share: their type and how they score. */
export interface GroupSettings {
  alias_id?: Id;
  /** The answer kind of its questions, coded as `test_type`. */
  testtype?: string;
  /** The points of a right answer. */
  type_score?: Points;
  /** The points that a wrong answer takes off. */
  deduct?: Points;
  /** The same, as the rules of the test name it. */
  buckle?: Points;
  /** The points of each right letter of an incomplete multiple choice; all empty: all or nothing. */
  multy_option?: Points;
  single_option?: Points;
  sw_single_option?: Points;
}

export interface QuestionGroup extends GroupSettings {
  testlib: Question[];
}

export const questionGroup: Shape<QuestionGroup> = { testlib: [{}] };

/** In sets by knowledge point, a point with groups of its own. */
export interface KnowledgeNode {
  knowledge_name?: string;
  knowledge_id?: Id;
  testset: QuestionGroup[];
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
  errorcount?: Count | null;
  error_count?: Count | null;
  starttime?: string;
  usetime?: Count;
  /** Minutes. */
  settime?: Count;
  chapter_id?: Id;
  paper_id?: Id;
  /** The knowledge points of a daily practice: all, mastered and not. */
  short_board_info?: { totalCount?: Count; passCount?: Count; failCount?: Count };
}

export const testSummary: Shape<TestSummary> = { short_board_info: {} };

/** How a test went in one of its knowledge points. */
export interface PointResult {
  knowledge_id: Id;
  knowledge_name: string;
  right_count?: Count;
  total_count?: Count;
}

/** Questions to answer, or a finished test to look through; which of the fields there are depends on the kind of set. */
export interface QuestionSet {
  testset: (QuestionGroup | KnowledgeNode)[];
  testid?: Id;
  chapter_id?: Id;
  testcount?: Count;
  /** The time allowed, in minutes, 0 without a limit; papers have it in `examinfo`. */
  settime?: Count;
  examinfo?: TestSummary;
  error_count?: Count | null;
  /** Where the student left off: the question's type and its `unique_id`; in practice, reciting, by knowledge point. */
  last_testtype?: Id | null;
  last_test?: Id | null;
  read_last_testtype?: Id | null;
  read_last_test?: Id | null;
  knowledge_last_testtype?: Id | null;
  knowledge_last_test?: Id | null;
}

/** What a set is for which the school has sent nothing. */
export const noQuestions: QuestionSet = { testset: [] };

/** A set may mix both kinds of entries: each is read as both. */
export const questionSet: Shape<QuestionSet> = {
  testset: [{ ...questionGroup, testset: [questionGroup] }],
  examinfo: testSummary,
};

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
  /** The practice record that can be cleared, if there is one. */
  chaptertest_id?: Id | null;
}

export const chapter: Shape<Chapter> = {
  chapter_name: '',
  sections: [{ section_name: '', chapter_name: '' }],
};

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

/** A chapter or several, a day, a lesson's homework; a mock test, a league, a paper, a task's paper, a stage test. */
export type TestKind = 'zj' | 'dailyPractice' | 'homework' | 'mn' | 'ls' | 'jx' | 'task' | 'stageTestScore';

/** The tests of lessons have reports of their own, but are looked through like all others. */
export type FinishedKind = TestKind | 'stageTest' | 'fillWeakness' | 'FillWeaknessDailyPractice';
