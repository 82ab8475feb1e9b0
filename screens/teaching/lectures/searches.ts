import { changeKept, local, readKept } from '../../../core/storage';
import type { Id } from '../../../services/records';

const key = 'searchForRecordData';
const most = 10;

/** The terms that were searched, by subject, the newest first. */
type Searches = Record<string, string[]>;

const shape = { '*': [] } as const;

export const searchesOf = async (subject: Id) => (await readKept<Searches>(key, shape))?.[String(subject)] ?? [];

/** Notes a term; gives all that the subject has by then. */
export async function noteSearch(subject: Id, term: string) {
  let terms = [term];
  await changeKept<Searches>(key, shape, (searches) => {
    const others = (searches?.[String(subject)] ?? []).filter((other) => other !== term);
    terms = [term, ...others].slice(0, most);
    return { ...searches, [subject]: terms };
  }).catch(console.log);
  return terms;
}

/** Of all subjects. */
export const forgetSearches = () => local.remove(key);
