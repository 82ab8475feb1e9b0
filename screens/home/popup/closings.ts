import { local, readKept } from '../../../core/storage';
import type { Id } from '../../../services/records';

/** When a pop-up was last closed, in ms, by major and by the type of its jump. */
type Closings = Record<string, Record<string, number> | undefined>;

const key = 'XueIndex';
const pause = 4 * 3600_000;

const read = () => readKept<Closings>(key, { '*': {} });

/** A pop-up stays away for four hours after one of its kind. */
export async function isDue(majorId: Id | null, type: Id) {
  const closings = await read();
  const closed = closings?.[String(majorId)]?.[type];
  return closed === undefined || !(Number(closed) + pause >= Date.now());
}

export async function noteClosing(majorId: Id | null, type: Id) {
  const closings = (await read()) ?? {};
  const major = String(majorId);
  await local.set(key, { ...closings, [major]: { ...closings[major], [type]: Date.now() } });
}
