import type { RouteParams } from '../../../core/navigation';
import type { Id } from '../../../models/app/records';
import { entries } from '../../../models/replies';
import type { ReviewGroup } from '../../../services/tikuReading';

interface Collection {
  commen?: ReviewGroup[];
  paper?: ReviewGroup[];
}

/** Chapters first, then the groups of papers; those in which nothing is collected are left out. */
export const groupsOf = ({ commen, paper }: Collection): ReviewGroup[] => [
  ...(entries(commen) ?? []).filter(({ q_count }) => Number(q_count) > 0),
  ...(entries(paper) ?? []).filter(({ count }) => Number(count) > 0),
];

/** What a tap on a group does: opens it to its parts, or shows all its questions, or nothing. */
export function tapOf({ paper_list, section_list }: ReviewGroup): 'fold' | 'show' | 'nothing' {
  const parts = paper_list ?? section_list;
  if (!parts) return 'show';
  return entries<unknown>(parts) ? 'fold' : 'nothing';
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
