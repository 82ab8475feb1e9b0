/** In ms. What comes within `memory` after a try is asked for because that one was in vain. */
const [shortest, longest, memory] = [1000, 60_000, 120_000];

/**
 * Tells how long to rest before one tries again because there is a new token: not at all, but where each new one is refused
 * as well, twice as long each time. Else the school would be asked without end, as every refusal brings another token.
 */
export function createRests() {
  let last = { rest: 0, end: Number.NEGATIVE_INFINITY };
  return () => {
    const now = Date.now();
    const isInVain = now - last.end < memory;
    const rest = isInVain ? Math.min(Math.max(2 * last.rest, shortest), longest) : 0;
    last = { rest, end: now + rest };
    return rest;
  };
}
