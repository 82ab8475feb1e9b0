import type { GroupSettings, Question as QuestionItem } from '../../../services/questions';
import type { Id } from '../../../services/records';

export type { GroupSettings, KnowledgeNode, QuestionGroup, QuestionSet } from '../../../services/questions';
export type { QuestionItem };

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
  /** With whom it was loaded; left out where that was a visitor. */
  readonly student?: Id;
  /** Its analysis is open. */
  isParsing?: boolean;
  /** The student has answered it here, since it was loaded. */
  isAnsweredNow?: boolean;
  /** Photos of the answer are on their way up, or did not get there. */
  upload?: 'running' | 'failed';
}

/** New values for some fields of a question. What a question is and where it stands never changes. */
export type QuestionChange = Partial<
  Omit<
    Question,
    | 'key'
    | 'student'
    | 'group'
    | 'groupIndex'
    | 'place'
    | 'groupSize'
    | 'top_knowledge_name'
    | 'top_knowledge_id'
    | 'id'
    | 'qid'
  >
>;
