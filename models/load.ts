import { succeeded } from '../core/requests/succeeded';
import type { Reply } from '../core/requests/types';
import type { EffectTools, SliceName, State } from '../core/store/types';

interface Context<S extends SliceName, P, D> {
  reply: Reply<D>;
  payload: P;
  /** The state for which was asked. */
  asked: State;
  /** The slice as it is when the reply comes. */
  now: State[S];
}

/**
 * Tells which of overlapping replies counts. Once something else is asked for, none to the former question; of those to
 * the same question the newest good one, whatever becomes of the others.
 */
export function countReplies() {
  let asked = '';
  let newest = 0;
  let held = 0;
  return (question: unknown) => {
    const own = JSON.stringify(question);
    if (own !== asked) held = 0;
    asked = own;
    newest += 1;
    const run = newest;
    const heldBefore = held;
    return (isGood: boolean) => {
      if (own !== asked) return false;
      if (!isGood) return run === newest && held === heldBefore;
      if (run < held) return false;
      held = run;
      return true;
    };
  };
}

/** Whose data, and of what, whatever the payload says besides. */
const subjectOf = ({ app: { user, currentMajor } }: State) => [user.id, currentMajor.majorId, currentMajor.subjectId];

/**
 * Makes effects that call a service and put what the reply holds into the slice. `fields` gets the data of a good
 * reply, or nothing, and says what to put, if anything.
 */
export const loadInto =
  <S extends SliceName>(slice: S) =>
  <P, D>(
    call: (payload: P, state: State) => Promise<Reply<D>>,
    fields: (data: D | undefined, context: Context<S, P, D>) => Partial<State[S]> | null | undefined | false | void,
    isGood: (reply: Reply<D>) => boolean = succeeded,
  ) => {
    const ask = countReplies();
    return async (payload: P, { select, update }: EffectTools<S>): Promise<Reply<D>> => {
      const asked = select((state) => state);
      const counts = ask([payload, subjectOf(asked)]);
      const reply = await call(payload, asked);
      const good = isGood(reply);
      if (!counts(good)) return reply;
      const now = select((state) => state[slice]);
      const put = fields(good ? reply?.data : undefined, { reply, payload, asked, now });
      if (put) update(put);
      return reply;
    };
  };
