import { changeKept, readKept } from '../../../core/storage';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { isForecast } from './paperLists';
import type { PaperListParams } from './params';

/** These majors have no rules. */
const withoutRules = [11, 12, 13, 18, 19];

export const hasUpdateRules = (params: PaperListParams) =>
  isForecast(params) && !withoutRules.some((id) => sameId(id, params.majorId));

/** A list whose rules were shown: its subject and its first chapter. */
export interface SeenList {
  subid: Id | null | undefined;
  chapterid: Id | undefined;
}

interface Reader {
  userid: Id | undefined;
  data: SeenList[];
}

const key = 'updateModal';

interface Seen {
  updateModalState: Reader[];
}
const shape = { updateModalState: [{ data: [{}] }] } as const;

const isReader = (user: Id | undefined) => (reader: Reader) => sameId(reader.userid, user);

/** The subject and the chapter may have been seen apart from each other. */
const hasSeen = (reader: Reader | undefined, { subid, chapterid }: SeenList) =>
  !!reader?.data.some((seen) => sameId(seen.subid, subid)) &&
  reader.data.some((seen) => sameId(seen.chapterid, chapterid));

export const isSeen = async (user: Id | undefined, list: SeenList) =>
  hasSeen((await readKept<Seen>(key, shape))?.updateModalState.find(isReader(user)), list);

/** Remembers on the phone that the user has closed the rules of a list. */
export const markSeen = (user: Id | undefined, list: SeenList) =>
  changeKept<Seen>(key, shape, ({ updateModalState: all } = { updateModalState: [] }) => {
    const own = all.find(isReader(user));
    if (hasSeen(own, list)) return { updateModalState: all };
    const seen = { userid: user, data: [...(own?.data ?? []), list] };
    return { updateModalState: own ? all.map((reader) => (reader === own ? seen : reader)) : [...all, seen] };
  });
