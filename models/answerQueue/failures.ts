import { isHttpError } from '../../core/requests/httpError';
import type { Entry } from './entry';

/** An answer at which the school has failed so often, while others got through in between, is given up. */
const enough = 10;
/** What lies less than this apart, in ms, is one failure: a server that is down for a while costs no answer. */
const apart = 600_000;

/** Finds the answers at which the school fails for good, so that they don't hold up others for ever. */
export function createFailures() {
  const counted = new WeakMap<Entry, { count: number; time: number; taken: number }>();

  /**
   * Hears what came in place of a reply, and how many answers the school has taken by then. Where nothing came, it may be
   * the line, which breaks for all: that is no failure of the school.
   */
  return function isHopeless(entry: Entry, error: unknown, taken: number) {
    if (!isHttpError(error)) return false;
    const now = Date.now();
    const last = counted.get(entry) ?? { count: 0, time: Number.NEGATIVE_INFINITY, taken: -1 };
    if (last.taken === taken || now - last.time < apart) return false;
    counted.set(entry, { count: last.count + 1, time: now, taken });
    return last.count + 1 >= enough;
  };
}
