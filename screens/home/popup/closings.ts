import { changeKept, readKept } from '../../../core/storage';
import type { Id } from '../../../services/records';

/** When a pop-up was last closed, in ms, by major and by the type of its jump. */
type Closings = Record<string, Record<string, number> | undefined>;

const key = 'XueIndex';
const pause = 4 * 3600_000;

const shape = { '*': {} } as const;

/** A pop-up stays away for four hours after one of its kind. */
export async function isDue(majorId: Id | null, type: Id) {
  const closings = await readKept<Closings>(key, shape);
  const closed = closings?.[String(majorId)]?.[type];
  return closed === undefined || !(Number(closed) + pause >= Date.now());
}

export async function noteClosing(majorId: Id | null, type: Id) {
  const major = String(majorId);
  await changeKept<Closings>(key, shape, (closings) => ({
    ...closings,
    [major]: { ...closings?.[major], [type]: Date.now() },
  }));
}
