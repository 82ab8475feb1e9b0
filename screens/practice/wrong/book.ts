import { type Reply, succeeded } from '../../../core/requests';
import type { ErrorBookPage, ErrorBookTab, ReviewGroup } from '../../../services/mistakes';
import type { Id } from '../../../services/records';
import { partsOf } from '../review/partsOf';

type BookEntry = ErrorBookTab['tag'][number];

interface EntryIds {
  typeId: Id;
  tagId?: Id;
  subTypeId?: Id;
}

/** The tab of the user's own tags; its entries are named by their tag, all others by a sub-type. */
const isTagTab = ({ type_id }: ErrorBookTab) => Number(type_id) === 4;

/** Names an entry of the book to the server. */
export const entryIds = (tab: ErrorBookTab, { id, sub_type_id }: Pick<BookEntry, 'id' | 'sub_type_id'>): EntryIds =>
  isTagTab(tab) ? { typeId: tab.type_id, tagId: id ?? '' } : { typeId: tab.type_id, subTypeId: sub_type_id ?? '' };

/** Chapters first, then the groups that hold papers. */
export const groupsOf = ({ commen, paper }: ErrorBookPage): ReviewGroup[] => [
  ...commen,
  ...paper.filter((group) => partsOf(group).paper_list.length > 0),
];

/** What an open group offers to practise by itself. */
export function hasParts(group: ReviewGroup) {
  const { knowledge_list, section_list, paper_list } = partsOf(group);
  return [knowledge_list, section_list, paper_list].some((parts) => parts.length > 0);
}

/** A group that does not name knowledge points, or holds nothing smaller, is practised as a whole. */
export const isWhole = (group: ReviewGroup) =>
  Array.isArray(group.knowledge_list) ? partsOf(group).knowledge_list.length === 0 : !hasParts(group);

export interface BookSetup {
  /** After how many right answers a question leaves the book. */
  removal: string;
  showsPoints: boolean;
}

export const removals = ['不移除', '1次', '2次', '3次', '4次', '5次'];
const never = 100000;

export const setupOf = (setting: { times?: number | string; show_knowledge?: number | string } = {}): BookSetup => {
  const times = Number(setting.times) || never;
  return { removal: times === never ? '不移除' : `${times}次`, showsPoints: Number(setting.show_knowledge) === 1 };
};

export const settingOf = ({ removal, showsPoints }: BookSetup) => ({
  times: String(removals.indexOf(removal) || never),
  show_knowledge: showsPoints ? '1' : '2',
});

export const sameSetup = (one: BookSetup, other: BookSetup) =>
  one.removal === other.removal && one.showsPoints === other.showsPoints;

/** Takes a reply that holds nothing for a refusal. */
export const refusingNothing = <T>(reply: Reply<T>): Reply<T> =>
  succeeded(reply) && !reply.data ? { msg: reply.msg } : reply;
