import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import { type KnowledgePoint, knowledgePoint } from './notes';
import { type QuestionGroup, questionGroup } from './questions';
import type { Count, Id } from './records';

/** An entry has a sub-type or, on the tab of the user's tags, a tag. */
export interface ErrorBookTab {
  type_id: Id;
  type_name: string;
  tag: { sub_type_id?: Id; sub_type_name: string; count?: Count; id?: Id; tag_name: string }[];
}

export const errorBookTab: Shape<ErrorBookTab> = { tag: [{ sub_type_name: '', tag_name: '' }] };

/** Questions to look at again: those of a chapter or of some papers, and what they can be divided into. */
export interface ReviewGroup {
  chapter_id?: Id;
  chapter_name?: string;
  paper_id?: Id;
  paper_name?: string;
  q_count?: Count;
  /** Stands in for `q_count`. */
  count?: Count;
  /** As they are sent: a group without such a list is opened otherwise than one whose list is empty. See `partsOf`, beside the cards. */
  knowledge_list?: unknown;
  section_list?: unknown;
  paper_list?: unknown;
}

export interface ErrorBookPage {
  commen: ReviewGroup[];
  paper: ReviewGroup[];
  /** How many were missed lately, and in all. */
  pop?: { new_add: Count; total_add: Count };
}

export const errorBookPage: Shape<ErrorBookPage> = { commen: [{}], paper: [{}], pop: {} };

interface ErrorBookTabs {
  tag_title: ErrorBookTab[];
  /** `times` right answers remove a question, 100000 meaning never; `show_knowledge` 1 is shown. */
  user_setting?: { times?: Count; show_knowledge?: Count };
}

export const errorBookTabs: Shape<ErrorBookTabs> = { tag_title: [errorBookTab], user_setting: {} };

export const myErrorGetTagTitle = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagTitleV42?subject_id={subId}&user_id={userId}',
).gives<ErrorBookTabs>(errorBookTabs);
const tagBySubType = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagV42?subject_id={subId}&user_id={userId}&type_id={typeId}&sub_type_id={subTypeId}',
).gives<ErrorBookPage>(errorBookPage);
const tagById = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagV42?subject_id={subId}&user_id={userId}&type_id={typeId}&tag_id={tagId}',
).gives<ErrorBookPage>(errorBookPage);

/** A tab is named by its sub-type or, where it has none, by its tag. */
export const myErrorGetTag = (tab: { subId: Id; userId: Id; typeId: Id; subTypeId?: Id; tagId?: Id }) =>
  tab.tagId ? tagById({ ...tab, tagId: tab.tagId }) : tagBySubType({ ...tab, subTypeId: tab.subTypeId });

export const myErrorGetErrorQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyError/getErrorQuestionListV41?subject_id={subId}&user_id={userId}&type_id={typeId}&sub_type_id={subTypeId}&chapter_id={chapterId}&knowledge_id={knowledgeId}&paper_id={paperId}&section_id={sectionId}&tag_id={tagId}',
).gives<QuestionGroup[]>([questionGroup]);
export const myErrorGetKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/MyError/getKnowledgeDetail?subject_id={subId}&user_id={userId}&knowledge_id={knowledgeId}',
).gives<KnowledgePoint>(knowledgePoint);
export const myErrorGetSimilar = get(
  tikuRequest,
  '/app/Intelligent/MyError/getSimilar?user_id={userId}&question_id={questionId}',
).gives<QuestionGroup[]>([questionGroup]);
/** `times` 100000 never removes a question; `show_knowledge` 1 shown, 2 hidden. */
export const myErrorSaveUserSetting = post<'subject_id' | 'user_id' | 'times' | 'show_knowledge'>(
  tikuRequest,
  '/app/Intelligent/MyError/saveUserSettingV42',
);
export const myErrorSaveResult = post<
  'user_id' | 'subject_id' | 'question_id' | 'test_result' | 'test_answer' | 'answer_image_url'
>(tikuRequest, '/app/Intelligent/MyError/saveResult');
/** `tag_set` joins the tags by ","; a reply of 0 means that they were not saved. */
export const saveErrorTag = post<'user_id' | 'question_id' | 'tag_set'>(
  tikuRequest,
  '/app/Intelligent/saveErrorTag',
).gives<Count>();
