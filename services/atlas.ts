import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type QuestionSet, questionSet } from './questions';
import type { Count, Id } from './records';
import type { TaskAnswer } from './tasks';

export interface AtlasSuggestion {
  title: string;
  content: string;
  /** 1 leads to the special practice, 3 to a new task, 2 nowhere. */
  type: Count;
}

/** How a student does, or the school's students on average. */
export interface Capability {
  /** In seconds. */
  total_learn_time?: Count | null;
  test_average_score?: Count | null;
  question_note_count?: Count | null;
  knowledge_note_count?: Count | null;
  learned_knowledge_count?: Count | null;
  /** In per cent. */
  right_rate?: Count | null;
  question_done_count?: Count | null;
}

export interface ErrorAnalysis {
  suggestion: AtlasSuggestion[];
  /** Rates are in per cent. */
  level_distribution: { level_name: string; rate: Count }[];
  type_distribution: { type_name: string; q_count: Count }[];
  tag_distribution?: {
    user_tag: { tag_name: string; rate: Count }[];
    sys_tag: { label_name: string; rate: Count }[];
  };
}

export const errorAnalysis: Shape<ErrorAnalysis> = {
  suggestion: [{}],
  level_distribution: [{ level_name: '' }],
  type_distribution: [{ type_name: '' }],
  tag_distribution: { user_tag: [{}], sys_tag: [{}] },
};

export const getCapability = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getCapability?subject_id={subId}&user_id={userId}',
).gives<{ suggestion: AtlasSuggestion[]; personal?: Capability; average?: Capability }>({
  suggestion: [{}],
  personal: {},
  average: {},
});
export const getErrorAnalysis = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getErrorAnalysis?subject_id={subId}&user_id={userId}',
).gives<ErrorAnalysis>(errorAnalysis);

/** How many knowledge points of a chapter the student masters, doesn't master and hasn't studied. */
export interface ChapterKnowledge {
  chapter_id: Id;
  chapter_name: string;
  master_count: Count;
  not_master_count: Count;
  not_does_count: Count;
}

/** There are weak points when `has_knowledge` is 1. */
export const getWeakPoint = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getWeakPoint?subject_id={subId}&user_id={userId}',
).gives<{ has_knowledge?: Count; chapter_knowledge: ChapterKnowledge[] }>({ chapter_knowledge: [{}] });

export interface Prediction {
  /** 1 when there is a prediction; else `notice_msg` says why not. */
  status: Count;
  predict_score?: Count | null;
  content?: string;
  /** How much more than last time, and of how many students more, in per cent. */
  up_rate?: Count;
  beat_rate?: Count;
  notice_msg?: string;
}

export const getPredictScore = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getPredictScore?subject_id={subId}&user_id={userId}',
).gives<Prediction>({});
export const getKnowledgeQuestion = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getKnowledgeQuestion?subject_id={subId}&user_id={userId}&chapter_id={chapterId}',
).gives<QuestionSet>(questionSet);
export const saveKnowledgeQuestion = post<Exclude<TaskAnswer, 'task_id'> | 'chapter_id'>(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/saveKnowledgeQuestion',
);
