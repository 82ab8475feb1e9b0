import { useEffect, useEffectEvent } from 'react';
import { useFrontCheck } from '../../core/navigation';
import { onAppState } from '../../platform/appState';

/** Calls when the student comes back to the client and finds the page in front. */
export function useOnWake(call: () => void) {
  const isInFront = useFrontCheck();
  const wake = useEffectEvent(() => isInFront() && call());
  useEffect(() => {
    let wasAway = false;
    return onAppState((state) => {
      // An iPhone is only "inactive" while something of its own lies over the client.
      if (state === 'active' && wasAway) wake();
      wasAway = state === 'background' || (wasAway && state !== 'active');
    });
  }, []);
}
