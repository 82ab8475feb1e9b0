import { useEffect, useEffectEvent, useState } from 'react';
import { succeeded } from '../core/requests/succeeded';
import type { Reply } from '../core/requests/types';

interface Finished<T> {
  request: string;
  key: string;
  isGood: boolean;
  data?: T;
}

export interface Loaded<T> {
  state: 'loading' | 'loaded' | 'failed';
  /** Of the last good reply for the same keys; it stays while the screen asks again. */
  data?: T;
  reload: () => void;
}

/**
 * Asks a server when the screen is shown, when one of the keys changes, and on `reload`. The newest request wins:
 * whatever an older one brings is dropped. `onFailure` gets the refusal, or the error where no reply came.
 */
export function useLoaded<T>(
  ask: () => Promise<Reply<T>>,
  keys: readonly (string | number | boolean | null | undefined)[] = [],
  onFailure?: (reply: Reply<T>, error?: unknown) => void,
): Loaded<T> {
  const [turn, setTurn] = useState(0);
  const [last, setLast] = useState<Finished<T>>();
  const key = JSON.stringify(keys);
  const request = `${turn} ${key}`;

  const start = useEffectEvent(async (isNewest: () => boolean) => {
    const finish = (isGood: boolean, data?: T) =>
      setLast((before) => ({ request, key, isGood, data: isGood || before?.key !== key ? data : before.data }));
    try {
      const reply = await ask();
      if (!isNewest()) return;
      finish(succeeded(reply), succeeded(reply) ? reply.data : undefined);
      if (!succeeded(reply)) onFailure?.(reply);
    } catch (error) {
      console.log(error);
      if (!isNewest()) return;
      finish(false);
      onFailure?.(undefined, error);
    }
  });
  useEffect(() => {
    let newest = request;
    void start(() => newest === request);
    return () => {
      newest = '';
    };
  }, [request]);

  const outcome = last?.isGood ? 'loaded' : 'failed';
  return {
    state: last?.request === request ? outcome : 'loading',
    data: last?.key === key ? last.data : undefined,
    reload: () => setTurn((before) => before + 1),
  };
}
