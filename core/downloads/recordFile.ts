import { files } from '../../platform/files';
import { parse } from '../parse';
import { readAs } from '../requests/shape';
import { createQueues } from '../storage/queue';

// A record file holds the JSON texts of its records, joined by "&". Reads and writes of one file wait for each other.
const inOrder = createQueues();

/** An "&" within a record must not part it. */
const toText = (record: object) => JSON.stringify(record).replaceAll('&', '\\u0026');

/** What cannot be read is left out, so that one broken record does not take the others with it. */
async function readRecords<T>(path: string) {
  const texts = ((await files.read(path)) || '').split('&');
  const records = readAs([{ path: '' }], texts.map(parse)) as (T & { path: string })[];
  return records.filter((record) => record.path !== '');
}

/** Without a file, or when it cannot be read, there are no records. */
export const readRecordFile = <T>(path: string): Promise<T[]> =>
  inOrder(path, () => readRecords<T>(path)).catch((error) => {
    console.log(error);
    return [];
  });

export const appendRecord = (path: string, record: object) =>
  inOrder(path, async () => {
    const isEmpty = !(await files.read(path));
    if (isEmpty) await files.write(path, toText(record));
    else await files.append(path, `&${toText(record)}`);
  });

/** New records, or what is made of those in the file; none is added in between. */
export type Replacement<T> = readonly T[] | ((held: T[]) => readonly T[] | Promise<readonly T[]>);

/** The old records stay until all new ones are written. */
export const replaceRecords = <T extends object>(path: string, replacement: Replacement<T>) =>
  inOrder(path, async () => {
    const records = typeof replacement === 'function' ? await replacement(await readRecords<T>(path)) : replacement;
    const fresh = `${path}.new`;
    await files.write(fresh, records.map(toText).join('&'));
    await files.move(fresh, path);
  });
