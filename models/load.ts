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
 * Makes effects that call a service and put what the reply holds into the slice. `fields` gets the data of a good
 * reply, or nothing, and says what to put, if anything. Of overlapping runs only the newest puts.
 */
export const loadInto =
  <S extends SliceName>(slice: S) =>
  <P, D>(
    call: (payload: P, state: State) => Promise<Reply<D>>,
    fields: (data: D | undefined, context: Context<S, P, D>) => Partial<State[S]> | null | undefined | false | void,
    isGood: (reply: Reply<D>) => boolean = succeeded,
  ) => {
    let newest = 0;
    return async (payload: P, { select, update }: EffectTools<S>): Promise<Reply<D>> => {
      newest += 1;
      const run = newest;
      const asked = select((state) => state);
      const reply = await call(payload, asked);
      if (run !== newest) return reply;
      const now = select((state) => state[slice]);
      const put = fields(isGood(reply) ? reply?.data : undefined, { reply, payload, asked, now });
      if (put) update(put);
      return reply;
    };
  };
