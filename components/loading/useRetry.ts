import { useEffect, useEffectEvent } from 'react';
import { onOtherToken } from '../../core/otherToken';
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
  useEffect(() => {
    if (!failed) return;
    const ends = [onOtherToken(failed.token, () => retry()), network.onReturn(() => retry())];
    return () => {
      for (const end of ends) end();
    };
  }, [failed]);
}
