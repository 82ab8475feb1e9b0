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
  const isLongAgo = (time: number) => Math.abs(Date.now() - time) >= apart;

  return {
    /**
     * Hears what came in place of a reply, and how many answers the school has taken by then. Where nothing came, it may
     * be the line, which breaks for all: that is no failure of the school.
     */
    isHopeless(entry: Entry, error: unknown, taken: number) {
      if (!isHttpError(error)) return false;
      const { failures } = entry;
      if (failures && (!isLongAgo(failures.time) || (takenThen.get(entry) ?? 0) === taken)) return false;
      const count = (failures?.count ?? 0) + 1;
      takenThen.set(entry, taken);
      entry.failures = { count, time: Date.now() };
      keep();
      return count >= enough;
    },

    /** Whether the school has failed at it for a while: it may be the only one that it can't take. */
    areLasting: ({ failures }: Entry) => !!failures && (failures.count > 1 || isLongAgo(failures.time)),
  };
}
