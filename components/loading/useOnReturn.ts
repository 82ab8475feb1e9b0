import { useEffect, useEffectEvent, useRef } from 'react';
import { useFront } from '../../core/navigation';

/** Calls whenever the page is in front once more. */
export function useOnReturn(isWanted: boolean, call: () => void) {
  const front = useFront();
  const wasInFront = useRef(false);
  const come = useEffectEvent(() => isWanted && call());
  useEffect(() => {
    if (!front) return;
    if (wasInFront.current) come();
    wasInFront.current = true;
  }, [front]);
}
