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

  /**
   * Hears what came in place of a reply, and how many answers the school has taken by then. Where nothing came, it may be
   * the line, which breaks for all: that is no failure of the school.
   */
  return function isHopeless(entry: Entry, error: unknown, taken: number) {
    if (!isHttpError(error)) return false;
    const now = Date.now();
    const { count, time } = entry.failures ?? { count: 0, time: Number.NEGATIVE_INFINITY };
    if ((takenThen.get(entry) ?? 0) === taken || Math.abs(now - time) < apart) return false;
    takenThen.set(entry, taken);
    entry.failures = { count: count + 1, time: now };
    keep();
    return count + 1 >= enough;
  };
}
