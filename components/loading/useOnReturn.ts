import { useEffect, useEffectEvent, useRef } from 'react';
import { useFront } from '../../core/navigation';

/** Calls whenever the page is in front once more. */
export function useOnReturn(isWanted: boolean, call: () => void) {
  const front = useFront();
  const wasLeft = useRef(false);
  const come = useEffectEvent(call);
  useEffect(() => {
    if (!isWanted || !front) return;
    if (wasLeft.current) come();
    return () => {
      wasLeft.current = true;
    };
  }, [isWanted, front]);
}
