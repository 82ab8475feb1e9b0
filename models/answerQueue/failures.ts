import { isHttpError } from '../../core/requests/httpError';
import type { Entry } from './entry';

/** An answer at which the school has failed so often, while others got through in between, is given up. */
const enough = 10;
/** What lies less than this apart, in ms, is one failure: a server that is down for a while costs no answer. */
const apart = 600_000;

/**
 * Finds the answers at which the school fails for good, so that they don't hold up others for ever. Their failures are kept
 * with them: no client runs for as long as that takes.
 */
export function createFailures(keep: () => void) {
  /** How many answers the school had taken in this run when one failed. */
  const takenThen = new WeakMap<Entry, number>();
  /** At which it has just failed once more after a while: each may be the only one that it can't take. */
  const lasting = new WeakSet<Entry>();

  return {
    /**
     * Hears what came in place of a reply, and how many answers the school has taken by then; gives whether the answer is
     * hopeless. Where nothing came, it may be the line, which breaks for all: that is no failure of the school.
     */
    count(entry: Entry, error: unknown, taken: number) {
      lasting.delete(entry);
      if (!isHttpError(error)) return false;
      const { count, time } = entry.failures ?? { count: 0, time: Number.NEGATIVE_INFINITY };
      const isRecent = Math.abs(Date.now() - time) < apart;
      if (count > 1 || (count === 1 && !isRecent)) lasting.add(entry);
      if (isRecent || (count > 0 && (takenThen.get(entry) ?? 0) === taken)) return false;
      takenThen.set(entry, taken);
      entry.failures = { count: count + 1, time: Date.now() };
      keep();
      return count + 1 >= enough;
    },

    areLasting: (entry: Entry) => lasting.has(entry),
  };
}
