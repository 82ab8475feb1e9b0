import type { Id } from '../../../models/app/records';

/** A field that a server may leave out, send empty or send as null. */
type Text = string | null;
type Points = Id | null;

/**
 * A question as the servers send it, with the student's answer. All codes are texts; rich text is HTML.
 *
 * `id` is its entry in the set, `qid` the question in the bank, `unique_id` names it within one set. None of them is
 * certain to occur once in every set: what holds questions tells them apart by `Question.key`.
 */
export interface QuestionItem {
  id: Id;
  qid: Id;
  unique_id?: string;
  /** The question type that the student reads: a row of the type names. 16: any one of several sub-questions. */
  alias_id?: Id;
  /** "1" single choice, "2" and "4" multiple choice, "3" true or false, "7" subjective; see `answerKind`. */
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
  testlib: QuestionItem[];
}

/** In sets by knowledge point, a point with groups of its own. */
export interface KnowledgeNode {
  knowledge_name?: string;
  knowledge_id?: Id;
  testtype?: unknown;
  testset: QuestionGroup[];
}

/** A set of questions as the servers send it; which of the other fields there are depends on the kind of set. */
export interface QuestionSet {
  testset: (QuestionGroup | KnowledgeNode)[];
  testid?: Id;
  chapter_id?: Id;
  /** Where the student left off: the question's type and its `unique_id`; in practice, reciting, by knowledge point. */
  last_testtype?: Id | null;
  last_test?: Id | null;
  read_last_testtype?: Id | null;
  read_last_test?: Id | null;
  knowledge_last_testtype?: Id | null;
  knowledge_last_test?: Id | null;
  /** Minutes allowed; 0 without a limit. */
  settime?: Id;
  testcount?: Id;
  error_count?: Id | null;
  examinfo?: ExamInfo;
}

export interface ExamInfo {
  id: Id;
  chapter_id?: Id;
  paper_id?: Id;
  settime?: Id;
  test_count?: Id;
  /** The paper's full score. */
  score?: Id;
  errorcount?: Id | null;
}

/** A question in the flat list that every screen works on: "next" is the one after it, whatever its group. */
export interface Question extends QuestionItem {
  /** Its place in the loaded set, from 0. Stays the same for as long as the set is held, also in a selection of it. */
  readonly key: number;
  readonly group: GroupSettings;
  /** The place of its group in the loaded set, from 0, empty groups counted. */
  readonly groupIndex: number;
  /** Its place in its group, from 0, and how many questions the group shows. */
  readonly place: number;
  readonly groupSize: number;
  /** The knowledge point under which the set lists it. */
  readonly top_knowledge_name?: string;
  readonly top_knowledge_id?: Id;
  /** Its analysis is open. */
  isParsing?: boolean;
  /** Photos of the answer are on their way up, or did not get there. */
  upload?: 'running' | 'failed';
}

/** New values for some fields of a question. What a question is and where it stands never changes. */
export type QuestionChange = Partial<
  Omit<
    Question,
    'key' | 'group' | 'groupIndex' | 'place' | 'groupSize' | 'top_knowledge_name' | 'top_knowledge_id' | 'id' | 'qid'
  >
>;
