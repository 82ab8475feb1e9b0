/*
 * Divides a group of questions into its knowledge points, sections and papers by reading it
 * through one shape. FoldLines maps over the section and paper lists without a check, so both must
 * come out as arrays.
 */
import { readAs, type Shape } from '../../../core/requests/shape';
import type { ReviewGroup } from '../../../services/mistakes';
import type { Count, Id } from '../../../services/records';

interface GroupParts {
  knowledge_list: { knowledge_id: Id; knowledge_name: string; q_count: Count }[];
  section_list: { section_id: Id; section_name: string; q_count: Count; paper_id?: Id }[];
  paper_list: { paper_id: Id; paper_name: string; q_count: Count }[];
}

const groupParts: Shape<GroupParts> = {
  knowledge_list: [{ knowledge_name: '' }],
  section_list: [{}],
  paper_list: [{}],
};

/** What a group of questions can be divided into. */
export const partsOf = (group: ReviewGroup) => readAs(groupParts, group) as GroupParts;
