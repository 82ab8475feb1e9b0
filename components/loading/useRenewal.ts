import { useEffect, useEffectEvent } from 'react';
import { useFront } from '../../core/navigation';
import { useOnReturn } from './useOnReturn';

const pages = new Set<() => void>();

/** The school has answered what a page had asked for that is no longer in front: the one that is may lack it. */
export function tellLateReply() {
  for (const renew of [...pages]) renew();
}

/** Calls whenever what the page shows may be old: it is in front once more, or a late reply has changed something. */
export function useRenewal(isWanted: boolean, call: () => void) {
  const front = useFront();
  const renew = useEffectEvent(call);
  useOnReturn(isWanted, call);
  useEffect(() => {
    if (!isWanted || !front) return;
    const hear = () => renew();
    pages.add(hear);
    return () => void pages.delete(hear);
  }, [isWanted, front]);
}
