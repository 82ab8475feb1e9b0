import type { RouteParams } from '../../../core/navigation';
import type { ReviewGroup } from '../../../services/mistakes';
import type { Id } from '../../../services/records';
import { partsOf } from '../review/partsOf';

interface Collection {
  commen: ReviewGroup[];
  paper: ReviewGroup[];
}

/** Chapters first, then the groups of papers; those in which nothing is collected are left out. */
export const groupsOf = ({ commen, paper }: Collection): ReviewGroup[] => [
  ...commen.filter(({ q_count }) => Number(q_count) > 0),
  ...paper.filter(({ count }) => Number(count) > 0),
];

/** What a tap on a group does: opens it to its parts, or shows all its questions, or nothing. */
export function tapOf(group: ReviewGroup): 'fold' | 'show' | 'nothing' {
  const kind = (['paper_list', 'section_list'] as const).find((name) => group[name] != null);
  if (!kind) return 'show';
  return partsOf(group)[kind].length > 0 ? 'fold' : 'nothing';
}

/** Names the questions of a group, or of one of its papers or sections, to the screen that lists them. */
export const listParams = (
  group: ReviewGroup,
  part: { paper_id?: Id; section_id?: Id } = {},
): RouteParams['CollectDetailNew'] => ({
  chapterId: group.chapter_id || group.paper_id || '',
  chapterName: group.chapter_name || group.paper_name || '',
  paperId: part.paper_id ?? null,
  sectionId: part.section_id ?? '',
});
