import { local, readKept } from '../../../core/storage';
import type { Id } from '../../../services/records';

const key = 'searchForRecordData';
const most = 10;

/** The terms that were searched, by subject, the newest first. */
type Searches = Record<string, string[]>;

const read = async () => (await readKept<Searches>(key, { '*': [] })) ?? {};

export const searchesOf = async (subject: Id) => (await read())[String(subject)] ?? [];

/** Notes a term; gives all that the subject has by then. */
export async function noteSearch(subject: Id, term: string) {
  const searches = await read();
  const terms = [term, ...(searches[String(subject)] ?? []).filter((other) => other !== term)].slice(0, most);
  await local.set(key, { ...searches, [subject]: terms });
  return terms;
}

/** Of all subjects. */
export const forgetSearches = () => local.remove(key);
