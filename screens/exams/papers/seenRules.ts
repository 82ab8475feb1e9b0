import { local, readKept } from '../../../core/storage';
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

const readers = async () =>
  (await readKept<{ updateModalState: Reader[] }>(key, { updateModalState: [{ data: [{}] }] }))?.updateModalState ?? [];

const isReader = (user: Id | undefined) => (reader: Reader) => sameId(reader.userid, user);

/** The subject and the chapter may have been seen apart from each other. */
const hasSeen = (reader: Reader | undefined, { subid, chapterid }: SeenList) =>
  !!reader?.data.some((seen) => sameId(seen.subid, subid)) &&
  reader.data.some((seen) => sameId(seen.chapterid, chapterid));

export const isSeen = async (user: Id | undefined, list: SeenList) =>
  hasSeen((await readers()).find(isReader(user)), list);

/** Remembers on the phone that the user has closed the rules of a list. */
export async function markSeen(user: Id | undefined, list: SeenList) {
  const all = await readers();
  const own = all.find(isReader(user));
  if (hasSeen(own, list)) return;
  const seen = { userid: user, data: [...(own?.data ?? []), list] };
  await local.set(key, {
    updateModalState: own ? all.map((reader) => (reader === own ? seen : reader)) : [...all, seen],
  });
}
