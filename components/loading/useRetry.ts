import { useEffect, useEffectEvent, useState } from 'react';
import { onOtherToken } from '../../core/otherToken';
import { createRests } from '../../core/rests';
import { network } from '../../platform/network';

/** With which token something was asked for that has failed. */
export interface Failed {
  token: string | null;
  /** The school has answered, but not with what was asked for. */
  isRefused?: boolean;
}

/** Asks again by itself for what has failed: once a token is held again, or the network is back. */
export function useRetry(failed: Failed | undefined, again: () => void) {
  const retry = useEffectEvent(again);
  const [nextRest] = useState(createRests);
  useEffect(() => {
    if (!failed) return;
    let resting: ReturnType<typeof setTimeout> | undefined;
    const retryRested = () => {
      const rest = nextRest();
      if (rest > 0) resting = setTimeout(() => retry(), rest);
      else retry();
    };
    const ends = [onOtherToken(failed.token, retryRested), network.onReturn(() => retry())];
    return () => {
      clearTimeout(resting);
      for (const end of ends) end();
    };
  }, [failed, nextRest]);
}
